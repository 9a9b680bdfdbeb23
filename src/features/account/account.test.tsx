/*
 * Runs the sign-in, sign-out and password pages inside a real navigation stack, with a fake
 * manager in place of the back end. `open` renders the stack, `Main` hands its navigation object
 * to the tests, and the page under test is then pushed on top. From there the tests type and press
 * by test id or text, and check the manager's calls, the store and the list of routes. Texts such
 * as `COMMON.OK` are translation keys, which is what the pages show here.
 */
import '@/platform/testing';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createNoNetworkError } from '@/models/failures/failureKinds';
import { createFakeManager, refusal, renderWithStore } from '@/shared/account/testing';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import { type AppNavigation, NavigationService } from '@/state/manager';
import { LoginPage } from './login/LoginPage';
import { LogoutPage } from './logout/LogoutPage';
import { PasswordManagement } from './passwordManagement/PasswordManagement';

const Stack = createNativeStackNavigator();
/**
 * Replaced before each test. `open` passes the current one to the store, so a test may still
 * change its mocks after the page is open.
 */
let manager = createFakeManager();
/**
 * Set when `Main` renders, so it is of use only after `open` has been called.
 */
let navigation: NativeStackNavigationProp<ParamListBase>;
const setError = jest.fn();

// `setError` is one mock for all tests, so its recorded calls have to be cleared, whereas the
// manager is simply made anew.
beforeEach(() => {
  manager = createFakeManager();
  setError.mockClear();
});

function Main(props: { navigation: typeof navigation }) {
  navigation = props.navigation;
  // Sign-in and sign-out go to `AppEntry` through this service and not through their own
  // navigation object. Without this line the start-up page would never appear.
  NavigationService.setTopLevelNavigationInstance(navigation as unknown as AppNavigation);
  return <Text>Main page</Text>;
}

