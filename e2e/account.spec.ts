/*
 * Drives the account screens from sign-in to sign-out in a real browser, with a demo back end
 * behind them. The tests of the main block run on each face, and their steps share one page and
 * build on each other: the password saved in one step is the one the next step signs in with. What
 * the screen alone cannot prove, such as stored consents, is read from the demo process. Small
 * helpers level out the layouts, so the same steps serve a drawer and a fixed menu.
 */
import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { openPage } from './support/openPage.ts';
import { expect, type FaceName, test } from './support/test.ts';

/**
 * Each entry registers both tests of the loop below, so three faces make six tests.
 */
const FACES: FaceName[] = ['phone', 'tablet', 'web'];
/**
 * Differs from the `<name>-pass` pattern that `signIn` falls back on, so a sign-in after the
 * change has to pass it explicitly.
 */
const NEW_PASSWORD = 'new-secret';
/** A request without a network tries again for 20 seconds. */
const beforeRequestsGiveUp = { timeout: 15_000 };

/**
 * The part of the demo's state that these tests read. `readAccount` casts to it without a check at
 * run time, so a changed shape shows up as a failed comparison or an undefined property.
 */
interface AccountState {
  profile: { nickname: string; password: string };
  consents: { native: Record<string, boolean> };
}

/**
 * Fetches the whole state at each call and picks one account, so the result is a snapshot: read
 * again after a further action. An unknown name throws here, which names the culprit instead of
 * failing later on undefined.
 */
async function readAccount(demo: DemoProcess, name: string): Promise<AccountState> {
  const state = (await demo.control('GET', 'state')) as { accounts: Record<string, AccountState> };
  const account = state.accounts[name];
  if (!account) throw new Error(`No account "${name}"`);
  return account;
}

/**
 * Drops the keys and keeps the order of the properties, so a comparison with a list such as
 * `[true, false, true]` relies on the order in which the demo sends them. It asks once and does
 * not retry.
 */
const readConsents = async (demo: DemoProcess) =>
  Object.values((await readAccount(demo, 'newcomer')).consents.native);

/** The web layout has its menu on the page; elsewhere it is a drawer. */
async function openMenu(page: Page, face: FaceName) {
  if (face !== 'web') await page.getByTestId('main_menu').click();
}

/**
 * Without a password, 'viewer' signs in with 'viewer-pass'. It returns right after the click, so
 * the caller has to wait for the outcome. The ids must match one field each, or Playwright refuses
 * to fill.
 */
async function signIn(page: Page, username: string, password = `${username}-pass`) {
  await page.getByTestId('username_input').fill(username);
  await page.getByTestId('password_input').fill(password);
  await page.getByTestId('login_button').click();
}

/**
 * Tells the state by which of two buttons the menu offers, and waits for it, so it also serves for
 * changes that arrive from another tab. On a phone or tablet the drawer is left open afterwards.
 */
async function expectSignedIn(page: Page, face: FaceName, isSignedIn = true) {
  await openMenu(page, face);
  const button = isSignedIn ? 'menu_logout_button' : 'menu_login_button';
  await expect(page.getByTestId(button)).toBeVisible();
}

