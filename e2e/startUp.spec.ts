import type { Page } from '@playwright/test';
import { storeStart } from './support/storedLogin.ts';
import { expect, test as journey } from './support/test.ts';

interface RecordedRequest {
  /** When it came, in ms. */
  at: number;
  service: string;
  method: string;
  path: string;
  rawQuery: string;
  headers: Record<string, string>;
}

interface Fixtures {
  addRule(rule: object): Promise<unknown>;
  removeRules(): Promise<unknown>;
  /** What the app has asked for, all or of one path. */
  getRequests(path?: string): Promise<RecordedRequest[]>;
}

const test = journey.extend<Fixtures>({
  addRule: async ({ demo }, use) => use((rule) => demo.control('POST', 'rules', rule)),
  removeRules: async ({ demo }, use) => use(() => demo.control('DELETE', 'rules')),
  getRequests: async ({ demo }, use) =>
    use(async (path) => {
      const all = (await demo.control('GET', 'requests')) as RecordedRequest[];
      return path ? all.filter((request) => request.path === path) : all;
    }),
});

const CONFIG = '/v2/home/config';
const TOKENS = '/v2/auth/tokens';
const HOUR = 60 * 60 * 1000;
const EMAIL = 'viewer@tavelo.example';

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const openMenu = (page: Page) => visible(page, 'main_menu').click();

/** The box for staying signed in is on at first, and then as the last viewer left it. */
async function signInAfterTurningBox(page: Page, account: string) {
  await openMenu(page);
  await page.getByTestId('menu_login_button').click();
  await page.getByTestId('username_input').fill(account);
  await page.getByTestId('password_input').fill(`${account}-pass`);
  await page.getByTestId('remember_password').click();
  await page.getByTestId('login_button').click();
  await expect(page.getByTestId('login_button')).toBeHidden();
}

async function signOut(page: Page) {
  await openMenu(page);
  await page.getByTestId('menu_logout_button').getByRole('link').click();
  await page.getByTestId('logout_button').click();
  await expect(page.getByTestId('logout_button')).toBeHidden();
}

async function expectViewer(page: Page, email: string | null) {
  await openMenu(page);
  const button = email ? 'menu_logout_button' : 'menu_login_button';
  await expect(page.getByTestId(button)).toBeInViewport();
  if (email) await expect(page.getByText(email)).toBeVisible();
  // The open menu has an entry of its own in the browser's history. A reload while the browser is
  // on its way back from there is lost.
  const readEntry = () => page.evaluate(() => JSON.stringify(history.state));
  const open = await readEntry();
  await page.keyboard.press('Escape');
  await expect.poll(readEntry).not.toBe(open);
}

