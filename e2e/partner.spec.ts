import type { Locator, Page } from '@playwright/test';
import { setClocks } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

const inView = (locator: Locator) => locator.filter({ visible: true });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const playButton = (page: Page) => inView(page.getByTestId('play_button'));
const badge = (page: Page) => inView(page.getByTestId('partner_badge'));

async function openFilm(page: Page, title: string) {
  await inView(page.getByText(title)).first().click();
  await expect(badge(page)).toBeVisible();
}

/** What the app opens outside of itself. */
async function readOpened(page: Page, act: () => Promise<void>): Promise<string | null> {
  const [tab] = await Promise.all([page.context().waitForEvent('page'), act()]);
  const address = await tab.locator('code').textContent();
  await tab.close();
  return address;
}

/** Browsers open tabs for some seconds after a press. Under the eyes of a test it never ends for them. */
const setPressed = (page: Page, isActive: boolean) =>
  page.evaluate(
    (value) => {
      Object.defineProperty(navigator, 'userActivation', { configurable: true, value });
    },
    { isActive },
  );

test('a VOYO film: consents, the missing app, the web, and then the app', async ({ start }) => {
  const page = await start('phone', { login: 'taster' }, '/special_voyo_1');
  await openFilm(page, 'The Lake House Rules');
  await playButton(page).click();
  await press(page, 'Continue');
  // The way out lies below the system's bar.
  await page.getByRole('dialog').getByTestId('back_button').click();
  await playButton(page).click();
  await press(page, 'Continue');
  const agree = page.getByRole('button', { name: 'Agree and continue' });
  await expect(agree).toBeDisabled();
  await page.getByRole('checkbox', { name: /terms of VOYO/ }).click();
  await page.getByRole('checkbox', { name: /customer number/ }).click();
  await agree.click();
  await expect(page.getByText('You need the VOYO app')).toBeVisible();
  expect(await readOpened(page, () => press(page, 'Watch on the web'))).toBe(
    'https://voyo.example/play/2001',
  );
  await page.getByTestId('close_button').click();
  await expect(badge(page)).toContainText('0/5');

  await page.evaluate(() => window.__platform?.links.setInstalled(['sk.voyo'], true));
  expect(await readOpened(page, () => playButton(page).dblclick())).toBe(
    'sk.voyo://voyo.example/play/2001',
  );
  expect(page.context().pages()).toHaveLength(1);
});

test('a film asks for the PIN again once the lock has closed, and then goes on', async ({
  page,
  start,
  demo,
}) => {
  const parentalLocking = { enabled: true, rating: '7', lockAdultContent: true };
  const answer = { success: true, parentalLocking };
  await setClocks(page, demo);
  await start('phone', { login: 'taster' }, '/special_voyo_1');
  await demo.control('POST', 'rules', { path: '/v2/auth/parental-locking', body: answer });
  await page.reload();
  const enterPin = async () => {
    await expect(page.getByTestId('pin_input_0')).toBeFocused();
    await page.keyboard.type('1234', { delay: 50 });
  };
  await inView(page.getByText('The Lake House Rules')).first().click();
  await enterPin();
  await expect(badge(page)).toBeVisible();
  await page.clock.fastForward('31:00');
  await playButton(page).click();
  await enterPin();
  await press(page, 'Continue');
  await expect(page.getByRole('checkbox', { name: /terms of VOYO/ })).toBeVisible();
});

test('Canal+ consents: the way back leads to the question, and nothing is given by it', async ({
  start,
  demo,
}) => {
  const page = await start('tablet', { login: 'partner' }, '/special_canalplus_1');
  await page.evaluate(() => window.__platform?.links.setInstalled(['canalplus'], true));
  await page.evaluate(() => window.__platform?.appState.set('background'));
  await page.evaluate(() => window.__platform?.appState.set('active'));
  await openFilm(page, 'The Iron Orchard');
  await playButton(page).click();
  await press(page, 'Choose for myself');
  await expect(page.getByText('Consents for Canal+')).toBeVisible();
  await inView(page.getByTestId('back_button')).click();

  await demo.control('POST', 'rules', {
    path: '/auth/consents',
    errorCode: 'CLOSED',
    times: 1,
  });
  await press(page, 'I agree to all');
  await expect(page.getByRole('alert')).toBeVisible();
  expect(await readOpened(page, () => press(page, 'I agree to all'))).toBe(
    'https://canalplus.example/play/3001',
  );
  await expect(page.getByText('One more step to Canal+')).toHaveCount(0);
});

test('without the Canal+ app its section tells how to get it, after a failure with another try', async ({
  start,
  demo,
}) => {
  const page = await start('phone', { login: 'partner' });
  await demo.control('POST', 'rules', {
    path: '/wizards/*',
    errorCode: 'RESTING',
    localizedMessage: 'The wizard rests.',
  });
  await page.goto('/special_canalplus_1?device=phone');
  await expect(page.getByText('The wizard rests.')).toBeVisible();
  await demo.control('DELETE', 'rules');
  await inView(page.getByTestId('retry_button')).click();
  await press(page, 'Next');
});

test('on the web: a slow answer asks for another press, a refusal says why', async ({
  start,
  demo,
}) => {
  const page = await start('web', { login: 'tasting' }, '/special_voyo_1');
  await openFilm(page, 'The Lake House Rules');
  await expect(badge(page)).toContainText('2/5');
  const path = '/vod/voyo/movies/2001/deeplink/small-screen';
  await demo.control('POST', 'rules', { path, errorCode: 'CLOSED', errorMessage: 'VOYO rests.' });
  await playButton(page).click();
  await expect(page.getByText('VOYO rests.')).toBeVisible();
  await press(page, 'OK');
  await demo.control('DELETE', 'rules');

  await setPressed(page, false);
  await playButton(page).click();
  const watch = page.getByRole('button', { name: 'Watch on the web' });
  await expect(watch).toBeVisible();
  await setPressed(page, true);
  expect(await readOpened(page, () => watch.click())).toBe('https://voyo.example/play/2001');
  await expect(watch).toHaveCount(0);

  await badge(page).click();
  await expect(page.getByText(/You have used 2\/5 plays/)).toBeVisible();
});

test('in a browser Canal+ needs no app', async ({ start }) => {
  const page = await start('web', { login: 'partner' }, '/special_canalplus_1');
  await openFilm(page, 'The Iron Orchard');
  // The viewer has the package already.
  await expect(page.getByTestId('upgrade_button')).toHaveCount(0);
  await playButton(page).click();
  await expect(page.getByText('One more step to Canal+')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('One more step to Canal+')).toHaveCount(0);

  await openFilm(page, 'The Iron Orchard');
  await badge(page).click();
  await expect(inView(page.getByText('About Canal+'))).toBeVisible();
  await page.reload();
  await press(page, 'I understand');
  await openFilm(page, 'The Iron Orchard');
  await playButton(page).click();
  expect(await readOpened(page, () => press(page, 'I agree to all'))).toBe(
    'https://canalplus.example/play/3001',
  );
});

test('a guest signs in for a film and is back at it', async ({ start }) => {
  const page = await start('web', {}, '/watch-tv/Search?typed=lake+house');
  await openFilm(page, 'The Lake House Rules');
  await badge(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click();
  await page.getByTestId('username_input').fill('tasting');
  await page.getByTestId('password_input').fill('tasting-pass');
  await inView(page.getByTestId('login_button')).click();
  await expect(badge(page)).toContainText('2/5');
});
