import { matchesGlob } from 'node:path';
import type { Locator, Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { expect, test } from './support/test.ts';

/** The title of a page or of one of its parts; pages below and beside it are hidden. */
const pageTitle = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true }).last();

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

async function openSection(page: Page, path: string) {
  await visible(page, 'main_menu').click();
  await page.getByTestId(`menu_item_${path}`).click();
}

const addRule = (demo: DemoProcess, rule: object) => demo.control('POST', 'rules', rule);

test('the drawer shows what the viewer may open and leads there', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' });
  await expect(pageTitle(page, 'HOME')).toBeVisible();
  // Closed, it is out of the keyboard's way.
  await expect(visible(page, 'main_menu')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(visible(page, 'main_menu')).toBeFocused();
  await visible(page, 'main_menu').click();
  await expect(page.getByTestId('menu_item_home')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('viewer@tavelo.example')).toBeVisible();
  const leftOf = async (part: Locator) => (await part.boundingBox())?.x ?? Number.NaN;
  const icon = page.getByTestId('menu_item_home').locator('img');
  // Measured together: the drawer may still be moving.
  await expect
    .poll(async () => Math.round((await leftOf(page.getByText('Sign out'))) - (await leftOf(icon))))
    .toBe(0);
  await page.getByTestId('menu_item_videostore').click();
  await expect(pageTitle(page, 'CINEMA')).toBeVisible();
  await expect(page.getByTestId('menu_item_videostore')).toHaveAttribute('aria-selected', 'true');

  await page.keyboard.press('Escape');
  await expect(pageTitle(page, 'HOME')).toBeVisible();
  await expect(page.getByTestId('menu_item_home')).toHaveAttribute('aria-selected', 'true');
});

test('who is signed out starts with television and can sign in', async ({ start }) => {
  // The address is left over from somebody who was signed in.
  const page = await start('tablet', {}, '/home');
  await expect(pageTitle(page, 'LIVE TV')).toBeVisible();
  await visible(page, 'main_menu').click();
  await expect(page.getByTestId('menu_item_watch-tv')).toBeVisible();
  await expect(page.getByTestId('menu_item_home')).toHaveCount(0);
  await page.getByTestId('menu_login_button').click();
  await expect(page).toHaveURL(/\/Login\?device=tablet$/);
  await page.reload();
  await expect(visible(page, 'login_button')).toBeVisible();
  await page.goBack();
  await expect(pageTitle(page, 'LIVE TV')).toBeVisible();
});

test('pages open inside their section and the back key leaves them one by one', async ({
  start,
}) => {
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  const day = visible(page, 'date_picker');
  await day.click();
  await expect(day).toHaveAttribute('aria-expanded', 'true');
  await page.keyboard.press('Escape');
  await expect(day).toHaveAttribute('aria-expanded', 'false');
  await page.keyboard.press('Escape');
  await expect(pageTitle(page, 'HOME')).toBeVisible();

  await openSection(page, 'my-content');
  await expect(page).toHaveURL(/\/my-content\?/);
  await visible(page, 'search_button').click();
  await expect(page).toHaveURL(/\/my-content\/Search\?/);
  await visible(page, 'back_button').click();
  await expect(pageTitle(page, 'RECORDINGS')).toBeVisible();

  // An open drawer is what the back key closes first.
  await visible(page, 'main_menu').click();
  await expect(page.getByTestId('menu_logout_button')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('menu_logout_button')).not.toBeInViewport();
  await expect(page).toHaveURL(/\/my-content\?/);
});

