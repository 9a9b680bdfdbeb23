import type { EpgCategory } from '@/models/records/home';
import type { AccessTokenData, SessionToken, UserInfo } from '@/models/records/session';

interface StoredUserInfo extends UserInfo {
  /** The user's consent id. */
  cookieUserId?: string;
}

/** The signed-in user: what the access token says, overlaid by the user's information. */
export type UserData = AccessTokenData & Partial<StoredUserInfo>;

/**
 * The stored login. Its tokens are those of the sign-in: later refreshes add what the new access
 * token says and the newest user information, never the new tokens.
 */
export type LoggedUserObject = AccessTokenData &
  Partial<Omit<SessionToken, 'userInfo'>> & { userInfo?: Partial<StoredUserInfo> };

/** Describes this installation when a session is opened or renewed. */
export interface DeviceInitParams {
  dsid: string;
  deviceName: string;
  deviceType: string;
  osVersion: string;
  appVersion: string;
  /** Upper case. */
  language: string;
  [key: string]: string;
}

export interface InitializeResult {
  /** A stored login was refused, so the viewer is signed out now. */
  userShouldLogin: boolean;
  language: string;
  categories: EpgCategory[];
}

/** Texts of one language by their keys. */
export type Strings = Record<string, string>;

export interface StringVersion {
  language: string;
  version: string;
}