for (const face of ['phone', 'tablet'] as const) {
  test.describe(face, () => {
    for (const stored of [undefined, { login: 'viewer' }]) {
      const who = stored ? 'a signed-in viewer' : 'nobody signed in';
      test(`a start with ${who} asks for everything once`, async ({ start, getRequests }) => {
        const page = await start(face, stored);
        await expectViewer(page, stored ? EMAIL : null);
        await page.waitForLoadState('networkidle');
        const asked = (await getRequests()).map(
          ({ method, path, rawQuery }) => `${method} ${path}?${rawQuery}`,
        );
        expect(asked.filter((request, index) => asked.indexOf(request) !== index)).toEqual([]);
        expect(await getRequests(TOKENS)).toHaveLength(stored ? 1 : 0);
      });
    }

    test('a restart keeps only who wants to stay signed in', async ({ start, getRequests }) => {
      const page = await start(face);
      await signInAfterTurningBox(page, 'viewer');
      await expectViewer(page, EMAIL);
      await page.reload();
      await expectViewer(page, null);

      await signInAfterTurningBox(page, 'family');
      await page.reload();
      await openMenu(page);
      // In the language of this viewer.
      await expect(page.getByText('Odhlásit')).toBeVisible();
      await expect(page.locator('html')).toHaveAttribute('lang', 'cs');
      expect(await getRequests('/v2/auth/login')).toHaveLength(2);
    });

    test('a signed-in viewer comes through troubled starts', async ({
      start,
      addRule,
      removeRules,
      getRequests,
    }) => {
      for (const path of ['/home/language-settings', '/television/channelsBrief']) {
        await addRule({ path, times: 1, delayMs: 200, errorCode: 'TOKEN_EXPIRED' });
      }
      const page = await start(face, { login: 'viewer' });
      await test.step('two requests whose token has expired share one new token', async () => {
        await expectViewer(page, EMAIL);
        expect(await getRequests(TOKENS)).toHaveLength(2);
      });

      await test.step('without the CMS the app has its own copy', async () => {
        await addRule({ path: '/cms/*', status: 404 });
        await page.reload();
        await expectViewer(page, EMAIL);
        await openMenu(page);
        await expect(page.getByTestId('menu_item_watch-tv')).toBeVisible();
        await removeRules();
      });

      await test.step('without a network the login waits for the next try', async () => {
        await page.addInitScript(() =>
          Object.defineProperty(navigator, 'onLine', { value: false }),
        );
        await page.reload();
        await expect(page.getByText(/offline|connection/i)).toBeVisible();
        await page.evaluate(() => dispatchEvent(new Event('online')));
        await page.getByTestId('retry_button').click();
        await expectViewer(page, EMAIL);
      });
    });

    test('signing out after an idle hour leaves nobody signed in', async ({
      start,
      demo,
      page,
      addRule,
      removeRules,
      getRequests,
    }) => {
      await page.clock.install();
      await start(face, { login: 'viewer' });
      await expectViewer(page, EMAIL);
      await demo.control('POST', 'clock', { now: Date.now() + 2 * HOUR });
      await demo.control('DELETE', 'requests');
      await page.clock.fastForward(2 * HOUR);
      await addRule({ path: CONFIG, status: 555 });
      await signOut(page);
      await expect(page.getByText(/working on the service/)).toBeVisible();
      // The pages of the viewer before are gone, also for the back key.
      await page.keyboard.press('Escape');
      await removeRules();
      await page.getByTestId('retry_button').click();
      await expectViewer(page, null);
      expect(await getRequests(TOKENS)).toHaveLength(1);
      await page.reload();
      await expectViewer(page, null);
    });
  });
}

/**
 * By path: how many answers, one after the other, a request had to wait for. `delay` is what each
 * answer takes.
 */
function findRounds(requests: readonly RecordedRequest[], delay: number): Record<string, number> {
  const seen: { end: number; round: number }[] = [];
  const rounds: Record<string, number> = {};
  for (const { at, path } of requests) {
    const answered = seen.filter(({ end }) => end <= at).map(({ round }) => round);
    const round = 1 + Math.max(0, ...answered);
    seen.push({ end: at + delay, round });
    rounds[path] ??= round;
  }
  return rounds;
}

test.describe('on a slow line', () => {
  const DELAY = 1000;
  /** Asked by the first page, so the start has ended then. */
  const FIRST_PAGE = '/home/audio-languages';

  test('a used device waits for two answers', async ({ start, demo, addRule, getRequests }) => {
    const page = await start('phone', { login: 'viewer' });
    await expectViewer(page, EMAIL);
    await page.waitForLoadState('networkidle');
    await demo.control('DELETE', 'requests');
    await addRule({ path: '/*', delayMs: DELAY });
    await page.reload();
    await expect.poll(() => getRequests(FIRST_PAGE)).not.toEqual([]);
    // The app comes up beside this one.
    const requests = (await getRequests()).filter(({ service }) => service !== 'devices');
    const rounds = findRounds(requests, DELAY);
    expect(rounds).toMatchObject({
      '/configurations/application': 1,
      '/menus': 1,
      [TOKENS]: 1,
      '/home/language-settings': 2,
      [CONFIG]: 2,
      '/home/categories': 2,
      '/home/my-subscriptions': 2,
      '/v2/simple-notifications': 2,
      [FIRST_PAGE]: 3,
    });
    expect(rounds).not.toHaveProperty('/home/getStrings');
  });

  test('a new phone waits for four', async ({ openApp, addRule, getRequests }) => {
    await addRule({ path: '/*', delayMs: DELAY });
    const page = await openApp('phone');
    await expect(page.getByTestId('onboarding_screen_0')).toBeVisible();
    expect(findRounds(await getRequests(), DELAY)).toMatchObject({
      '/deviceTypes.json': 1,
      '/configurations/application': 2,
      '/v2/auth/init': 3,
      '/home/language-settings': 4,
      [CONFIG]: 4,
      '/home/getStrings': 4,
      '/home/categories': 4,
    });
  });
});