for (const face of FACES) {
  // Each start of the app takes longer than all that happens between two, so one leads to the next.
  test.describe(`on the ${face}`, () => {
    test('a viewer replaces a forgotten password, is remembered, and signs out', async ({
      start,
      context,
    }) => {
      const page = await start(face);
      await openMenu(page, face);
      await page.getByTestId('menu_login_button').click();
      // A locator is looked up anew at each use, so this one serves all the steps below. The
      // filter leaves out alerts that are in the document but hidden.
      const alert = page.getByRole('alert').filter({ visible: true });

      await test.step('an open keyboard leaves the title in reach', async () => {
        const size = page.viewportSize();
        if (!size) throw new Error('The window has no size');
        // Takes away height alone, as an open keyboard would. The old size comes back at the end
        // of the step, because the later steps share this page.
        await page.setViewportSize({ width: size.width, height: 400 });
        const title = page.getByRole('heading', { name: 'Sign in' });
        await title.scrollIntoViewIfNeeded();
        // A ratio of 1 asks for the whole title; one that is cut off at the edge fails.
        await expect(title).toBeInViewport({ ratio: 1 });
        await page.setViewportSize(size);
      });

      await test.step('told at once what is wrong', async () => {
        await signIn(page, 'viewer', 'wrong');
        await expect(alert).toHaveText('The username or password is not right.');
        await context.setOffline(true);
        // The password is right this time, so the alert has to change from the refusal to the
        // missing network.
        await signIn(page, 'viewer');
        // The wait of 15 seconds is shorter than the 20 for which a request keeps trying, so the
        // message has to come before the request gives up.
        await expect(alert).toHaveText(/You are offline/, beforeRequestsGiveUp);
        // Offline holds for the whole browser context, and the next step needs the back end again.
        await context.setOffline(false);
      });

      await test.step('a code leads to a new password', async () => {
        await page.getByTestId('forgotten_password').click();
        // The login form uses the same id, so the later field in the document is taken; the same
        // goes for the password below.
        const name = page.getByTestId('username_input').last();
        // Another name than the one `signIn` uses. That 'viewer' can sign in with the new password
        // afterwards shows that both lead to one account.
        await name.fill('viewer-nick');
        await name.press('Enter');
        await page.getByText('OK', { exact: true }).click();
        const code = page.getByTestId('code_input');
        await code.fill('000000');
        await code.press('Enter');
        await expect(alert).toBeVisible();
        await code.fill('123456');
        // Checked before Enter is pressed, so it is the typing that has to clear the message and
        // not the answer to the second code.
        await expect(alert).toHaveCount(0);
        await code.press('Enter');
        // The confirmation is filled first, so the two fields differ until the next line; saving
        // has to work in this order too.
        await page.getByTestId('password_confirm_input').fill(NEW_PASSWORD);
        await page.getByTestId('password_input').last().fill(NEW_PASSWORD);
        await page.getByTestId('save_password_button').click();
        await page.getByText('Continue', { exact: true }).click();
      });

      await test.step('remembered until signed out', async () => {
        await signIn(page, 'viewer', NEW_PASSWORD);
        // Waits for the login to finish, since a reload in the middle could cut the request off.
        await expect(page.getByTestId('login_button')).toBeHidden();
        await page.reload();
        await expectSignedIn(page, face);
        // Needs the drawer that `expectSignedIn` has just left open on a phone or tablet.
        await page.getByText('Sign out').click();
        await context.setOffline(true);
        await page.getByTestId('logout_button').click();
        await expect(page.getByRole('dialog').getByText(/You are offline/)).toBeVisible(
          beforeRequestsGiveUp,
        );
        await context.setOffline(false);
        // Closes the message about the network. The sign-out button has to be there still, so that
        // a second press can succeed.
        await page.getByTestId('confirm_button').click();
        await page.getByTestId('logout_button').click();
        await expect(page.getByTestId('logout_button')).toBeHidden();
        // The sign-out has to outlast a reload just as the login did.
        await page.reload();
        await expectSignedIn(page, face, false);
      });
    });

    test('a newcomer chooses a name, a password and consents', async ({ start, demo }) => {
      const page = await start(face, { login: 'newcomer' });
      // The operator's notice comes first.
      await page.getByTestId('notice_button').click();

      await test.step('all consents, in the pop-up over the first page', async () => {
        const agree = page.getByTestId('consents_ok_button');
        const size = page.viewportSize();
        if (face !== 'phone' && size) {
          // In a narrow window both buttons stay inside the box, below each other.
          await page.setViewportSize({ width: 700, height: size.height });
          const choose = page.getByTestId('consents_settings_button');
          // Side by side, the buttons would have different left edges; equal x values mean that
          // they are stacked. The poll gives the layout time to follow the new width.
          await expect
            .poll(async () => (await agree.boundingBox())?.x)
            .toBe((await choose.boundingBox())?.x);
          await page.setViewportSize(size);
        }
        // Who leaves the list without a choice is asked again, whatever way led back.
        await page.getByTestId('consents_settings_button').click();
        await expect(page.getByTestId('consents_save_button')).toBeVisible();
        await expect(page).toHaveURL(/NativeConsents/);
        await expect(agree).toBeHidden();
        await page.goBack();
        await agree.click();
        // `readConsents` does not retry, so the pop-up has to be gone before the stored values are
        // read.
        await expect(agree).toBeHidden();
        expect(await readConsents(demo)).toEqual([true, true, true]);
      });

      await test.step('a name, then a password', async () => {
        await openPage(page, 'PasswordManagement', { initialRoute: 'changeUsernameQuestion' });
        await page.getByText('Change now').click();
        // An accented letter, a space and a digit, all of which have to reach the stored profile
        // unchanged.
        await page.getByTestId('new_username_input').fill('Žofia 2');
        await page.getByTestId('save_username_button').click();
        await page.getByText('Continue', { exact: true }).click();
        await page.getByTestId('current_password_input').fill('wrong');
        await page.getByTestId('new_password_input').fill(NEW_PASSWORD);
        await page.getByTestId('new_password_confirm_input').fill(NEW_PASSWORD);
        await page.getByTestId('save_password_button').click();
        await expect(page.getByRole('alert')).toBeVisible();
        // Just the current password is typed again, so the second save depends on the form keeping
        // both new values after the refusal.
        await page.getByTestId('current_password_input').fill('newcomer-pass');
        await page.getByTestId('save_password_button').click();
        await page.getByText('Continue', { exact: true }).click();
        const { profile } = await readAccount(demo, 'newcomer');
        // Compares the two listed properties and lets the profile hold others.
        expect(profile).toMatchObject({ nickname: 'Žofia 2', password: NEW_PASSWORD });
      });

      // The new token has to last; the next start also brings the next notice.
      await page.reload();
      await page.getByTestId('notice_button').click();

      await test.step('one consent after the other', async () => {
        await openPage(page, 'ConsentsIntroPage');
        await page.getByTestId('consents_settings_button').click();
        // The first one stands for all.
        await page.getByRole('checkbox').nth(2).click();
        await page.getByTestId('consents_save_button').click();
        await page.getByTestId('consents_close_button').click();
        await expect(page.getByTestId('consents_close_button')).toBeHidden();
        expect(await readConsents(demo)).toEqual([true, false, true]);
      });
    });
  });
}

