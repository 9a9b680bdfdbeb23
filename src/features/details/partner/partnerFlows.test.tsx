/*
 * Drives the partner hooks through a real store, a native stack and a small modal, with the
 * connector's requests replaced by mocks. Page hands the hooks' functions to module variables, so
 * a test presses by calling play or openInformation and then reads the screen, the opened links or
 * the mocks' calls. These variables and the mocks are shared by the tests: beforeEach gives the
 * requests a plain answer again, clears the calls and renders anew. A test therefore sets its
 * answers before it presses, and the order of its presses matters.
 */
import '@/platform/testing';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { ConnectorError } from '@/models/failures/connectorError';
import { VODModel } from '@/models/items';
import type { MovieRecord } from '@/models/records/catalogue';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import { fakes } from '@/platform/testing';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import type { AppManager, UserData } from '@/state/manager';
import { type AppStore, createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext } from '@/ui';
import { usePartnerInformation } from './usePartnerInformation';
import { usePartnerPlay } from './usePartnerPlay';

/**
 * Takes and returns unknown, so that a test can give a request an answer of whatever shape it
 * needs.
 */
const answer = () => jest.fn(async (..._sent: unknown[]): Promise<unknown> => ({}));
const vod = {
  getSmallscreenDeeplink: answer(),
  getPlayouts: answer(),
  getMovieEntitlements: answer(),
};
const auth = {
  getConsentsDefinition: answer(),
  getPartnerConsentsDefinition: answer(),
  saveConsents: answer(),
};
const wizard = { fetchWizard: answer() };
const home = { getMySubscriptions: answer() };
const onConsentsSaved = jest.fn();
const setError = jest.fn();
const setErrorModal = jest.fn(async () => {});

/**
 * The status is 200 on purpose: the request itself went through, and the errorCode alone tells the
 * refusal.
 */
const refusal = (errorCode: string) => new ConnectorError({ status: 200, errorCode });
/**
 * The platform decides the flow, since getPlatform reads it from data.pckg. The package id 1
 * differs from the subscribed id 201 used below, so the two can't be mixed up unnoticed.
 */
const film = (platform: string) =>
  new VODModel({ id: 7, pckg: { id: 1, platform } } as unknown as MovieRecord, 'sk');

const ENTITLED = { entitled: true, action: 'DEEPLINK' } as Entitlements;
const LINK = { deeplinkUrl: 'https://partner.example/7', thirdPartyAppId: 'sk.voyo' };
/**
 * One mandatory and one optional consent: the first must hold the form back, the second must be
 * sent as false when left alone. The markup in the first text is read as "Must a" by the checkbox.
 */
const VOYO_CONSENTS = {
  title: 'Terms',
  titleDescription: '',
  bottomDescription: '',
  continueButtonText: 'Go on',
  consentDefinitions: [
    { name: 'must', order: 1, mandatory: true, consentText: 'Must [a](https://a.example)' },
    { name: 'may', order: 2, mandatory: false, consentText: 'May' },
  ],
};
const CANALPLUS_CONSENTS = {
  success: true,
  consentPopup: {},
  consentDetail: { title: 'One by one', titleDescription: '' },
  consents: [{ name: 'must', mandatory: true, consentText: 'Must' }],
};

/**
 * Keeps the shown scene in state and renders it next to the children, so setting null empties it
 * and a new scene replaces the old one. It lies outside the navigator, so leaving the page doesn't
 * unmount the content by itself.
 */
function Modal({ children }: { children: ReactNode }) {
  const [content, setContent] = useState<ReactNode>(null);
  const setters = {
    setModalContent: (next: ReactNode) => setContent(next),
    setProtectedContent: () => {},
    whenFree: async () => {},
    setErrorModal,
  };
  return (
    <ConfirmationModalContext value={setters}>
      <AppErrorHandlerContext value={{ setError }}>{children}</AppErrorHandlerContext>
      <View>{content}</View>
    </ConfirmationModalContext>
  );
}

/**
 * Set anew by each render of Page, so a test calls the functions of the latest render. They are
 * undefined before the first one.
 */
let play: ReturnType<typeof usePartnerPlay>['playPartnerItem'];
let openInformation: ReturnType<typeof usePartnerInformation>['openPartnerInformation'];
let leave: () => void;
let store: AppStore;