/** The page under test as it stands in the app: opened from another one. */
function open(name: string, params?: object) {
  const store = renderWithStore(
    <AppErrorHandlerContext value={{ setError }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Main as never} />
          <Stack.Screen name="Login" component={LoginPage} />
          <Stack.Screen name="Logout" component={LogoutPage} />
          <Stack.Screen name="PasswordManagement" component={PasswordManagement} />
          <Stack.Screen name="SuspendScene">{() => <Text>suspended page</Text>}</Stack.Screen>
          <Stack.Screen name="AppEntry">{() => <Text>start-up page</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </AppErrorHandlerContext>,
    manager,
  );
  // Works only because the render above has already mounted `Main`, which sets `navigation`.
  act(() => navigation.navigate(name, params));
  return store;
}

/**
 * From the bottom of the stack to the top, so `Main` comes first.
 */
const getRoutes = () => navigation.getState().routes.map(({ name }) => name);
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const pressText = (text: string) => fireEvent.press(screen.getByText(text));

describe('sign-in', () => {
  function signIn(username: string, password: string) {
    type('username_input', username);
    type('password_input', password);
    fireEvent.press(screen.getByTestId('login_button'));
  }

  // Spaces alone count as empty in either field.
  test.each([
    ['  ', 'secret'],
    ['viewer', ''],
    ['viewer', '  '],
  ])('"%s" with "%s" is refused at once', async (username, password) => {
    open('Login');
    signIn(username, password);
    // Has to be awaited: the fields are checked only after the cache wipe has settled.
    expect(await screen.findByText('ERROR.INVALID_CREDENTIALS')).toBeTruthy();
    expect(manager.login).not.toHaveBeenCalled();
  });

  test('goes on to a fresh start, once, also when the caches could not be wiped', async () => {
    // Sign-in swallows this failure, so it must neither stop the login nor show a message.
    manager.wipeCache.mockRejectedValue(new Error('disk'));
    const onLoginSuccessCallback = jest.fn();
    open('Login', { onLoginSuccessCallback });
    signIn(' viewer ', ' secret ');
    // A second press while the first sign-in is still under way; the single login call below shows
    // that it is ignored.
    fireEvent.press(screen.getByTestId('login_button'));
    expect(await screen.findByText('start-up page')).toBeTruthy();
    expect(manager.login.mock.calls).toEqual([[' viewer ', ' secret ']]);
    // The callback is handed on to the start-up page as `onLoadCallback`; sign-in doesn't call it
    // itself.
    expect(navigation.getState().routes.at(-1)?.params).toEqual({
      showSplash: false,
      onLoadCallback: onLoginSuccessCallback,
    });
  });

  test('tells what went wrong and keeps what was typed', async () => {
    open('Login');
    for (const [error, text] of [
      [refusal('Wrong password'), 'Wrong password'],
      [createNoNetworkError(), 'COMMON.NETWORK_DISCONNECTED_MSG'],
      [new Error('Not for the web'), 'Not for the web'],
    ] as const) {
      // Each rejection is used up by one attempt, so every round meets its own error: a refusal
      // and a plain error show their own message, a lost network shows a translated one.
      manager.login.mockRejectedValueOnce(error);
      signIn('viewer', 'secret');
      expect(await screen.findByText(text)).toBeTruthy();
    }
    expect(screen.getByTestId('password_input').props.value).toBe('secret');
    expect(screen.queryByTestId('login_spinner')).toBeNull();

    // Both fields still hold the values of the last round, so a press is enough. This code takes
    // the `onSuspended` path, which opens a page and sets no message.
    manager.login.mockRejectedValueOnce(refusal('Suspended', 'NO_ACTIVE_ACCOUNTS'));
    fireEvent.press(screen.getByTestId('login_button'));
    expect(await screen.findByText('suspended page')).toBeTruthy();
    act(() => navigation.goBack());
    // The message was emptied when the last attempt began, so coming back from the suspended page
    // must not bring the old error up again.
    expect(screen.queryByText('Not for the web')).toBeNull();
  });
});

test('who could not be signed out stays signed in', async () => {
  const error = refusal('No');
  // The rejection comes before the page clears the user, which is why `userData` must still be
  // there and the page must stay open. The second press meets no rejection and goes all the way
  // through.
  manager.logout.mockRejectedValueOnce(error);
  const store = open('Logout');
  fireEvent.press(screen.getByTestId('logout_button'));
  await waitFor(() => expect(setError.mock.calls).toEqual([[{ error, screenId: 'logout' }]]));
  expect(store.getState().userData).toBeDefined();
  expect(getRoutes()).toEqual(['Main', 'Logout']);

  fireEvent.press(screen.getByTestId('logout_button'));
  expect(await screen.findByText('start-up page')).toBeTruthy();
  expect(store.getState().userData).toBeUndefined();
});

describe('credentials', () => {
  test('a forgotten password is replaced with the code that was sent', async () => {
    open('PasswordManagement', { initialRoute: 'sendCode' });
    type('username_input', 'viewer');
    fireEvent.press(screen.getByTestId('send_code'));
    await screen.findByText('COMMON.SENT_SUCCESSFULLY');
    pressText('COMMON.OK');

    // A half-typed code must be gone after a visit to the help page.
    type('code_input', 'half');
    pressText('VERIFY_CODE.GET_HELP');
    fireEvent.press(screen.getByTestId('close_button'));
    expect(screen.getByTestId('code_input').props.value).toBe('');

    type('code_input', '123456');
    pressText('COMMON.CONFIRM');
    await screen.findByText('SETTINGS.SET_NEW_PASSWORD');
    // Five characters are refused on the page itself; the call list below holds only the later,
    // longer password.
    type('password_input', 'new-1');
    pressText('SETTINGS.SAVE');
    expect(screen.getByText('password_short')).toBeTruthy();
    type('password_input', 'new-pass');
    type('password_confirm_input', 'new-pass');
    pressText('SETTINGS.SAVE');
    await screen.findByText('COMMON.PASSWORD_SET_SUCCESS');
    // One request brings together what three separate steps collected: the name, the code and the
    // new password.
    expect(manager.auth.resetNewPassword.mock.calls).toEqual([
      [{ loginOrNickname: 'viewer', code: '123456', password: 'new-pass' }],
    ]);
    pressText('COMMON.CONTINUE');
    // The steps leave the stack together, not one by one.
    expect(getRoutes()).toEqual(['Main']);
  });

  test('the demanded change leads through name and password and leaves nothing behind', async () => {
    const store = open('PasswordManagement', {
      initialRoute: 'changeUsernameQuestion',
      backRoute: 'Main',
    });
    // Pressed twice on purpose: the flag has to be false after the second press too.
    fireEvent.press(screen.getByTestId('do_not_show_again'));
    fireEvent.press(screen.getByTestId('do_not_show_again'));
    expect(store.getState().deviceStorageState.showEnforceChangePassword).toBe(false);

    pressText('COMMON.CHANGE_NOW');
    type('new_username_input', 'me');
    fireEvent.press(screen.getByTestId('save_username_button'));
    await screen.findByText('SETTINGS.SAVE_USERNAME_CONFIRM_TXT');
    pressText('COMMON.CONTINUE');
    // React Navigation gives every route instance its own key. The same name with a different key
    // at the end proves that `Main` was built anew and not just uncovered.
    const { key } = navigation.getState().routes[0] ?? {};
    fireEvent.press(screen.getByTestId('close_button'));
    expect(getRoutes()).toEqual(['Main']);
    expect(navigation.getState().routes[0]?.key).not.toBe(key);
  });

  test('an open screen follows the route that it is shown with', () => {
    // Every plain object inherits a member of this name, so a careless lookup of the step would
    // find something. No step may be shown for it.
    open('PasswordManagement', { initialRoute: 'constructor' });
    expect(screen.queryByRole('header')).toBeNull();
    // The screen is already on top, so this changes its params without mounting a new one. A step
    // read only on mount would stay as it was.
    act(() => navigation.navigate('PasswordManagement', { initialRoute: 'changePassword' }));
    expect(screen.getByTestId('current_password_input')).toBeTruthy();
  });
});