test.describe('with a finger', () => {
  // Playwright's `tap()` throws in a context without touch, so the setting is confined to this
  // group.
  test.use({ hasTouch: true });

  test('the first tap on a button counts while the keyboard is open', async ({ start }) => {
    const page = await start('phone', {}, '/Login');
    await page.getByTestId('username_input').fill('viewer');
    await page.getByTestId('password_input').fill('viewer-pass');
    // The precondition of the test: if the keyboard were closed, the tap would prove nothing. A
    // first tap that merely closed it would leave the address as it is.
    await expect(page.locator('#screen_keyboard')).toBeVisible();
    await page.getByTestId('login_button').tap();
    await expect(page).toHaveURL(/\/home\?/);
  });
});

test('a suspended account is told so, and leaves no error behind', async ({ start }) => {
  const page = await start('web', {}, '/Login');
  await signIn(page, 'suspended');
  await expect(page.getByText('Your account is suspended')).toBeVisible();
  await page.getByTestId('close_button').last().click();
  await expect(page.getByTestId('login_button')).toBeVisible();
  // Closing the notice has to lead back to a clean form, without a second message about the same
  // refusal.
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a turned phone shows why it was refused, above the button that was pressed', async ({
  start,
}) => {
  const page = await start('phone', {}, '/Login');
  await page.setViewportSize({ width: 844, height: 300 });
  await page.getByTestId('username_input').fill('viewer');
  await page.getByTestId('password_input').fill('wrong');
  // The second round starts with the message already there, after a click that may have scrolled
  // to the button, so the page has to bring the message into view again.
  for (const _ of ['first', 'again']) {
    await page.getByTestId('login_button').click();
    await expect(page.getByRole('alert')).toBeInViewport({ ratio: 1 });
  }
  await page.getByTestId('forgotten_password').click();
  await page.getByPlaceholder('Username').last().fill('nobody');
  await page.getByText('Send me a code').click();
  await expect(page.getByRole('alert').last()).toBeInViewport({ ratio: 1 });
});