function Page() {
  const navigation = useNavigation();
  play = usePartnerPlay(onConsentsSaved).playPartnerItem;
  openInformation = usePartnerInformation(onConsentsSaved).openPartnerInformation;
  leave = () => navigation.goBack();
  return <Text>film</Text>;
}

const Stack = createNativeStackNavigator();

beforeEach(() => {
  // mockReset also drops answers queued with a "Once" that a test never used up, which would
  // otherwise reach the next test. It removes the default answer too, hence the new one.
  for (const request of Object.values({ ...vod, ...auth, ...wizard, ...home })) {
    request.mockReset().mockResolvedValue({});
  }
  // These only forget their calls. mockClear leaves the implementation, so setErrorModal still
  // returns a promise.
  onConsentsSaved.mockClear();
  setError.mockClear();
  setErrorModal.mockClear();
  // Emptied in place, so whoever holds this array keeps seeing the same one.
  fakes.links.opened.length = 0;
  fakes.links.installed.clear();
  // The same object for each getApi call, so the requests of all steps land on the mocks above.
  const api = { corvaneConnector: { vod, auth, wizard, home } };
  // An empty userData is enough to count as signed in, as the hooks only check that it is there.
  store = createAppStore({
    appManager: { getApi: () => api } as unknown as AppManager,
    userData: {} as UserData,
    tolvaConfig: { thirdPartyAppIds: { canalplus: 'canalplus://' } } as never,
  });
  // The film page starts on top of home, so that goBack has a page to return to.
  render(
    <StoreContext value={store}>
      <NavigationContainer initialState={{ routes: [{ name: 'home' }, { name: 'film' }] }}>
        <Modal>
          <Stack.Navigator>
            <Stack.Screen name="home">{() => <Text>home</Text>}</Stack.Screen>
            <Stack.Screen name="film" component={Page} />
          </Stack.Navigator>
        </Modal>
      </NavigationContainer>
    </StoreContext>,
  );
});

/**
 * Waits within act until the press has settled and its scene is rendered. Without entitlements the
 * VOYO flow has to fetch them itself.
 */
const playFilm = (platform: string, entitlements?: Entitlements) =>
  act(() => play({ item: film(platform), entitlements, playouts: { type: 'FULL' } as Playouts }));

test('a VOYO film opens in its app, or tells how to get there', async () => {
  vod.getSmallscreenDeeplink.mockResolvedValue(LINK);
  // No app is installed yet, so the redirect scene appears and the link opens only after the press
  // on its button.
  await playFilm('VOYO', ENTITLED);
  fireEvent.press(screen.getByText('PARTNER.VOYO.WATCH_ON_WEB_BTN'));
  // The operator has named no app of the Play Store.
  expect(screen.queryByText('PARTNER.VOYO.APP_STORE_OPEN_STORE_BTN')).toBeNull();
  // With the app there, the link goes straight to it: the scheme https is swapped for the app's
  // id, and the rest of the address stays.
  fakes.links.setInstalled(['sk.voyo'], true);
  await playFilm('VOYO', ENTITLED);
  expect(fakes.links.opened).toEqual(['https://partner.example/7', 'sk.voyo://partner.example/7']);
});

test('an app that nobody knows is never opened', async () => {
  // The id is well formed but unknown. Unlike a known app that is missing, it brings up no
  // redirect scene: the web page opens without another press.
  vod.getSmallscreenDeeplink.mockResolvedValue({ ...LINK, thirdPartyAppId: 'javascript' });
  await playFilm('VOYO', ENTITLED);
  expect(fakes.links.opened).toEqual(['https://partner.example/7']);
});

test('entitlements that are missing are asked for again; without the package it is for sale', async () => {
  // Refused once only. The error must reach setError, and the second press must get through, so a
  // failure may not leave the hook busy.
  vod.getMovieEntitlements.mockRejectedValueOnce(refusal('BUSY'));
  await playFilm('VOYO');
  expect(setError).toHaveBeenCalledTimes(1);
  vod.getMovieEntitlements.mockResolvedValue({ entitled: false, action: 'UPSELL_MESSAGE' });
  await playFilm('VOYO');
  expect(screen.getByText('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')).toBeTruthy();
});

