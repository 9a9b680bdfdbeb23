/*
 * Drives the account forms through their fields and buttons against a fake manager, from the
 * password rules to the nickname and the reset codes. Each test replaces or inspects the manager's
 * API calls, then checks three outcomes: what was sent, what the viewer reads, and whether the
 * callback that leads on was called. The manager and the event log are shared by the file and
 * renewed before each test, so calls never add up across tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import '@/platform/testing';
import { createNoNetworkError } from '@/models/failures/failureKinds';
import { ChangePassword } from './credentials/ChangePassword';
import { NewUsername } from './credentials/NewUsername';
import { checkNewPassword, checkPasswordChange } from './credentials/passwordRules';
import { GetHelp } from './resetCode/GetHelp';
import { SendCodePassword } from './resetCode/SendCodePassword';
import { RESET_TYPE } from './resetCode/types';
import { VerifyCodePassword } from './resetCode/VerifyCodePassword';
import { VerifyCodePin } from './resetCode/VerifyCodePin';
import { createFakeManager, refusal, renderWithStore } from './testing';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with "mock".
 */
const mockLogEvent = jest.fn();
jest.mock('@/state/store', () => ({
  ...jest.requireActual('@/state/store'),
  // The arrow function looks the mock up at call time; passing `mockLogEvent` directly could read
  // it before it is initialised.
  logEvent: (event: unknown) => mockLogEvent(event),
}));

let manager = createFakeManager();
beforeEach(() => {
  manager = createFakeManager();
  mockLogEvent.mockClear();
});

const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

// The two checks differ on spaces: "a" with five spaces has six characters, which is too short
// after a reset code but accepted in a change. Five digits are too short for both, and a trailing
// space in the repetition counts as a mismatch.
test.each([
  ['a     ', 'a     ', 'password_short', undefined],
  ['12345', '12345', 'password_short', 'password_short'],
  ['123456', '123456 ', 'COMMON.PASSWORD_MUST_MATCH', 'COMMON.PASSWORD_MUST_MATCH'],
  ['123456', '123456', undefined, undefined],
])('rules for the new password "%s" with "%s"', (password, repeated, afterCode, onChange) => {
  expect(checkNewPassword(password, repeated)).toBe(afterCode);
  expect(checkPasswordChange({ currentPassword: 'x', password, repeated })).toBe(onChange);
  // A current password of blanks is reported first, whatever is wrong with the new one.
  expect(checkPasswordChange({ currentPassword: '  ', password, repeated })).toBe(
    'current_password_empty',
  );
});

describe('change of password', () => {
  function fill() {
    type('current_password_input', ' old ');
    type('new_password_input', 'secret-1');
    type('new_password_confirm_input', 'secret-1');
  }

  test('is sent once, as typed, however often the button is pressed', async () => {
    const onSaved = jest.fn();
    renderWithStore(<ChangePassword onSaved={onSaved} />, manager);
    fill();
    // Both presses come before the first request can settle, so the second one meets a form that
    // is still busy.
    press('save_password_button');
    press('save_password_button');
    await waitFor(() => expect(onSaved).toHaveBeenCalledTimes(1));
    // Comparing the whole call list proves both the single request and the kept spaces around the
    // old password.
    expect(manager.api.setProfile.mock.calls).toEqual([
      [{ oldPassword: ' old ', newPassword: 'secret-1' }],
    ]);
  });

  test('says why it was not saved, and can be tried again', async () => {
    const onSaved = jest.fn();
    // The refusals are used up in this order, one for each press; the fourth press gets the fake's
    // normal answer. The last refusal has an empty message, so its code is shown instead.
    manager.api.setProfile
      .mockRejectedValueOnce(refusal('Wrong password'))
      .mockRejectedValueOnce(createNoNetworkError())
      .mockRejectedValueOnce(refusal('', 'INVALID_TOKEN_REFRESH'));
    renderWithStore(<ChangePassword onSaved={onSaved} />, manager);
    fill();
    for (const text of [
      'Wrong password',
      'COMMON.NETWORK_DISCONNECTED_MSG',
      'INVALID_TOKEN_REFRESH',
    ]) {
      press('save_password_button');
      expect(await screen.findByText(text)).toBeTruthy();
      // The form must be free again before the next round, or the next press would be swallowed as
      // a repeated one.
      expect(screen.queryByTestId('form_spinner')).toBeNull();
    }
    expect(onSaved).not.toHaveBeenCalled();
    press('save_password_button');
    await waitFor(() => expect(onSaved).toHaveBeenCalled());
  });
});

