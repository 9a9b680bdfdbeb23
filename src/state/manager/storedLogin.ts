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

  constructor(storage: DeviceStorage) {
    this.storage = storage;
  }

  async read(): Promise<LoggedUserObject> {
    const stored = await this.storage.getItem<LoggedUserObject>(KEY);
    if (stored.valid && stored.data) return stored.data;
    const kept = await this.storage.getItem<LoggedUserObject>(KEY, true);
    return (kept.valid && kept.data) || {};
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
    return this.change(() => this.put(login));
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
      const login = await this.read();
      if (!login.accessToken) return false;
      if (expected && expected.accessToken !== login.accessToken) return false;
      await this.put({
        ...login,
        ...tokenData,
        userInfo: { ...login.userInfo, ...token.userInfo },
      });
      return true;
    });
  }

  private async put(login: LoggedUserObject): Promise<void> {
    const { rememberPassword } = await readDeviceConfig(this.storage);
    if (rememberPassword) {
      try {
        // No copy in memory: it would bring the login back after a sign-out in another tab.
        await this.storage.setItems([[KEY, { data: login }]]);
      } catch (error) {
        console.warn('The login will not outlast the app', error);
        await this.storage.setItem(KEY, { data: login }, false, true);
      }
      return;
    }
    // An older login on the device would be found before this one.
    const keep = () => this.storage.setItem(KEY, { data: login }, false, true);
    const end = this.storage.setItems([[KEY, ENDED]]);
    await keep();
    // A phone whose key store is broken can still delete.
    await end.catch(() => Promise.all([this.storage.removeItem(KEY), keep()]));
  }

  private change<T>(run: () => Promise<T>): Promise<T> {
    const result = this.lastChange.then(run);
    // A failed change is its caller's matter; the next one goes on.
    this.lastChange = result.catch(() => {});
    return result;
  }
}
