import { type DeviceStorage, STORAGE_KEYS } from '@/base/storage';
import type { AccessTokenData, SessionToken } from '@/models/records/session';
import { readDeviceConfig } from './deviceConfig';
import type { LoggedUserObject } from './types';

const KEY = STORAGE_KEYS.LOGGED_USER_OBJECT;
const ENDED = { valid: false, data: {} };

export const userIsLoggedIn = ({ accessToken, userInfo }: LoggedUserObject): boolean =>
  Boolean(accessToken && userInfo);

/**
 * The login that outlives the session: on the device when the viewer wants to be remembered, else
 * in memory. Changes run one after the other, so that none brings back a login just given up.
 */
export class StoredLogin {
  private readonly storage: DeviceStorage;
  private lastChange: Promise<unknown> = Promise.resolve();
  /** The access token of the login that this run of the app goes by. */
  private inUse: string | undefined;
  /** As the viewer chose at the last sign-in of this run. The device may have refused the login then. */
  private isRemembered = false;

  constructor(storage: DeviceStorage) {
    this.storage = storage;
  }

  async read(): Promise<LoggedUserObject> {
    return (await this.find()).login;
  }

  /** Reads the login to go by from now on. */
  async take(): Promise<LoggedUserObject> {
    const login = await this.read();
    this.inUse = login.accessToken;
    return login;
  }

  /** Whether another tab of the browser has ended the login in use, or stored another one. */
  async isReplaced(): Promise<boolean> {
    const { accessToken } = await this.read();
    if (accessToken || !this.inUse) return accessToken !== this.inUse;
    // Whoever ends a login leaves a record of it. Where there is none, the browser may only have lost
    // its database for a moment, as Safari does when a tab comes back.
    const { valid, data } = await this.storage.getItem(KEY);
    return !valid && data !== undefined;
  }

  write(login: LoggedUserObject): Promise<void> {
    this.inUse = login.accessToken;
    return this.change(async () => {
      this.isRemembered = (await readDeviceConfig(this.storage)).rememberPassword;
      await (this.isRemembered ? this.putOnDevice(login) : this.putInPlaceOfStored(login));
    });
  }

  /** Ends the login in use. One that another tab has stored since stays; the answer tells. */
  clear(): Promise<boolean> {
    return this.change(async () => {
      const { accessToken } = await this.read();
      if (accessToken && accessToken !== this.inUse) return false;
      this.inUse = undefined;
      await this.storage.setItem(KEY, ENDED);
      return true;
    });
  }

  /**
   * Adds what a renewed token says. Changes nothing when the viewer has signed out since, or when
   * another login than the given one is stored; the answer tells.
   */
  addToken(token: SessionToken, tokenData?: AccessTokenData, expected?: LoggedUserObject) {
    return this.change(async () => {
      const { login, isOnDevice } = await this.find();
      if (!login.accessToken) return false;
      if (expected && expected.accessToken !== login.accessToken) return false;
      const userInfo = { ...login.userInfo, ...token.userInfo };
      const renewed = { ...login, ...tokenData, userInfo };
      // Not by the setting: another tab may have changed it since the sign-in.
      if (isOnDevice || this.isRemembered) await this.putOnDevice(renewed);
      else await this.putInMemory(renewed);
      return true;
    });
  }

  private async find(): Promise<{ login: LoggedUserObject; isOnDevice: boolean }> {
    const stored = await this.storage.getItem<LoggedUserObject>(KEY);
    if (stored.valid && stored.data) return { login: stored.data, isOnDevice: true };
    const kept = await this.storage.getItem<LoggedUserObject>(KEY, true);
    return { login: (kept.valid && kept.data) || {}, isOnDevice: false };
  }

  private async putOnDevice(login: LoggedUserObject): Promise<void> {
    try {
      // No copy in memory: it would bring the login back after a sign-out in another tab.
      await this.storage.setItems([[KEY, { data: login }]]);
    } catch (error) {
      console.warn('The login will not outlast the app', error);
      await this.putInMemory(login);
    }
  }

  private async putInMemory(login: LoggedUserObject): Promise<void> {
    await this.storage.setItem(KEY, { data: login }, false, true);
  }

  /** Into memory; an older login on the device would be found before this one. */
  private async putInPlaceOfStored(login: LoggedUserObject): Promise<void> {
    const end = this.storage.setItems([[KEY, ENDED]]);
    await this.putInMemory(login);
    // A phone whose key store is broken can still delete.
    await end.catch(() => Promise.all([this.storage.removeItem(KEY), this.putInMemory(login)]));
  }

  private change<T>(run: () => Promise<T>): Promise<T> {
    const result = this.lastChange.then(run);
    // A failed change is its caller's matter; the next one goes on.
    this.lastChange = result.catch(() => {});
    return result;
  }
}
