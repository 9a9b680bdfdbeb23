/*
 * Runs the consents list and the intro pop-up against a fake manager, through loading, choosing,
 * saving, failing and leaving. The list is mounted on top of a home page in a real stack, because
 * going back is part of what is tested. The manager is replaced before each test, so a test sets
 * its own answers first and renders afterwards. Translated texts are looked up by their keys.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakes } from '@/platform/testing';
import { createFakeManager, refusal, renderWithStore } from '../testing';
import { ConsentsDetailed } from './ConsentsDetailed';
import { ConsentsIntroPage } from './ConsentsIntroPage';

/**
 * One consent starts approved and two refused, so toggling can be seen in both directions. Only b
 * has a web address; c has one with another scheme, and a has none.
 */
const CONSENTS = [
  { name: 'a', approval: true, consentText: 'A', consentDescription: 'about a' },
  {
    name: 'b',
    approval: false,
    consentText: 'B',
    consentDescription: 'about b',
    consentDescriptionUrl: 'https://b.example',
  },
  {
    name: 'c',
    approval: false,
    consentText: 'C',
    consentDescription: 'about c',
    consentDescriptionUrl: 'market://c',
  },
];
const ANSWER = {
  success: true as const,
  consents: CONSENTS,
  backgroundImageUrlPortrait: 'https://x.example/p.png',
  backgroundImageUrlLandscape: 'https://x.example/l.png',
};

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
/**
 * Replaced in `beforeEach`, so no calls or answers leak from one test into the next.
 */
let manager = createFakeManager();
beforeEach(() => {
  manager = createFakeManager();
  manager.auth.getNativeConsents.mockResolvedValue(ANSWER);
  manager.auth.postNativeConsents.mockResolvedValue({ success: true });
});

/**
 * Opens the list with a home page beneath it and waits until `text` is shown. The default belongs
 * to the last consent, so the list has loaded by then; a test whose load fails passes the text of
 * its failure instead.
 */
async function openList(params?: object, text = 'about c') {
  const routes = [{ name: 'home' }, { name: 'NativeConsents', params }];
  renderWithStore(
    <NavigationContainer ref={navigation} initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="home">{() => <Text>home page</Text>}</Stack.Screen>
        <Stack.Screen name="NativeConsents" component={ConsentsDetailed} />
      </Stack.Navigator>
    </NavigationContainer>,
    manager,
  );
  await screen.findByText(text);
}

/**
 * A function, so that it reads the current manager. Each entry is the argument list of one call,
 * hence the double brackets in the expectations.
 */
const sent = () => manager.auth.postNativeConsents.mock.calls;
const isChecked = (name: string) =>
  screen.getByRole('checkbox', { name }).props.accessibilityState.checked;

test('every consent is sent in its order, refused ones too; a failure is no success', async () => {
  // Only the first save is refused; the second falls back to the success set in `beforeEach`.
  manager.auth.postNativeConsents.mockRejectedValueOnce(refusal('Not now'));
  await openList();
  // Turns a off and b on, and leaves c as it came.
  fireEvent.press(screen.getByRole('checkbox', { name: 'A' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'B' }));
  fireEvent.press(screen.getByTestId('consents_save_button'));
  expect(await screen.findByText('Not now')).toBeTruthy();
  expect(screen.queryByText('CONSENTS.SETTINGS_SAVE_OK_TITLE')).toBeNull();
  // A refused save must stop before the token is renewed.
  expect(manager.refreshToken).not.toHaveBeenCalled();

  // The result stands although the token could not be renewed.
  manager.refreshToken.mockRejectedValue(refusal('Lost'));
  fireEvent.press(screen.getByTestId('consents_save_button'));
  expect(await screen.findByText('CONSENTS.SETTINGS_SAVE_OK_TITLE')).toBeTruthy();
  const choices = [
    { name: 'a', value: false },
    { name: 'b', value: true },
    { name: 'c', value: false },
  ];
  // Both attempts carry the same choices, so the failure in between did not reset what the user
  // had ticked.
  expect(sent()).toEqual([[{ consents: choices }], [{ consents: choices }]]);
});

