/*
 * Runs the real AppContainer, menu and store inside a navigation container, with empty pages and a
 * still drawer, and checks where requests and back presses lead. Most tests call open, move with
 * go or pressBack, and compare listPages, which reads the shared navigationRef. Others cover the
 * reports sent to the connector, translated titles, the filter icon and the choice of the first
 * page. The testing import stands first because imports are evaluated in order, so its set-up
 * precedes the app's modules.
 */
import '@/platform/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { appI18n } from '@/base/translations';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { fakes } from '@/platform/testing';
import { appManager, goToSection, NavigationService, type UserData } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { navigationRef } from '../address/linking';
import { prepareMenuItems } from '../menu/prepareMenuItems';
import { GetAppRouteConfigMap } from '../sections/GetAppRouteConfigMap';
import { AppContainer } from './AppContainer';
import { chooseFirstRoute } from './chooseFirstRoute';
import { useConnectionLossReport } from './useConnectionLossReport';
import { useNavigationLog } from './useNavigationLog';

// The shell is tested, not the pages, which ask the back end for their content.
jest.mock('../featurePages', () => {
  // Names and options come from the real module, so routing is tested with the app's own set of
  // pages.
  const real = jest.requireActual('../featurePages');
  const Empty = () => null;
  // The comma after Row keeps the parser from taking the type parameter for a JSX tag.
  const empty = <Row,>(rows: Record<string, Row>, change: (row: Row) => unknown) =>
    Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, change(row)]));
  return {
    ...real,
    // Section pages are rows with a screen among other fields, so only that field is replaced. The
    // modal and menu pages map a name straight to a component, so the whole value is.
    createSectionPages: () =>
      empty(real.createSectionPages(), (row: object) => ({ ...row, screen: Empty })),
    modalPages: empty(real.modalPages, () => Empty),
    menuPages: empty(real.menuPages, () => Empty),
  };
});

// The real one slides, which needs its native half.
jest.mock('react-native-drawer-layout', () => ({
  // Draws the menu and the pages together at all times, so menu entries are in the tree without
  // opening anything.
  Drawer: (props: { children: ReactNode; renderDrawerContent: () => ReactNode }) => (
    <>
      {props.renderDrawerContent()}
      {props.children}
    </>
  ),
}));

/**
 * Order matters: tests expect home to open first, and slice(2) leaves settings as the only
 * section.
 */
const MENU = [
  { slug: 'home', label: 'Home', type: 'page' },
  {
    slug: 'videostore',
    label: 'Cinema',
    type: 'tabs',
    items: [
      { slug: 'new', label: 'New' },
      { slug: 'old', label: 'Old' },
    ],
  },
  { slug: 'settings', label: 'Settings', type: 'textPage' },
];

/**
 * Without a login the store has no user data, as for somebody not signed in. hideVod goes into the
 * configuration before the first render.
 */
function open(items = MENU, login?: string, onFirstPage?: () => void, hideVod = false) {
  const store = createAppStore({
    userData: login ? ({ login } as UserData) : undefined,
    tolvaConfig: { hideVod } as TolvaConfig,
  });
  render(
    <StoreContext value={store}>
      <NavigationContainer ref={navigationRef}>
        <AppContainer
          menuItems={prepareMenuItems({ items })}
          onboardingCompleted
          onFirstPage={onFirstPage}
        />
      </NavigationContainer>
    </StoreContext>,
  );
  // At the root canGoBack is false, so the default then does nothing instead of dispatching an
  // action nobody handles.
  fakes.backKey.setDefault(() => navigationRef.canGoBack() && navigationRef.goBack());
}

/**
 * Kept apart from go, without act, so that it can also serve as the onFirstPage callback. Before
 * the navigation instance is set it silently does nothing.
 */
function goTo(name: string, params?: object) {
  const navigation = NavigationService.getAppNavigationInstance();
  if (navigation) goToSection(navigation, name, params);
}
const go = (name: string, params?: object) => act(() => goTo(name, params));
const pressBack = () => act(() => fakes.backKey.press());