test('entitlements are asked for with what the viewer subscribes to, also when that is not known yet', async () => {
  // The store holds no subscriptions at first, so the flow has to fetch them before it can name
  // any package.
  const items = [{ id: 201 }];
  home.getMySubscriptions.mockResolvedValue({ packages: [{ platform: 'VOYO', items }] });
  vod.getMovieEntitlements.mockResolvedValue(ENTITLED);
  // The film must open even though playouts can't be had.
  vod.getPlayouts.mockRejectedValue(refusal('BUSY'));
  vod.getSmallscreenDeeplink.mockResolvedValue({ deeplinkUrl: LINK.deeplinkUrl });
  await playFilm('VOYO');
  // 201 comes from the fetched subscriptions, whose platform matches the film's. The last argument
  // is undefined because the answer names no subscriberType.
  expect(vod.getMovieEntitlements).toHaveBeenCalledWith('VOYO', 7, [201], undefined);
  expect(fakes.links.opened).toEqual([LINK.deeplinkUrl]);
});

test('VOYO consents: the mandatory ones first, saved once, and then the film', async () => {
  // Refused for the first request only. The refusal leads to the definition, then to the promo
  // picture, whose button opens the dialog.
  vod.getSmallscreenDeeplink.mockRejectedValueOnce(refusal('NO_CONSENT'));
  auth.getConsentsDefinition.mockResolvedValue(VOYO_CONSENTS);
  await playFilm('VOYO', ENTITLED);
  fireEvent.press(screen.getByText('COMMON.CONTINUE'));

  // The mandatory box is still empty, so confirming must send nothing.
  fireEvent.press(screen.getByText('Go on'));
  expect(auth.saveConsents).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Must a' }));

  // Both requests fail here. The dialog has to show SAVING_FAILED, the cause, and not the
  // NO_CONSENT that follows from it.
  vod.getSmallscreenDeeplink.mockRejectedValueOnce(refusal('NO_CONSENT'));
  auth.saveConsents.mockRejectedValueOnce(refusal('SAVING_FAILED'));
  fireEvent.press(screen.getByText('Go on'));
  expect(await screen.findByText('SAVING_FAILED')).toBeTruthy();

  vod.getSmallscreenDeeplink.mockResolvedValue({ deeplinkUrl: LINK.deeplinkUrl });
  // Forgets the failed attempt, so that the calls checked below are those of the last two presses.
  auth.saveConsents.mockClear();
  // Pressed twice in a row: the second press comes while the first is still being sent and must
  // not save again.
  fireEvent.press(screen.getByText('Go on'));
  fireEvent.press(screen.getByText('Go on'));
  await waitFor(() => expect(fakes.links.opened).toEqual([LINK.deeplinkUrl]));
  // The untouched optional consent is sent as false, not left out.
  const consents = [
    { name: 'must', value: true },
    { name: 'may', value: false },
  ];
  expect(auth.saveConsents.mock.calls).toEqual([['VOYO', { consents }]]);
  // Two attempts but one call, as the refused saving must not count as saved.
  expect(onConsentsSaved).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Terms')).toBeNull();
});

test('Canal+ asks for consents once for each press, however often it is refused', async () => {
  // Refused each time, yet one press asks for the link just twice and ends in a single error modal
  // instead of going round in circles.
  vod.getSmallscreenDeeplink.mockRejectedValue(refusal('NO_CONSENT'));
  await playFilm('CANALPLUS');
  expect(vod.getSmallscreenDeeplink).toHaveBeenCalledTimes(2);
  expect(setErrorModal).toHaveBeenCalledTimes(1);

  // Now there is a consent to show, so the press stops at the dialog. The link is granted only
  // after that, as if the consent had been the obstacle.
  auth.getPartnerConsentsDefinition.mockResolvedValue(CANALPLUS_CONSENTS);
  await playFilm('CANALPLUS');
  vod.getSmallscreenDeeplink.mockResolvedValue({ deeplinkUrl: LINK.deeplinkUrl });
  fireEvent.press(screen.getByText('PARTNER.CANALPLUS.CONSENTS.I_AGREE'));
  await waitFor(() => expect(fakes.links.opened).toEqual([LINK.deeplinkUrl]));
  expect(auth.saveConsents.mock.calls).toEqual([
    ['CANALPLUS', { consents: [{ name: 'must', value: true }] }],
  ]);
});