test('a list that did not come can be asked for again, and not be saved', async () => {
  // Refuses the first load only, so the retry gets the normal answer.
  manager.auth.getNativeConsents.mockRejectedValueOnce(refusal('Come back later'));
  await openList(undefined, 'Come back later');
  expect(screen.queryByTestId('consents_save_button')).toBeNull();
  fireEvent.press(screen.getByTestId('retry_button'));
  expect(await screen.findByText('about c')).toBeTruthy();
  expect(screen.queryByText('Come back later')).toBeNull();
});

test('"all" only ever approves, and nothing is sent before saving', async () => {
  await openList();
  const all = screen.getByTestId('consents_select_all');
  fireEvent.press(all);
  // The second press is the point of the test: a bar that toggled would turn all three back to
  // false.
  fireEvent.press(all);
  expect(['A', 'B', 'C'].map(isChecked)).toEqual([true, true, true]);
  expect(sent()).toEqual([]);
});

test('only pages have a link to read more', async () => {
  await openList();
  const more = screen.getAllByText('Přečíst více');
  expect(more).toHaveLength(1);
  // The length is checked above; the condition is there for the type checker, which sees a
  // possibly undefined element.
  if (more[0]) fireEvent.press(more[0]);
  await waitFor(() => expect(fakes.links.opened).toEqual(['https://b.example']));
});

test.each([
  ['the back key', () => fakes.backKey.press()],
  ['a swipe', () => navigation.goBack()],
])('turning back to the pop-up by %s asks for it again', async (_, leave) => {
  const setShowConsentsAgain = jest.fn();
  await openList({ setShowConsentsAgain });
  // The asynchronous `act` lets the navigation and its effects settle before the calls are
  // counted.
  await act(async () => leave());
  expect(setShowConsentsAgain.mock.calls).toEqual([[true]]);
  expect(screen.queryByText('about c')).toBeNull();
  // The list is gone, and its claim on the key with it.
  await act(async () => fakes.backKey.press());
  expect(setShowConsentsAgain).toHaveBeenCalledTimes(1);
});

test('a saved choice does not bring the pop-up back', async () => {
  const setShowConsentsAgain = jest.fn();
  await openList({ setShowConsentsAgain });
  fireEvent.press(screen.getByTestId('consents_save_button'));
  expect(await screen.findByText('home page')).toBeTruthy();
  // The list must be gone before the last check, because leaving it is what could wrongly ask for
  // the pop-up.
  await waitFor(() => expect(screen.queryByTestId('consents_save_button')).toBeNull());
  expect(setShowConsentsAgain).not.toHaveBeenCalled();
});

test('the pop-up stays until everything is accepted and the token says so', async () => {
  const setModalContent = jest.fn();
  manager.auth.postNativeConsents.mockRejectedValueOnce(refusal('Not now'));
  renderWithStore(
    <ConsentsIntroPage
      navigation={{ navigate: jest.fn() }}
      setModalContent={setModalContent}
      consentsResponse={ANSWER}
    />,
    manager,
  );
  fireEvent.press(screen.getByTestId('consents_ok_button'));
  expect(await screen.findByText('Not now')).toBeTruthy();
  expect(setModalContent).not.toHaveBeenCalled();

  // A recognisable value, to prove that the stored user data is what reaches `refreshToken`.
  manager.getLoggedUserObjectDataFromStorage.mockResolvedValue({ refreshToken: 'kept' });
  fireEvent.press(screen.getByTestId('consents_ok_button'));
  await waitFor(() => expect(setModalContent.mock.calls).toEqual([[null]]));
  expect(manager.refreshToken.mock.calls).toEqual([[{ refreshToken: 'kept' }]]);
  // The last call is the accepted one. It sends true for all three, although b and c came as
  // refused.
  expect(sent().at(-1)).toEqual([
    { consents: CONSENTS.map(({ name }) => ({ name, value: true })) },
  ]);
});