/** Names of the open pages of the section on screen. */
function listPages(): (string | undefined)[] {
  // The root's top route is either a full-screen page or the one that holds the sections, whose
  // own state tells which section is shown.
  const root = navigationRef.getRootState();
  const top = root?.routes[root.index];
  // A partial state may lack its index; the first route counts then.
  const section = top?.state?.routes[top.state.index ?? 0];
  // No nested state means a full-screen page is on top, so its name alone is returned.
  if (!section) return [top?.name];
  // The first page of a section stands for the section itself and is dropped: home with Search
  // over it gives home, Search.
  return [section.name, ...(section.state?.routes.slice(1).map(({ name }) => name) ?? [])];
}

test('opening a page that is open below returns to it', () => {
  open(MENU, 'viewer');
  go('Search');
  go('Details');
  go('Search');
  expect(listPages()).toEqual(['home', 'Search']);
  go('settings');
  go('Search');
  expect(listPages()).toEqual(['settings', 'Search']);
  // Coming from another section shows home as it was left, with Search open. Asking for home again
  // while it is on screen takes it to its first page.
  go('home');
  expect(listPages()).toEqual(['home', 'Search']);
  go('home');
  expect(listPages()).toEqual(['home']);
});

test('full-screen pages open what lies in the sections, and give way to it', () => {
  open(MENU, 'viewer');
  go('ErrorPage');
  // navigationRef is used directly, not goToSection, so the request starts from the full-screen
  // page on top.
  act(() => navigationRef.navigate('Details' as never));
  expect(listPages()).toEqual(['home', 'Details']);
  go('settings');
  go('Search');
  go('Details');
  go('ErrorPage');
  // Settings holds Search and Details by now. Search is already open there, so Details above it
  // goes, and no second Search is added.
  act(() => navigationRef.navigate('Search' as never));
  expect(listPages()).toEqual(['settings', 'Search']);
  go('ErrorPage');
  act(() => navigationRef.navigate('videostore' as never));
  expect(listPages()).toEqual(['videostore']);
  // One press leads from the cinema to settings: ErrorPage has left the history and is not met on
  // the way.
  pressBack();
  expect(listPages()).toEqual(['settings', 'Search']);
});

test('what was to follow a sign-in happens once, on the first page', async () => {
  open(MENU, 'viewer', () => goTo('Details'));
  // A turn of the real timer lets work queued by the first render finish before the pages are
  // read.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 0)));
  expect(listPages()).toEqual(['home', 'Details']);
  // If the callback ran again on returning to home, Details would be back on top here.
  pressBack();
  expect(listPages()).toEqual(['home']);
});

test('a guide left open in its section does not take the back key from the others', () => {
  open(MENU, 'viewer');
  go('TvGuide');
  go('settings');
  go('Search');
  pressBack();
  expect(listPages()).toEqual(['settings']);
  go('ErrorPage');
  pressBack();
  expect(listPages()).toEqual(['settings']);
  // TvGuide was opened in home and stayed there while settings was shown. Only now, with home on
  // screen again, may it take the next press.
  pressBack();
  expect(listPages()).toEqual(['home', 'TvGuide']);
  pressBack();
  expect(listPages()).toEqual(['home']);
});

test('every section can open the shared pages, and their back controls leave them', () => {
  open(MENU, 'viewer');
  go('settings');
  // The names come from the map itself, so a page added there is covered without touching this
  // test.
  for (const name of Object.keys(GetAppRouteConfigMap())) {
    go(name, {});
    expect(listPages()).toEqual(['settings', name]);
    // Pages below stay in the tree and may have a back button too, so the last match is taken. A
    // page without one gives undefined and is left by the back key.
    const back = screen.queryAllByTestId('back_button').at(-1);
    if (back) fireEvent.press(back);
    else pressBack();
    expect(listPages()).toEqual(['settings']);
  }
});

test('titles are translated once for each language', async () => {
  const inEnglish = GetAppRouteConfigMap();
  // toBe compares identity: the same object must come back until the language changes.
  expect(GetAppRouteConfigMap()).toBe(inEnglish);
  appI18n.addResource('sk', 'common', 'SETTINGS.DEVICES', 'Zariadenia');
  await appI18n.changeLanguage('sk');
  expect(GetAppRouteConfigMap().DeviceManagement.navigationOptions).toMatchObject({
    headerTitle: 'Zariadenia',
  });
  // appI18n is shared by the tests of this file, so English is restored for those that follow.
  await appI18n.changeLanguage('en');
});