test('on the web, a package for phones is refused and the keyboard is enough', async ({
  start,
}) => {
  const page = await start('web', {}, '/Login');
  await page.getByTestId('username_input').fill('freemium');
  // Enter has to move the focus on to the password, because `keyboard.type` writes into whatever
  // has the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.type('freemium-pass');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toBeVisible();
  const password = page.getByTestId('password_input');
  // Measured while the message is shown. The same box after it has gone proves that the field does
  // not jump under the viewer's hands.
  const place = await password.boundingBox();
  await password.fill('viewer-pass');
  // The message was about the other one.
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await password.boundingBox()).toEqual(place);
  await page.getByTestId('username_input').fill('viewer');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expectSignedIn(page, 'web');
});

test('two tabs of a browser have the same viewer', async ({ start, context, demo }) => {
  const page = await start('web', { login: 'viewer' });
  await expectSignedIn(page, 'web');
  const port = Number(new URL(demo.url).port);
  // The second tab is opened without `start`, so it has to learn the demo's port itself. The
  // script runs before those of the page at each load, and gets the port as an argument because it
  // cannot see variables of the test.
  await context.addInitScript((value) => Object.assign(globalThis, { __demoPort: value }), port);
  const other = await context.newPage();
  await other.goto('/');
  await expectSignedIn(other, 'web');

  const signOut = async (tab: Page) => {
    await tab.getByTestId('menu_logout_button').click();
    await tab.getByTestId('logout_button').click();
  };
  await signOut(other);
  await expectSignedIn(other, 'web', false);
  // Nothing is done in the first tab; it has to notice the sign-out by itself.
  await expectSignedIn(page, 'web', false);

  await test.step('but what is half filled in stays', async () => {
    await page.getByTestId('menu_login_button').click();
    await page.getByTestId('forgotten_password').click();
    await page.getByTestId('username_input').last().fill('somebody');
  });
  await other.getByTestId('menu_login_button').click();
  await signIn(other, 'family');
  await expectSignedIn(other, 'web');
  // The login in the other tab must not replace a form in use. After the reload below, this tab
  // takes that login over.
  await expect(page.getByTestId('username_input').last()).toHaveValue('somebody');
  // Neither tab ends the login of the other.
  await page.reload();
  await expectSignedIn(page, 'web');
  await signOut(page);
  await expectSignedIn(other, 'web', false);
  await other.getByTestId('menu_login_button').click();
  await signIn(other, 'viewer');
  await expectSignedIn(page, 'web');

  await test.step('also one that is still starting', async () => {
    await signOut(other);
    await expectSignedIn(page, 'web', false);
    await other.getByTestId('menu_login_button').click();
    // Holds one answer back for five seconds, which leaves time to sign in elsewhere while this
    // tab starts.
    const rule = { path: '/home/categories', delayMs: 5000, times: 1 };
    await demo.control('POST', 'rules', rule);
    // Listens before the reload, since a request sent earlier than the listener would be missed.
    // Awaiting it below makes sure that the start is under way.
    const asked = page.waitForRequest(/home.categories/);
    await page.reload();
    await asked;
    await signIn(other, 'family');
    // It is in Czech only as this viewer's own session.
    await expect(page.getByText('Odhlásit')).toBeVisible();
  });
});