describe('nickname', () => {
  test('reaches every screen through the new token', async () => {
    const onSaved = jest.fn();
    // The new name reaches the store from the answer to the token renewal, not from the typed
    // text.
    manager.refreshToken.mockResolvedValue({ nickname: 'new' });
    const store = renderWithStore(<NewUsername onSaved={onSaved} />, manager);
    // Pressed with nothing typed: the viewer gets a message and no request goes out.
    press('save_username_button');
    expect(screen.getByText('COMMON.USERNAME_FILLED')).toBeTruthy();
    expect(manager.api.setProfile).not.toHaveBeenCalled();

    type('new_username_input', 'new');
    press('save_username_button');
    await waitFor(() => expect(onSaved).toHaveBeenCalled());
    // Only the nickname changes; login and client id stay as they were.
    expect(store.getState().userData).toEqual({ login: 'viewer', nickname: 'new', clientId: 1 });
  });

  test('that is taken leaves the user as it was', async () => {
    manager.api.setProfile.mockRejectedValue(refusal('Taken'));
    const onSaved = jest.fn();
    const store = renderWithStore(<NewUsername onSaved={onSaved} />, manager);
    type('new_username_input', 'new');
    press('save_username_button');
    expect(await screen.findByText('Taken')).toBeTruthy();
    // A refused name must not lead to a token renewal, since that is the step that brings the new
    // name into the store.
    expect(manager.refreshToken).not.toHaveBeenCalled();
    expect(store.getState().userData).toMatchObject({ nickname: 'old' });
    expect(onSaved).not.toHaveBeenCalled();
  });
});

describe('reset codes', () => {
  test('a request keeps the spaces of the name, which is in no event', async () => {
    const onSubmitted = jest.fn();
    manager.api.resetPassword.mockRejectedValueOnce(refusal('Unknown'));
    renderWithStore(<SendCodePassword onSubmitted={onSubmitted} />, manager);
    // A name of blanks is stopped on both ways of sending, the button and the keyboard.
    type('username_input', '   ');
    press('send_code');
    fireEvent(screen.getByTestId('username_input'), 'submitEditing');
    expect(manager.api.resetPassword).not.toHaveBeenCalled();

    type('username_input', ' viewer ');
    press('send_code');
    expect(await screen.findByText('Unknown')).toBeTruthy();
    press('send_code');
    await waitFor(() =>
      expect(onSubmitted.mock.calls).toEqual([[{ loginOrNickname: ' viewer ' }]]),
    );
    // One event for each request sent, the refused one included, and none for the blank tries. The
    // exact comparison would fail if the typed name were added.
    const event = [{ type: 'general', subtype: 'forgotPassword' }];
    expect(mockLogEvent.mock.calls).toEqual([event, event]);
  });

  test('codes are checked for the secret they belong to; a wrong one stays on the page', async () => {
    const onSubmitted = jest.fn();
    manager.api.checkPasswordResetHash.mockRejectedValueOnce(refusal('Wrong code'));
    renderWithStore(
      <VerifyCodePassword
        data={{ loginOrNickname: 'viewer' }}
        onSubmitted={onSubmitted}
        onGetHelp={jest.fn()}
      />,
      manager,
    );
    // Confirmed with no code typed: the check is still asked, and its refusal is what the viewer
    // reads.
    fireEvent.press(screen.getByText('COMMON.CONFIRM'));
    expect(await screen.findByText('Wrong code')).toBeTruthy();
    expect(onSubmitted).not.toHaveBeenCalled();
    type('code_input', '123456');
    fireEvent(screen.getByTestId('code_input'), 'submitEditing');
    await waitFor(() =>
      expect(onSubmitted).toHaveBeenCalledWith({ loginOrNickname: 'viewer', code: '123456' }),
    );

    renderWithStore(
      <VerifyCodePin data={{ type: 'PARENTAL' }} onSubmitted={onSubmitted} onGetHelp={jest.fn()} />,
      manager,
    );
    type('code_input', '1');
    fireEvent.press(screen.getByText('COMMON.CONFIRM'));
    // The callback is shared with the password page above, so only its last call belongs to the
    // PIN.
    await waitFor(() =>
      expect(onSubmitted).toHaveBeenLastCalledWith({ type: 'PARENTAL', code: '1' }),
    );
  });

  test('a new code is sent for a password; for a PIN the viewer asks again', async () => {
    const onSendAgain = jest.fn();
    const data = { loginOrNickname: 'viewer' };
    for (const reset of [RESET_TYPE.PIN, RESET_TYPE.PASSWORD]) {
      renderWithStore(<GetHelp type={reset} data={data} onSendAgain={onSendAgain} />, manager);
      // The asynchronous `act` lets the request and the callback after it finish before the next
      // page is drawn.
      await act(async () => fireEvent.press(screen.getByText('VERIFY_CODE.SEND_AGAIN')));
    }
    // For a PIN the callback comes without data and no request is made; for a password it comes
    // with the data the code was sent for.
    expect(onSendAgain.mock.calls).toEqual([[], [data]]);
    expect(manager.api.resetPassword.mock.calls).toEqual([[data]]);
    // Unlike the first request for a code, sending it again is not logged.
    expect(mockLogEvent).not.toHaveBeenCalled();
  });
});
