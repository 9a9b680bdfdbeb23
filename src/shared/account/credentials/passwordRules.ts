const MIN_PASSWORD_LENGTH = 6;

interface PasswordChange {
  currentPassword: string;
  password: string;
  repeated: string;
}

const findMismatch = (password: string, repeated: string) =>
  password === repeated ? undefined : 'COMMON.PASSWORD_MUST_MATCH';

/** After a reset code. Gives the key of the text that says what is wrong. */
export function checkNewPassword(password: string, repeated: string): string | undefined {
  if (password.trim().length < MIN_PASSWORD_LENGTH) return 'password_short';
  return findMismatch(password, repeated);
}

/** For a signed-in user, whose spaces count towards the length. */
export function checkPasswordChange(change: PasswordChange): string | undefined {
  if (change.currentPassword.trim() === '') return 'current_password_empty';
  if (change.password.length < MIN_PASSWORD_LENGTH) return 'password_short';
  return findMismatch(change.password, change.repeated);
}
