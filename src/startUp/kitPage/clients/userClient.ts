/*
 * Ties the session to the viewer's record on the demo back end. Signing in stores the user, whose
 * id `getOwnPath` then puts into the addresses built here and in other clients.
 */
import type { UserDataClient } from '@/kit/clients/clientTypes';
import type { User } from '@/kit/guards/user';
import { session } from '../state/session';
import { askDemo, DemoRefusal, tellDemo } from './askDemo';

const WRONG_LOGIN = 401;

/** The address of something that belongs to the viewer. */
export const getOwnPath = (path = ''): string =>
  `/users/${encodeURIComponent(String(session.get().user?.id))}${path}`;

export const userClient: UserDataClient = {
  // Signed out, it resolves to null without a request.
  fetchUser: async () => (session.get().user ? askDemo<User>(getOwnPath()) : null),
  validatePin: (pin) => tellDemo(getOwnPath('/pin'), { pin }),
};

/** Answers false to a wrong login or password. */
export async function signIn(login: string, password: string): Promise<boolean> {
  try {
    session.change({ user: await tellDemo<User>('/sign-in', { login, password }) });
    return true;
  } catch (error) {
    // Other statuses and timeouts are thrown on, so that a failure isn't taken for a wrong
    // password.
    if (error instanceof DemoRefusal && error.status === WRONG_LOGIN) return false;
    throw error;
  }
}

/**
 * The profile goes too, so it doesn't outlast its user.
 */
export const signOut = () => session.change({ user: null, profileId: undefined });