test('the entry of the open section leads to the top of its first page, which stays as it is', async ({
  start,
  demo,
}) => {
  const page = await start('web', { login: 'viewer' }, '/videostore');
  const slides = visible(page, 'top_promo');
  const film = page
    .getByTestId(/^packshot_/)
    .filter({ visible: true })
    .last();
  const entry = page.getByTestId('menu_item_videostore');
  await expect(slides).toBeInViewport();
  // The lower rails may come late.
  const scrollDown = () =>
    expect(async () => {
      await film.scrollIntoViewIfNeeded();
      await expect(slides).not.toBeInViewport({ timeout: 1 });
    }).toPass();
  await scrollDown();
  await film.click();
  await expect(page).toHaveURL(/\/Details$/);
  await demo.control('DELETE', 'requests');
  await entry.click();
  await expect(slides).toBeInViewport();
  await scrollDown();
  await entry.click();
  await expect(slides).toBeInViewport();
  const requests = (await demo.control('GET', 'requests')) as { path: string }[];
  expect(requests.filter(({ path }) => path.startsWith('/pages/'))).toEqual([]);

  await page.getByTestId('DOCUMENTARIES').click();
  await expect(pageTitle(page, 'NATURE')).toBeVisible();
  await entry.click();
  await expect(tab(page, 'FILMS AND SERIES')).toHaveAttribute('aria-selected', 'true');
});

test('the address shows the page and the browser goes back through them', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/settings/AppInfo?from=letter');
  await expect(pageTitle(page, 'About the app')).toBeVisible();
  await page.getByTestId('menu_item_videostore').click();
  await expect(page).toHaveURL(/\/videostore\/FILMS%20AND%20SERIES\?from=letter$/);
  await page.getByTestId('DOCUMENTARIES').click();
  await expect(pageTitle(page, 'NATURE')).toBeVisible();
  await visible(page, 'search_button').click();
  await expect(page).toHaveURL(/\/videostore\/Search\?from=letter$/);

  await page.goBack();
  await expect(pageTitle(page, 'NATURE')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(/\/settings\/AppInfo\?from=letter$/);
  await expect(pageTitle(page, 'About the app')).toBeVisible();
  await page.goForward();
  await expect(page).toHaveURL(/\/videostore\//);

  // What lies before a reload is known by its address only.
  await page.reload();
  await expect(pageTitle(page, 'DRAMA')).toBeVisible();
  await page.goBack();
  await expect(pageTitle(page, 'About the app')).toBeVisible();

  // A section's tab leads to its first page.
  await page.getByTestId('menu_item_settings').click();
  await expect(page.getByTestId('SETTINGS.LANGUAGE')).toBeVisible();

  // A section that was open before doesn't take the place of the page that the viewer leaves.
  await page.getByTestId('menu_item_videostore').click();
  await visible(page, 'search_button').click();
  await expect(page).toHaveURL(/\/videostore\/Search\?/);
  await page.getByTestId('menu_item_settings').click();
  await expect(page).toHaveURL(/\/settings/);
  await page.goBack();
  await expect(page).toHaveURL(/\/videostore\/Search\?/);
});

test('what lies above a page goes with it, also forwards', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/watch-tv/TvGuide');
  await expect(visible(page, 'filter_button')).toBeVisible();
  await page.getByTestId('menu_item_home').click();
  await expect(page).toHaveURL(/\/home$/);
  await page.goBack();
  await visible(page, 'filter_button').click();
  const filter = page.getByRole('dialog');
  await expect(filter).toBeVisible();
  await page.goForward();
  await expect(page).toHaveURL(/\/home$/);
  await expect(filter).toHaveCount(0);
});

test('back never leads to the viewer before, nor to pages that need one', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/settings/AccountInfo');
  await expect(page.getByTestId('menu_item_settings')).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL(/AccountInfo$/);
  await page.getByTestId('menu_item_videostore').click();
  await expect(tab(page, 'FILMS AND SERIES')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('menu_logout_button').getByRole('link').press('Enter');
  await page.getByTestId('logout_button').click();
  await expect(page).toHaveURL(/\/watch-tv$/);

  // The section opens without a login, at its first page for all; the account's page does not.
  await page.goBack();
  await expect(page).toHaveURL(/\/watch-tv$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/settings\/LanguageSettings$/);
  await expect(page.getByTestId('menu_login_button')).toBeVisible();
});

