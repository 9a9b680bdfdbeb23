import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { expect, type FaceName, test } from './support/test.ts';

const addRule = (demo: DemoProcess, rule: object) => demo.control('POST', 'rules', rule);

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/** Phones have a list, the others a menu; the row that takes the press lies in it or is it. */
const option = (page: Page, key: string) => {
  const row = page.getByTestId(key);
  return row
    .getByRole('button')
    .or(row.and(page.getByRole('button')))
    .first();
};

async function openSection(page: Page, face: FaceName, name: string) {
  if (face !== 'web') await visible(page, 'main_menu').click();
  await page.getByText(name, { exact: true }).filter({ visible: true }).first().click();
}

/** The boxes take the digits one by one, as soon as the first has the focus. */
async function enterPin(page: Page, header: string, pin: string) {
  await expect(page.getByRole('heading', { name: header })).toBeVisible();
  await expect(page.getByTestId('pin_input_0').last()).toBeFocused();
  for (const digit of pin) await page.keyboard.press(digit);
}

async function orderNewPin(page: Page) {
  await page.getByTestId('forgotten_pin').click();
  await page.getByTestId('send_code').click();
  await page.getByText('OK', { exact: true }).click();
  await page.getByTestId('code_input').fill('123456');
  await page.keyboard.press('Enter');
}

const GATE = 'Enter the parental PIN';

for (const face of ['tablet', 'web'] as const) {
  test(`limits hold on every page at once, on the ${face}`, async ({ start, demo }) => {
    const page = await start(face, { login: 'viewer' }, '/watch-tv');
    const adultChannel = page.getByRole('button', { name: 'Late', exact: true });
    const film = page.getByRole('button', { name: /^Harbour\b/ }).first();
    const locked = film.getByText('Locked content');
    await expect(visible(page, 'channel_position_0')).toBeVisible();
    await openSection(page, face, 'Home');
    await expect(film).toBeVisible();
    await expect(locked).toHaveCount(0);

    await openSection(page, face, 'Settings');
    await option(page, 'SETTINGS.PARENTAL_CONTROL').click();
    await enterPin(page, GATE, '4321');
    await expect(page.getByText('That PIN is not right.')).toBeVisible();
    await enterPin(page, GATE, '1234');
    // The second press doesn't wait for the first one's answer.
    await addRule(demo, { path: '/v2/auth/parental-locking', times: 1, delayMs: 1500 });
    await page.getByRole('switch', { name: 'Hide adult channels' }).click();
    await page.getByText('From 7 years').click();
    await expect(page.getByRole('radio', { name: 'From 7 years' })).toBeChecked();
    await expect(page.getByRole('switch', { name: 'Hide adult channels' })).toBeChecked();

    await openSection(page, face, 'Home');
    await expect(locked).toBeVisible();
    await openSection(page, face, 'Live TV');
    await expect(visible(page, 'channel_position_0')).toBeVisible();
    await expect(adultChannel).toHaveCount(0);
    // Whoever comes back has to enter the PIN again.
    await openSection(page, face, 'Settings');
    if (face === 'web') await option(page, 'SETTINGS.PARENTAL_CONTROL').click();
    await expect(page.getByRole('heading', { name: GATE })).toBeVisible();
  });
}

test('a wrong PIN is told above its boxes where a phone has no room below', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' }, '/settings');
  await option(page, 'SETTINGS.PARENTAL_CONTROL').click();
  const message = page.getByRole('alert');
  const box = page.getByTestId('pin_input_0');
  const getGap = async () => {
    const [told, typed] = await Promise.all([message.boundingBox(), box.boundingBox()]);
    return told && typed ? typed.y - told.y - told.height : Number.NaN;
  };
  for (const [width, height] of [
    [320, 568],
    [640, 360],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect(box).toBeFocused();
    await page.keyboard.type('4321', { delay: 50 });
    await expect(message).toBeInViewport({ ratio: 1 });
    await expect(box).toBeFocused();
    await expect(box).toBeInViewport({ ratio: 0.9 });
    await expect.poll(getGap).toBeGreaterThanOrEqual(0);
  }
});

test('a forgotten PIN is replaced, even a blocked one, and lets in once', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' }, '/settings');
  await option(page, 'SETTINGS.PARENTAL_CONTROL').click();
  await enterPin(page, GATE, '1234');
  await page.getByText('Change PIN').click();
  for (const guess of ['1111', '2222', '3333']) {
    await enterPin(page, 'Enter your current PIN', guess);
  }
  await expect(page.getByRole('heading', { name: 'The PIN is blocked' })).toBeVisible();
  await orderNewPin(page);
  await enterPin(page, 'Choose a new PIN', '5555');
  await enterPin(page, 'Enter the new PIN again', '5556');
  await expect(page.getByText('The two PINs do not match. Try again.')).toBeVisible();
  await enterPin(page, 'Choose a new PIN', '5555');
  await enterPin(page, 'Enter the new PIN again', '5555');
  await page.getByText('Go to parental control').click();
  await expect(page.getByTestId('enable_parental_checkbox')).toBeVisible();
  expect(page.url()).not.toContain('5555');

  await visible(page, 'back_button').click();
  await option(page, 'SETTINGS.PARENTAL_CONTROL').click();
  await enterPin(page, GATE, '5555');
  await page.getByText('Change PIN').click();
  await enterPin(page, 'Enter your current PIN', '5555');
  await enterPin(page, 'Choose a new PIN', '6666');
  await enterPin(page, 'Enter the new PIN again', '6666');
  await page.getByText('Continue', { exact: true }).click();
  await expect(page.getByTestId('enable_parental_checkbox')).toBeVisible();
});