test('Canal+ without its app tells how to get it', async () => {
  // The single slide of the wizard stands for the help that is shown while the app is missing.
  vod.getSmallscreenDeeplink.mockResolvedValue({ ...LINK, thirdPartyAppId: 'canal' });
  wizard.fetchWizard.mockResolvedValue({
    lanscapeSlides: [{ image: '', buttonsInOrder: [{ type: 'NEXT', order: 1, name: 'Get it' }] }],
    portraitSlides: [],
  });
  await playFilm('CANALPLUS');
  expect(screen.getByText('Get it')).toBeTruthy();
  fireEvent.press(screen.getByTestId('close_button'));
  expect(screen.queryByText('Get it')).toBeNull();
  // Matches the scheme in the store's tolvaConfig, not the id "canal" that came with the link. The
  // link then opens unchanged, unlike that of VOYO.
  fakes.links.setInstalled(['canalplus'], true);
  await playFilm('CANALPLUS');
  expect(fakes.links.opened).toEqual([LINK.deeplinkUrl]);
});

test('one press at a time, and none that the viewer has left', async () => {
  // Holds the answer back until the test calls give. The promise runs its callback at once, so
  // give is replaced before the first press.
  let give = (_link: unknown) => {};
  vod.getSmallscreenDeeplink.mockReturnValue(new Promise((resolve) => (give = resolve)));
  const request = { item: film('VOYO'), entitlements: ENTITLED };
  // Both presses fall into one act, with no render between them, so a guard resting on the
  // rendered isBusy would let the second through. They aren't awaited, as the link is still
  // pending.
  await act(async () => {
    void play(request);
    void play(request);
  });
  expect(vod.getSmallscreenDeeplink).toHaveBeenCalledTimes(1);
  // The page goes first and the answer comes after. Neither the link nor the redirect scene for
  // the missing app may then appear.
  await act(async () => leave());
  await act(async () => give(LINK));
  expect(fakes.links.opened).toEqual([]);
  expect(screen.queryByText('PARTNER.VOYO.WATCH_ON_WEB_BTN')).toBeNull();
});

test('what a press has shown goes with the page', async () => {
  await act(() =>
    play({
      item: film('VOYO'),
      entitlements: { entitled: false, action: 'UPSELL_MESSAGE' } as Entitlements,
    }),
  );
  expect(screen.getByText('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')).toBeTruthy();
  // The upsell lies outside the navigator, so it disappears only if the hook clears the modal when
  // its page goes.
  await act(async () => leave());
  expect(screen.queryByText('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')).toBeNull();
});

test('the badge asks for missing consents, then tells what is left', async () => {
  const playouts = { type: 'TRIAL', consent: false, renewalDate: null } as Playouts;
  // The known playouts carry no consent, so the hook asks again. This answer still has none and
  // leads to the consents.
  vod.getPlayouts.mockResolvedValue(playouts);
  auth.getConsentsDefinition.mockResolvedValue(VOYO_CONSENTS);
  await act(() => openInformation({ item: film('VOYO'), playouts }));
  fireEvent.press(screen.getByText('PARTNER.VOYO.CONTINUE_BTN_MOBILES'));
  expect(screen.getByText('Terms')).toBeTruthy();

  // The same outdated playouts are passed in, but the fresh answer has the consent and wins: the
  // package is shown instead of the consents.
  vod.getPlayouts.mockResolvedValue({ ...playouts, consent: true });
  await act(() => openInformation({ item: film('VOYO'), playouts }));
  fireEvent.press(screen.getByText('PARTNER.VOYO.CONTINUE_ORDER_PACKAGE2_BTN_MOBILES'));
  expect(screen.getByText('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')).toBeTruthy();
});

test('guests are asked to sign in, and for no consents', async () => {
  // Set after the render, which works because each press reads the store's current state.
  store.setState({ userData: undefined });
  const ways = [
    () => openInformation({ item: film('VOYO') }),
    () => play({ item: film('CANALPLUS') }),
  ];
  // Cancelling closes the first request to sign in, so that the next search for the button finds
  // just one.
  for (const press of ways) {
    await act(press);
    fireEvent.press(screen.getByText('COMMON.CANCEL'));
  }
  expect(screen.queryByText('NOT_LOGGED_IN_MSG')).toBeNull();
  expect(auth.getConsentsDefinition).not.toHaveBeenCalled();
  expect(vod.getSmallscreenDeeplink).not.toHaveBeenCalled();
});