test('a narrow window shows the open section, and a mouse drags the others there', async ({
  start,
}) => {
  const page = await start('web', { login: 'viewer' }, '/settings');
  await page.setViewportSize({ width: 700, height: 700 });
  await page.reload();
  await expect(page.getByTestId('menu_item_settings')).toBeInViewport({ ratio: 0.9 });
  const home = page.getByTestId('menu_item_home');
  await expect(home).not.toBeInViewport();
  await page.getByTestId('menu_item_videostore').hover();
  await page.mouse.down();
  await page.mouse.move(690, 30, { steps: 5 });
  await page.mouse.up();
  await expect(home).toBeInViewport({ ratio: 0.9 });
  await expect(page).toHaveURL(/\/settings$/);
});

test('going back while the app starts leads to the page in the address', async ({
  start,
  demo,
}) => {
  const page = await start('web', { login: 'viewer' }, '/settings/AppInfo');
  const settings = page.getByTestId('menu_item_settings');
  await expect(settings).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('menu_item_videostore').click();
  await expect(tab(page, 'FILMS AND SERIES')).toHaveAttribute('aria-selected', 'true');
  await addRule(demo, { path: '/v2/home/config', times: 1, delayMs: 3000 });
  await page.reload();
  await page.goBack();
  await expect(settings).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL(/\/settings\/AppInfo$/);
  await page.goForward();
  await expect(tab(page, 'FILMS AND SERIES')).toHaveAttribute('aria-selected', 'true');
});

test('a tab outlasts a reload, and its section leads back to the first one', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' }, '/videostore/DOCUMENTARIES');
  await expect(tab(page, 'DOCUMENTARIES')).toHaveAttribute('aria-selected', 'true');
  await page.reload();
  await expect(tab(page, 'DOCUMENTARIES')).toHaveAttribute('aria-selected', 'true');
  await openSection(page, 'videostore');
  await expect(tab(page, 'FILMS AND SERIES')).toHaveAttribute('aria-selected', 'true');
});

test('a notice holds the app until it is marked as read', async ({ start, demo }) => {
  await addRule(demo, { path: '/simple-notifications/*', times: 1, status: 500 });
  await addRule(demo, { path: '/simple-notifications/*', times: 1, delayMs: 2000 });
  const page = await start('phone', { login: 'newcomer' });
  const button = page.getByTestId('notice_button');
  await expect(button).toBeVisible();
  await page.keyboard.press('Escape');
  await button.click();
  await expect(button).toBeEnabled();
  await expect(button).toBeVisible();
  await button.click();
  await expect(button).toBeHidden();
  await expect(pageTitle(page, 'HOME')).toBeVisible();
});

test('a lost session leads to the sign-in once', async ({ start, demo, page }) => {
  // Failures are told once in a while only; the clock saves the waiting.
  await page.clock.install();
  await start('phone', { login: 'newcomer' });
  const button = page.getByTestId('notice_button');
  await expect(button).toBeVisible();
  // The device may not come back either, and each refusal is reported again.
  const refused = ['/simple-notifications/*', '/v2/auth/tokens', '/v2/auth/init'];
  for (const path of refused) {
    await addRule(demo, { path, status: 403, errorCode: 'Forbidden' });
  }
  await demo.control('DELETE', 'requests');
  await button.click();
  // Long enough for a recovery that starts the next one to give itself away.
  await page.waitForTimeout(500);
  await page.clock.fastForward(3000);
  await page.waitForTimeout(500);
  const requests = (await demo.control('GET', 'requests')) as { path: string }[];
  const repeated = requests.filter(({ path }) => refused.some((rule) => matchesGlob(path, rule)));
  expect(repeated.length).toBeLessThan(10);

  await demo.control('DELETE', 'rules');
  await addRule(demo, {
    path: '/simple-notifications/*',
    times: 1,
    status: 403,
    errorCode: 'Forbidden',
  });
  await page.clock.fastForward(5000);
  await button.click();
  await expect(page).toHaveURL(/\/Login\?/);
  await expect(button).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(pageTitle(page, 'LIVE TV')).toBeVisible();
});

