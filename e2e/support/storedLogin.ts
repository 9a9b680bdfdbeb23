import type { Page } from '@playwright/test';
import type { FaceName } from './test.ts';

const DEVICE = new URLSearchParams({
  dsid: 'journey',
  deviceName: 'Journey',
  deviceType: 'OTT_ANDROID',
  osVersion: '15',
  appVersion: '4.0.9',
  language: 'EN',
});

interface TokenAnswer {
  token: { accessToken: string };
}

async function post(url: string, token = '', body?: object): Promise<TokenAnswer> {
  const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
  return (await response.json()) as TokenAnswer;
}

/** The login as the app stores it for its next start. */
async function createLogin(demoUrl: string, loginOrNickname: string): Promise<object> {
  const auth = `${demoUrl}/middleware/v2/auth`;
  const { token } = await post(`${auth}/init?${DEVICE}`);
  const password = `${loginOrNickname}-pass`;
  const answer = await post(`${auth}/login`, token.accessToken, { loginOrNickname, password });
  return answer.token;
}

const toItem = (data: object): string => JSON.stringify({ valid: true, data });

export interface StoredStart {
  /** Who is signed in when the app starts; nobody when missing. */
  login?: string;
  /** Whether the welcome screens were seen. */
  onboardingCompleted?: boolean;
}

/** Leaves a device as an earlier run of the app would have. Call it before the app is opened. */
export async function storeStart(
  page: Page,
  demoUrl: string,
  face: FaceName,
  { login, onboardingCompleted = true }: StoredStart,
): Promise<void> {
  const records: [string, object][] = [['deviceConfig', { onboardingCompleted }]];
  const prefix = face === 'web' ? '' : `${face}:`;
  let secret: string | undefined;
  if (login) {
    const record = await createLogin(demoUrl, login);
    // Phones and tablets keep it in their protected store.
    if (face === 'web') records.push(['loggedUserObject', record]);
    else secret = toItem(record);
  }
  // Any file of the same origin will do; the app must not run yet.
  await page.goto('/metadata.json');
  if (secret) {
    await page.evaluate(([key, value]) => localStorage.setItem(key, value), [
      `${prefix}protected`,
      secret,
    ] as const);
  }
  await page.evaluate(
    (rows) =>
      new Promise<void>((resolve, reject) => {
        const opening = indexedDB.open('app', 1);
        opening.onupgradeneeded = () => opening.result.createObjectStore('records');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('records', 'readwrite');
          for (const [key, value] of rows) transaction.objectStore('records').put(value, key);
          transaction.oncomplete = () => {
            opening.result.close();
            resolve();
          };
        };
      }),
    records.map(([key, data]) => [prefix + key, toItem(data)] as const),
  );
}
