import type { UserData } from './types';

/** Stays the same while a user changes the nickname or other details; nothing for nobody. */
export const getUserId = (user: UserData | undefined): string | number | undefined =>
  user && (user.id ?? user.login);