test('a PIN forgotten before a locked film leads to the film, and back to its page', async ({
  start,
}) => {
  const page = await start('web', { login: 'sheltered' });
  await page.getByTestId('menu_item_videostore').click();
  const address = page.url();
  await page
    .getByRole('button', { name: /Locked content/ })
    .first()
    .click();
  await orderNewPin(page);
  await enterPin(page, 'Choose a new PIN', '5555');
  await enterPin(page, 'Enter the new PIN again', '5555');
  await page.getByText('Continue', { exact: true }).click();
  await expect(page).toHaveURL(/Details/);
  await page.goBack();
  await expect(page).toHaveURL(address);
});

test('another language is in force everywhere, one that was not saved nowhere', async ({
  start,
  demo,
}) => {
  const page = await start('tablet', { login: 'viewer' }, '/settings/LanguageSettings');
  const slovak = page.getByRole('radio', { name: 'Slovenčina' });
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
  await addRule(demo, {
    path: '/home/language-settings',
    times: 1,
    status: 400,
    errorCode: 'BUSY',
  });
  await slovak.click();
  await page.getByTestId('close_button').click();
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();

  await slovak.click();
  await openSection(page, 'tablet', 'Nastavenia');
  await option(page, 'SETTINGS.LANGUAGE').click();
  await expect(slovak).toBeChecked();
  await page.reload();
  await expect(slovak).toBeChecked();
  await expect(page.getByRole('heading', { name: 'JAZYK', exact: true })).toBeVisible();
});

test('a refused device makes room for itself and plays', async ({ start, demo }) => {
  test.slow();
  const page = await start('phone', { login: 'crowded' }, '/watch-tv');
  await visible(page, 'channel_position_0').getByRole('button').first().click();
  await page.getByTestId('manage_devices_button').click();
  const rows = page.getByRole('button', { name: /^Remove / });
  await expect(rows.first()).toBeVisible();
  const count = await rows.count();
  await expect(page.getByTestId('start_live_tv')).toHaveCount(0);

  const remove = async () => {
    await rows.first().click();
    await page.getByTestId('confirm_button').click();
  };
  await addRule(demo, { path: '/home/deleteDevice', times: 1, status: 400, errorCode: 'BUSY' });
  await remove();
  await page.getByTestId('close_button').click();
  await expect(rows).toHaveCount(count);

  await addRule(demo, { path: '/home/deleteDevice', times: 1, delayMs: 1500 });
  await remove();
  // The others stay in reach meanwhile.
  await expect(page.getByTestId('deleting_device_0')).toBeVisible();
  await expect(rows).toHaveCount(count - 1);
  await page.getByTestId('start_live_tv').click();
  await expect(page.locator('video')).toHaveCount(1);
});

test('an address opens an option beside the menu, and so does a reload', async ({
  start,
  demo,
  context,
}) => {
  const page = await start('web', { login: 'viewer' }, '/settings/AccountInfo');
  await expect(page.getByText('viewer@tavelo.example')).toHaveCount(2);
  const opening = context.waitForEvent('page');
  await page.getByTestId('manage_account').click();
  await (await opening).close();

  await addRule(demo, { path: '/v2/home/my-devices', times: 1, status: 400, errorCode: 'BUSY' });
  await option(page, 'SETTINGS.DEVICES').click();
  await page.getByTestId('retry_button').click();
  await expect(page.getByText('Phone in the kitchen')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Phone in the kitchen')).toBeVisible();

  await option(page, 'SETTINGS.CHANGE_PASSWORD').click();
  await expect(page).toHaveURL(/\/settings\/changePassword$/);
  await page.reload();
  await expect(page.getByPlaceholder('Current password')).toBeVisible();

  // By keyboard, to the last option.
  await option(page, 'SETTINGS.DEVICES').focus();
  for (let row = 0; row < 5; row += 1) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/settings\/Cl.arCache$/);
  await page.getByTestId('clear_cache').click();
  await page.getByTestId('confirm_button').click();
  await expect(page.getByTestId('clear_cache')).toBeDisabled();
});

test('the network settings and the data saver outlast the app', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' }, '/settings');
  const mobileData = page.getByRole('radio', { name: 'Over Wi-Fi and mobile data' });
  const saver = page.getByRole('switch', { name: 'Data saver' });
  await option(page, 'SETTINGS.NETWORK').click();
  await expect(mobileData).not.toBeChecked();
  await mobileData.click();
  await visible(page, 'back_button').click();
  await option(page, 'SETTINGS.DATA_SAVER.MENU_ITEM').click();
  await expect(saver).not.toBeChecked();
  await saver.click();
  await expect(saver).toBeChecked();

  await page.goto('/settings?device=phone');
  await option(page, 'SETTINGS.DATA_SAVER.MENU_ITEM').click();
  await expect(saver).toBeChecked();
  await visible(page, 'back_button').click();
  await option(page, 'SETTINGS.NETWORK').click();
  await expect(mobileData).toBeChecked();
});
