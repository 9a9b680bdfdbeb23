import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { openPage } from './support/openPage.ts';
import { storeStart } from './support/storedLogin.ts';
import { expect, type FaceName, test } from './support/test.ts';

const FACES: FaceName[] = ['phone', 'tablet', 'web'];
/** Enough for the first start on a busy machine. */
const START_TIMEOUT = 30_000;

interface AccountState {
  profile: { nickname: string; password: string };
  consents: { native: Record<string, boolean> };
}

async function readAccount(demo: DemoProcess, name: string): Promise<AccountState> {
  const state = (await demo.control('GET', 'state')) as { accounts: Record<string, AccountState> };
  const account = state.accounts[name];
  if (!account) throw new Error(`No account "${name}"`);
  return account;
}

const readConsents = async (demo: DemoProcess) =>
  Object.values((await readAccount(demo, 'newcomer')).consents.native);

/** The web layout has its menu on the page; elsewhere it is a drawer. */
async function openMenu(page: Page, face: FaceName) {
  if (face !== 'web') await page.getByTestId('main_menu').click({ timeout: START_TIMEOUT });
}

async function openLogin(page: Page, face: FaceName) {
  await openMenu(page, face);
  await page.getByTestId('menu_login_button').click({ timeout: START_TIMEOUT });
}

async function signIn(page: Page, username: string, password = `${username}-pass`) {
  await page.getByTestId('username_input').fill(username);
  await page.getByTestId('password_input').fill(password);
  await page.getByTestId('login_button').click();
}

async function expectSignedIn(page: Page, face: FaceName, isSignedIn = true) {
  await openMenu(page, face);
  const button = isSignedIn ? 'menu_logout_button' : 'menu_login_button';
  await expect(page.getByTestId(button)).toBeVisible({ timeout: START_TIMEOUT });
}

for (const face of FACES) {
  test.describe(`on the ${face}`, () => {
    test('a viewer signs in, is remembered, and signs out', async ({ page, openApp, demo }) => {
      await storeStart(page, demo.url, face, {});
      await openApp(face);
      await openLogin(page, face);
      await signIn(page, 'viewer', 'wrong');
      await expect(page.getByText('The username or password is not right.')).toBeVisible();
      await signIn(page, 'viewer');
      await expectSignedIn(page, face);

      await page.reload();
      await expectSignedIn(page, face);
      await page.getByText('Sign out').click();
      await page.getByTestId('logout_button').click();
      await expectSignedIn(page, face, false);
      await page.reload();
      await expectSignedIn(page, face, false);
    });

    test('a forgotten password is replaced', async ({ page, openApp, demo }) => {
      await storeStart(page, demo.url, face, {});
      await openApp(face);
      await openLogin(page, face);
      await page.getByTestId('forgotten_password').click();
      const name = page.getByTestId('username_input').last();
      await name.fill('viewer-nick');
      await name.press('Enter');
      await page.getByText('OK', { exact: true }).click();

      const code = page.getByTestId('code_input');
      await code.fill('000000');
      await code.press('Enter');
      await expect(page.getByRole('alert')).toBeVisible();
      await code.fill('123456');
      await code.press('Enter');
      await page.getByTestId('password_confirm_input').fill('new-secret');
      await page.getByTestId('password_input').last().fill('new-secret');
      await page.getByTestId('save_password_button').click();
      await page.getByText('Continue', { exact: true }).click();

      await signIn(page, 'viewer', 'new-secret');
      await expectSignedIn(page, face);
    });

    test('a new name and a new password keep the viewer signed in', async ({
      page,
      openApp,
      demo,
    }) => {
      await storeStart(page, demo.url, face, { login: 'viewer' });
      await openApp(face);
      await openPage(page, 'PasswordManagement', { initialRoute: 'changeUsernameQuestion' });
      await page.getByText('Change now').click();
      await page.getByTestId('new_username_input').fill('Žofia 2');
      await page.getByTestId('save_username_button').click();
      await page.getByText('Continue', { exact: true }).click();

      await page.getByTestId('current_password_input').fill('wrong');
      await page.getByTestId('new_password_input').fill('new-secret');
      await page.getByTestId('new_password_confirm_input').fill('new-secret');
      await page.getByTestId('save_password_button').click();
      await expect(page.getByRole('alert')).toBeVisible();
      await page.getByTestId('current_password_input').fill('viewer-pass');
      await page.getByTestId('save_password_button').click();
      await page.getByText('Continue', { exact: true }).click();

      await page.reload();
      await expectSignedIn(page, face);
      const { profile } = await readAccount(demo, 'viewer');
      expect(profile).toMatchObject({
        nickname: 'Žofia 2',
        password: 'new-secret',
      });
    });

    test('a newcomer chooses the consents one by one', async ({ page, openApp, demo }) => {
      await storeStart(page, demo.url, face, { login: 'newcomer' });
      await openApp(face);
      // The operator's notice comes first.
      await page.getByTestId('notice_button').click({ timeout: START_TIMEOUT });
      await openPage(page, 'NativeConsents');
      await page.getByRole('checkbox').nth(2).click();
      await page.getByTestId('consents_save_button').click();
      await page.getByTestId('consents_close_button').click();
      await expect(page.getByTestId('consents_close_button')).toBeHidden();
      expect(await readConsents(demo)).toEqual([false, true, false]);

      await openPage(page, 'ConsentsIntroPage');
      await page.getByTestId('consents_ok_button').click();
      await expect(page.getByTestId('consents_ok_button')).toBeHidden();
      expect(await readConsents(demo)).toEqual([true, true, true]);
    });
  });
}

test('who is not to be remembered is signed out by the next start', async ({
  page,
  openApp,
  demo,
}) => {
  await storeStart(page, demo.url, 'phone', {});
  await openApp('phone');
  await openLogin(page, 'phone');
  // The press area of the box lies over its label.
  await page.getByText('Keep me signed in').click({ force: true });
  await signIn(page, 'viewer');
  await expectSignedIn(page, 'phone');
  await page.reload();
  await expectSignedIn(page, 'phone', false);
});

test('a suspended account is told so, and leaves no error behind', async ({ page, openApp }) => {
  await openApp('web');
  await openLogin(page, 'web');
  await signIn(page, 'suspended');
  await expect(page.getByText('Your account is suspended')).toBeVisible();
  await page.getByTestId('close_button').last().click();
  await expect(page.getByTestId('login_button')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('on the web, a package for phones is refused and the keyboard is enough', async ({
  page,
  openApp,
}) => {
  await openApp('web');
  await openLogin(page, 'web');
  await page.getByTestId('username_input').fill('freemium');
  await page.keyboard.press('Enter');
  await page.keyboard.type('freemium-pass');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByTestId('password_input').fill('viewer-pass');
  await page.getByTestId('username_input').fill('viewer');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expectSignedIn(page, 'web');
});
