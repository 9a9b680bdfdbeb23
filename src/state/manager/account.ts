import { Device } from '@/base/device';
import { type DeviceStorage, STORAGE_KEYS } from '@/base/storage';
import { t } from '@/base/translations';
import type { Api } from '@/data/api';
import { EMPTY_TOKEN } from '@/data/connector/session/sessionData';
import { isLoginRefused } from '@/models/failures/failureKinds';
import type { UserInfo } from '@/models/records/session';
import { otherTabs } from '@/platform/otherTabs';
import { readDeviceConfig } from './deviceConfig';
import { makeInitParams, makeRefreshBody } from './deviceDescription';
import { isUserFreemium } from './packageChecks';
import { type StoredLogin, userIsLoggedIn } from './storedLogin';
import type { DeviceInitParams, LoggedUserObject, UserData } from './types';

/** Who is signed in: the session at the middleware, and the login kept for the next start. */
export class Account {
  private readonly api: Api;
  private readonly storage: DeviceStorage;
  private readonly storedLogin: StoredLogin;

  constructor(api: Api, storage: DeviceStorage, storedLogin: StoredLogin) {
    this.api = api;
    this.storage = storage;
    this.storedLogin = storedLogin;
  }

  async getInitParams(): Promise<DeviceInitParams> {
    return makeInitParams((await readDeviceConfig(this.storage)).language);
  }

  /**
   * Renews the stored login's session, or opens one without a user. Tells whether the login was
   * lost. No answer counts before `confirmed`.
   */
  async connect(confirmed?: Promise<unknown>): Promise<boolean> {
    const params = await this.getInitParams();
    const login = await this.storedLogin.take();
    if (!userIsLoggedIn(login)) {
      await this.api.init(params, confirmed);
      return false;
    }
    try {
      await this.refreshToken(login, params, confirmed);
      return false;
    } catch (error) {
      // Without an answer nobody knows who is signed in; the viewer can try again with the same login.
      if (!isLoginRefused(error)) throw error;
      await this.api.init(params);
      return true;
    }
  }

  async login(loginOrNickname: string, password: string): Promise<UserData> {
    const { auth, session } = this.api.corvaneConnector;
    const { token, consentId } = await auth.login({ loginOrNickname, password });
    if (Device.isWeb && isUserFreemium(session.accessTokenData)) {
      await this.dropUser();
      throw new Error(t('ERROR.LOGIN_NOT_VALID_FOR_PACKAGE___PACKAGE.BENEFIT'));
    }
    const userInfo = { ...token.userInfo, cookieUserId: consentId };
    await this.storedLogin.write({ ...token, deviceId: session.deviceId, userInfo });
    otherTabs.tell();
    return { ...session.accessTokenData, ...userInfo };
  }

  async refreshToken(
    login: LoggedUserObject = {},
    params?: DeviceInitParams,
    confirmed?: Promise<unknown>,
  ): Promise<UserInfo | undefined> {
    const { session } = this.api.corvaneConnector;
    try {
      const refreshToken = login.refreshToken || session.token.refreshToken;
      const body = await makeRefreshBody(refreshToken, params);
      const answer = await session.refreshToken(body, confirmed);
      return answer?.token.userInfo;
    } catch (error) {
      if (isLoginRefused(error)) await this.forget();
      throw error;
    }
  }

  /** Ends the login, with what was kept for its user. Tells whether none is stored any more. */
  async forget(): Promise<boolean> {
    const isSignedOut = await this.storedLogin.clear();
    otherTabs.tell();
    await this.forgetRecords();
    return isSignedOut;
  }

  /** Ends the session without touching the stored login, which is somebody else's. */
  async leave(): Promise<void> {
    this.api.corvaneConnector.session.saveTokens({ token: EMPTY_TOKEN });
    await this.forgetRecords();
  }

  private async forgetRecords(): Promise<void> {
    await this.storage.removeItem(STORAGE_KEYS.MY_SUBSCRIPTIONS);
    await this.api.wipeCache(this.storage);
  }

  async getUserData(): Promise<UserData | undefined> {
    const { userInfo } = await this.storedLogin.read();
    return userInfo && { ...this.api.corvaneConnector.session.accessTokenData, ...userInfo };
  }

  /** The session must not go on with the token of a user whose sign-in the app refuses. */
  private async dropUser(): Promise<void> {
    this.api.corvaneConnector.session.saveTokens({ token: EMPTY_TOKEN });
    try {
      await this.api.init(await this.getInitParams());
    } catch {
      // The next start opens the session; what the viewer must read is why the sign-in failed.
    }
  }
}