test('a lost connection is reported once it is back', () => {
  const log = jest.spyOn(appManager.connector.events.blogs, 'logEvent').mockReturnValue();
  const { unmount } = renderHook(() => useConnectionLossReport());
  act(() => fakes.network.setConnection('wifi'));
  act(() => fakes.network.setConnection('none'));
  // Repeated events for the same state must not count as another loss, nor as another return
  // below.
  act(() => fakes.network.setConnection('none'));
  expect(log).not.toHaveBeenCalled();
  act(() => fakes.network.setConnection('wifi'));
  act(() => fakes.network.setConnection('wifi'));
  expect(log).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ error: 'connectionLost' }));
  // The connection is lost while mounted but returns after the unmount, so the count has to stay
  // at one.
  act(() => fakes.network.setConnection('none'));
  unmount();
  act(() => fakes.network.setConnection('wifi'));
  expect(log).toHaveBeenCalledTimes(1);
});

const Root = createNativeStackNavigator<{ AppStack: undefined }>();

/**
 * The hook is called inside a screen of the outer navigator, so the sections are nested one level
 * deeper than in open.
 */
function LoggedApp() {
  useNavigationLog();
  return <AppContainer menuItems={prepareMenuItems({ items: MENU })} onboardingCompleted />;
}

test('opened pages are reported without what they were given', () => {
  const log = jest.spyOn(appManager.connector.events.blogs, 'logEvent').mockReturnValue();
  // Spying on a method already spied on gives back the same mock. Calls from an earlier test would
  // spoil the comparison of the whole list.
  log.mockClear();
  render(
    <StoreContext value={createAppStore({ userData: { login: 'viewer' } as UserData })}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="AppStack" component={LoggedApp} />
        </Root.Navigator>
      </NavigationContainer>
    </StoreContext>,
  );
  go('settings');
  go('Search', { query: 'private' });
  go('ResetPin', { code: '0042' });
  const page = { type: 'navigation', subtype: 'page', time: expect.any(Number) };
  // The whole list is compared, so an extra report, or a query or code among the fields, fails.
  // ResetPin keeps the path of the section page beneath it as content2.
  expect(log.mock.calls).toEqual([
    [{ ...page, content1: 'settings', content2: 'settings' }],
    [{ ...page, content1: 'Search', content2: 'settings/search' }],
    [{ ...page, content1: 'ResetPin', content2: 'settings/search' }],
  ]);
  // Failures are reported with it.
  expect(NavigationService.getCurrentRoute()).toBe('ResetPin');
});

test('the filter icon reaches the tab on screen', () => {
  open(MENU, 'viewer');
  go('videostore');
  fireEvent.press(screen.getByTestId('filter_button'));
  // The route is the inner tab, named NEW for the slug new, not the videostore section around it.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'NEW',
    params: { displayPageFilter: true, pageOptions: { slug: 'new' } },
  });
});

test('without films to filter there is no filter icon', () => {
  open(MENU, 'viewer', undefined, true);
  go('videostore');
  expect(screen.queryByTestId('filter_button')).toBeNull();
});

// Home is first in the second menu as well, yet without a login the TV section opens. The last row
// expects an underscore after a slug that matches a built-in member.
test.each([
  ['home', MENU, 'viewer'],
  ['watch-tv', [...MENU, { slug: 'watch-tv', label: 'TV', type: 'epg' }], undefined],
  ['settings', MENU.slice(2), 'viewer'],
  // Every plain object has a member of that name.
  ['constructor_', [{ slug: 'constructor', label: 'Building', type: 'page' }], 'viewer'],
])('opens on %s', (section, items, login) => {
  open(items, login);
  expect(listPages()).toEqual([section]);
  expect(NavigationService.getActiveMenuItem()).toBe(section);
});

// The second row only holds where Device.isWeb is false, since the web skips onboarding. In the
// third, enforceChangePassword alone does not lead to the password page.
test.each([
  ['Main', { onboardingCompleted: true }],
  ['Onboarding', {}],
  ['Main', { onboardingCompleted: true, userData: { enforceChangePassword: true } }],
  [
    'PasswordManagement',
    { userData: { enforceChangePassword: true }, showEnforceChangePassword: true },
  ],
])('the first page is %s for %j', (name, start) => {
  expect(chooseFirstRoute(start as never).name).toBe(name);
});