test('a refresh that is refused while the app runs ends like one at the start', async ({
  start,
  page,
  addRule,
  removeRules,
  getRequests,
}) => {
  const notice = page.getByTestId('notice_button');
  const refuse = async (errorCode: string) => {
    await expect(notice).toBeVisible();
    await addRule({ path: '/simple-notifications/*', times: 1, errorCode: 'TOKEN_EXPIRED' });
    await addRule({ path: TOKENS, times: 1, errorCode, errorMessage: 'invalid refresh token' });
    await notice.click();
  };
  await start('phone', { login: 'newcomer' });

  await test.step('a demanded update keeps the login', async () => {
    await refuse('417');
    await expect(page.getByTestId('update_button')).toBeVisible();
    await expect(notice).toBeHidden();
    await page.reload();
  });

  await test.step('a refusal leads to the sign-in', async () => {
    await refuse('403');
    await expect(visible(page, 'login_button')).toBeVisible();
    await expect(page.getByText('invalid refresh token')).toBeHidden();
    expect(await getRequests('/v2/auth/init')).toHaveLength(1);
    await removeRules();
    await page.reload();
    await page.goto('/?device=phone');
    await expectViewer(page, null);
  });
});

test('who is refused for now can try again with the same login, or go on without it', async ({
  start,
  addRule,
  getRequests,
}) => {
  await addRule({ path: TOKENS, times: 2, errorCode: 'NO_ACTIVE_ACCOUNTS' });
  const page = await start('phone', { login: 'viewer' });
  await page.getByTestId('retry_button').click();
  await expect.poll(async () => (await getRequests(TOKENS)).length).toBe(2);
  await page.getByTestId('sign_out_button').click();
  await expectViewer(page, null);
});

test('a tab goes on as the viewer who has signed in beside it', async ({
  start,
  page,
  demo,
  addRule,
}) => {
  await start('web', { login: 'viewer' });
  await expect(page.getByText(EMAIL)).toBeVisible();
  const other = await page.context().newPage();
  // In the same language: the tab may follow before the press.
  await storeStart(other, demo.url, 'web', { login: 'full' });
  // What the guide asks for renews the token.
  await addRule({ path: '/television/channelsBrief', times: 1, errorCode: 'TOKEN_EXPIRED' });
  await page.getByRole('button', { name: 'TV guide' }).click();
  await expect(page.getByText('full@tavelo.example')).toBeVisible();
  await page.reload();
  await expect(page.getByText('full@tavelo.example')).toBeVisible();
});

// Safari's engine would wait for it for ever, should the page be left at that moment.
test('no transaction of the database is left for the browser to end', async ({ start }) => {
  const page = await start('web', { login: 'viewer' });
  await page.addInitScript(() => {
    const modes = { begun: new Set<string>(), leftOpen: new Set<string>() };
    const ended = new WeakSet<IDBTransaction>();
    const { transaction } = IDBDatabase.prototype;
    const { commit } = IDBTransaction.prototype;
    IDBTransaction.prototype.commit = function () {
      ended.add(this);
      commit.call(this);
    };
    IDBDatabase.prototype.transaction = function (...given) {
      const begun = transaction.apply(this, given);
      modes.begun.add(begun.mode);
      queueMicrotask(() => ended.has(begun) || modes.leftOpen.add(begun.mode));
      return begun;
    };
    Object.assign(globalThis, { __modes: modes });
  });
  await page.reload();
  await expect(page.getByText(EMAIL)).toBeVisible();
  expect(await page.evaluate('[...__modes.begun].sort()')).toEqual(['readonly', 'readwrite']);
  expect(await page.evaluate('[...__modes.leftOpen]')).toEqual([]);
});

test('a demanded update says so', async ({ start, addRule }) => {
  await addRule({ path: '/v2/auth/init', errorCode: '417' });
  const page = await start('phone');
  await expect(page.getByTestId('update_button')).toBeVisible();
});
