// Before all that reads the device.
import '@/platform/testing';
import type { BLogsFetch } from '@/data/connector/fetchers/events/behavioralLogs';
import { fakes } from '@/platform/testing';
import type { AppNavigation } from './appNavigation';
import { type AppEvent, startAppStateLogger } from './behavioralLogs';
import type { NavigationState } from './navigationEvents';
import { NavigationService } from './navigationService';
import { hasRelevantPackage, isUserFreemium } from './packageChecks';

/**
 * Builds a fresh handler for each call, which works because the shown or hidden state lives in the
 * service and not in the handler. The handler reads nothing but contentOffset.y, hence the bare
 * event.
 */
const scroll = (y: number) =>
  NavigationService.getTopBarHandler()({ nativeEvent: { contentOffset: { x: 0, y } } } as never);

test('the menu bar hides below 80 and comes back above', () => {
  const calls: string[] = [];
  // No menu bar is set yet, so this scroll must leave the state at shown; otherwise the later 81
  // would not call hide.
  scroll(500);
  NavigationService.setMenuComponent({
    hide: () => calls.push('hide'),
    show: () => calls.push('show'),
  });
  // 80 itself changes nothing in either direction. 81 hides, 200 finds the bar hidden already, 79
  // shows it and 10 finds it shown.
  for (const offset of [80, 81, 200, 80, 79, 10]) scroll(offset);
  expect(calls).toEqual(['hide', 'show']);
});

test('the drawer closes before the page changes', async () => {
  const calls: string[] = [];
  // Both fakes write to one list, so the order between the drawer's action and the page change can
  // be compared.
  NavigationService.setAppNavigationInstance({
    dispatch: ({ type }: { type: string }) => calls.push(type),
    navigate: (route: string) => calls.push(route),
  } as unknown as AppNavigation);
  // Not awaited at first: the closing is dispatched synchronously, while the page change waits for
  // a timer of 0 ms.
  const end = NavigationService.closeAppDrawerAndNavigate('Settings');
  expect(calls).toEqual(['CLOSE_DRAWER']);
  await end;
  expect(calls).toEqual(['CLOSE_DRAWER', 'Settings']);
});

describe('navigation events', () => {
  // Index 1 opens watch-tv, whose inner routes give the path "home/details" in lower case. The
  // keys carry a suffix, so a section is found here by its name.
  const state: NavigationState = {
    routes: [
      {
        name: 'Main',
        state: {
          index: 1,
          routes: [
            { name: 'home', key: 'home-x' },
            {
              name: 'watch-tv',
              key: 'watch-tv-y',
              state: { routes: [{ name: 'Home' }, { name: 'Details' }] },
            },
          ],
        },
      },
    ],
  };

  // The page rows go through the sources of the subject in turn: name before title, title alone,
  // the item's id, and nothing at all. The path stays the same because it comes from the state,
  // not from the action.
  test.each<[string, { type: string; payload?: object }, AppEvent[]]>([
    ['menu', { type: 'OPEN_DRAWER' }, [{ type: 'navigation', subtype: 'menuOpen' }]],
    ['menu', { type: 'CLOSE_DRAWER' }, [{ type: 'navigation', subtype: 'menuClose' }]],
    ['other', { type: 'SET_PARAMS' }, []],
    ...(
      [
        ['watch-tv', { name: 'watch-tv', params: { title: 'News' } }],
        ['News', { params: { title: 'News' } }],
        ['42', { params: { item: { getId: () => 42 } } }],
        ['', {}],
      ] as const
    ).map(([content1, payload]): [string, { type: string; payload: object }, AppEvent[]] => [
      `page "${content1}"`,
      { type: 'NAVIGATE', payload },
      [{ type: 'navigation', subtype: 'page', content1, content2: 'home/details' }],
    ]),
  ])('%s: %j', (_name, action, events) => {
    const logged: AppEvent[] = [];
    const handle = NavigationService.navigationChangeHandler((event) => logged.push(event));
    handle(undefined, state, action);
    expect(logged).toEqual(events);
  });

  // "Details" is no section, so it changes the current route but leaves "home" active. The
  // previous item "watch-tv" was made active by the first page row of the table above: the
  // service's fields are static and carry over between tests, and this test run alone would find
  // "home" there.
  test('a section of the menu becomes the active one', () => {
    const handle = NavigationService.navigationChangeHandler(() => {});
    handle(undefined, state, { type: 'NAVIGATE', payload: { name: 'home' } });
    handle(undefined, state, { type: 'NAVIGATE', payload: { name: 'Details' } });
    expect(NavigationService.getCurrentRoute()).toBe('Details');
    expect(NavigationService.getActiveMenuItem()).toBe('home');
    expect(NavigationService.getPreviousMenuItem()).toBe('watch-tv');
  });
});

test('nothing is logged from the background', () => {
  const calls: string[] = [];
  const logs = {
    startLogging: (url: string, interval: number) => calls.push(`start ${url} ${interval}`),
    stopLogging: () => calls.push('stop'),
    logEvent: ({ subtype }: AppEvent) => calls.push(subtype),
  } as unknown as BLogsFetch;
  // The second start must replace the first; with both listening, each call would appear twice and
  // "start old 1" would be among them.
  startAppStateLogger(logs, 'old', 1);
  startAppStateLogger(logs, 'url', 60);
  // The first three states do nothing, since the app was not in the background before.
  // "background" then logs standby ahead of the stop, and the last "active" restarts the sending
  // ahead of the online event.
  for (const state of ['inactive', 'active', 'inactive', 'background', 'active'] as const) {
    fakes.appState.set(state);
  }
  expect(calls).toEqual(['standby', 'stop', 'start url 60', 'online']);
});

test('package checks', () => {
  expect([{ benefit: 'MOBILE' }, { benefit: 'TV' }, {}, undefined].map(isUserFreemium)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  // The item's package id must be in the user's list; an item without a package or a missing user
  // gives false.
  const item = { data: { pckg: { id: 101 } } };
  expect(hasRelevantPackage(item, { packages: [101] })).toBe(true);
  expect(hasRelevantPackage(item, { packages: [102] })).toBe(false);
  expect(hasRelevantPackage({ data: {} }, { packages: [101] })).toBe(false);
  expect(hasRelevantPackage(item, undefined)).toBe(false);
});
