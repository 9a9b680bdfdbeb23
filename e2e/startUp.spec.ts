import type { Page } from '@playwright/test';
import { expect, test as journey } from './support/test.ts';

interface RecordedRequest {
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
  await page.keyboard.press('Escape');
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
      await expect(page.getByText(/maintenance/)).toBeVisible();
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

test('a demanded update says so', async ({ start, addRule }) => {
  await addRule({ path: '/v2/auth/init', errorCode: '417' });
  const page = await start('phone');
  await expect(page.getByTestId('update_button')).toBeVisible();
});