test('an empty menu gives a page with a way out', async ({ start, demo }) => {
  const menus = ['MENU_MOBILES', 'MENU_WEB'].map((label) => ({ label, items: [] }));
  await addRule(demo, { path: '/cms/menus*', body: menus });
  const page = await start('phone', {});
  const retry = page.getByTestId('retry_button');
  await expect(retry).toBeVisible();
  await demo.control('DELETE', 'rules');
  await retry.click();
  await expect(pageTitle(page, 'LIVE TV')).toBeVisible();
});

test('a notice without a picture and a single background do not keep anybody out', async ({
  start,
  demo,
}) => {
  const notices = { success: true, items: [{ id: 5 }] };
  await addRule(demo, { path: '/v2/simple-notifications', body: notices });
  const path = '/cms/configurations/application';
  const document = (await (await fetch(demo.url + path)).json()) as { theming: object };
  const url = `${demo.url}/images/background/only.png`;
  const background = [{ url, size: { width: 1, height: 1 } }];
  await addRule(demo, {
    path,
    body: { ...document, theming: { ...document.theming, background } },
  });
  const page = await start('phone', { login: 'viewer' });
  await openSection(page, 'videostore');
  await expect(pageTitle(page, 'CINEMA')).toBeVisible();
});

test('a locked programme opens after the PIN only, and a check can be given up', async ({
  start,
  demo,
}) => {
  const page = await start('phone', { login: 'viewer' }, '/?dialogs');
  await page.getByRole('button', { name: 'Locked programme' }).click();
  const dialog = page.getByRole('dialog');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  const typePin = async (pin: string) => {
    await expect(page.getByTestId('pin_input_0')).toBeFocused();
    await page.keyboard.type(pin, { delay: 50 });
  };
  const path = '/auth/parental-pin/validation';
  await addRule(demo, { path, times: 1, delayMs: 60_000 });
  await typePin('1234');
  await page.getByTestId('close_button').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId('lock')).toHaveText('locked');

  await page.getByRole('button', { name: 'Locked programme' }).click();
  await typePin('9999');
  await expect(page.getByText('That PIN is not right.')).toBeVisible();
  await typePin('1234');
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId('lock')).toHaveText('unlocked');
  await expect(page.getByTestId('events')).toHaveText('opens Late film');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('events')).toHaveText('opens Late film, back');
});

test('a page that is not loaded yet says why it can not be, and tries again', async ({
  start,
  page,
  context,
}) => {
  let isLost = true;
  await page.route(/latePages-/, (route) => (isLost ? route.abort() : route.continue()));
  await start('web', { login: 'viewer' }, '/watch-tv');
  await visible(page, 'EPG_button').click();
  await expect(page.getByTestId('retry_button')).toBeVisible();
  await context.setOffline(true);
  await page.getByTestId('retry_button').click();
  await expect(page.getByText(/offline/i)).toBeVisible();
  await context.setOffline(false);
  isLost = false;
  await page.getByTestId('retry_button').click();
  await expect(page.getByRole('grid')).toBeVisible();
});

test('a section with a single tab opens its page, with the filter', async ({ page, start }) => {
  await page.route(/\/menus/, async (route) => {
    const response = await route.fetch();
    const keepFirstTab = (_: string, value: unknown) =>
      Array.isArray(value) && value[0]?.slug === 'movies-and-series' ? [value[0]] : value;
    await route.fulfill({ response, json: JSON.parse(await response.text(), keepFirstTab) });
  });
  await start('web', { login: 'viewer' });
  await page.getByTestId('menu_item_videostore').click();
  await expect(page.getByRole('heading', { name: 'DRAMA' })).toBeVisible();
  await page.getByTestId('filter_button').click();
  await page.getByTestId('package-filter-option-0').click();
  await expect(page.getByTestId('package-filter-option-0')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Films and series' })).toHaveCount(0);
});
