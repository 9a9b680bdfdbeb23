/*
 * Drives the home page and the video store in a browser and checks rails, the promo slider, failed
 * answers and the change of programmes. The start fixture opens the app for a kind of device with
 * a login, while demo.control changes what the demo back end answers. Such rules are posted before
 * start, so that the first load already meets them. Most expectations compare with a place, a
 * label or a count measured earlier in the same test, not with a fixed value.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

/**
 * The heading has to begin with the name, in either case, and may go on after it, so 'Today at' is
 * enough. The name enters the pattern unescaped, which asks for names without special characters.
 * Matches that are in the document but not shown are dropped.
 */
const findRail = (page: Page, name: string) =>
  page
    .getByTestId(/^carousel_page-item/)
    .filter({ has: page.getByRole('heading', { name: new RegExp(`^${name}`, 'i') }) })
    .filter({ visible: true });

/**
 * Rounding keeps fractions of a pixel from failing an exact comparison. A tile that has no box
 * counts as -1.
 */
const getLeft = async (locator: Locator) => Math.round((await locator.boundingBox())?.x ?? -1);

test('a rail turns by whole tiles, and stands as before after the details', async ({ start }) => {
  const page = await start('web', { login: 'viewer' });
  const rail = findRail(page, 'New films');
  await rail.scrollIntoViewIfNeeded();
  const tile = (index: number) => rail.getByTestId(`packshot_${index}`);
  // The left edge of the first tile is the mark for the whole test: whichever tile stands here
  // later is the first of its window.
  const start0 = await getLeft(tile(0));
  await expect(rail.getByTestId('rail_previous')).toHaveCount(0);
  // A burst of presses is one.
  await rail.getByTestId('rail_next').dblclick();
  // Six posters fit into the window.
  await expect.poll(() => getLeft(tile(6))).toBe(start0);

  // The keyboard turns the rail as well.
  await tile(11).focus();
  // Tiles 6 to 11 fill the second window, so Tab from tile 11 goes to one outside it, and the rail
  // has to turn to put tile 12 at the edge.
  await page.keyboard.press('Tab');
  await expect.poll(() => getLeft(tile(12))).toBe(start0);
  const { y } = (await rail.boundingBox()) ?? {};
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/home\/Details$/);
  await page.goBack();
  // This waits until the page is back. The two checks after it measure once, so the rail and the
  // scroll position must be restored by the time the focus is.
  await expect(tile(12)).toBeFocused();
  expect(await getLeft(tile(12))).toBe(start0);
  expect((await rail.boundingBox())?.y).toBe(y);
});

test('a slow or a failed rail holds up nobody', async ({ start, demo }) => {
  // The delay is ten minutes, so the rails expected below have to appear without this answer.
  await demo.control('POST', 'rules', {
    path: '/v2/television/channels',
    query: 'queryScope=NEXT',
    delayMs: 600_000,
  });
  await demo.control('POST', 'rules', { path: '/v2/television/continue-watching', status: 500 });
  const page = await start('web', { login: 'viewer' });
  await expect(findRail(page, 'On now').getByTestId('packshot_0')).toBeVisible();
  await expect(findRail(page, 'Today at').getByTestId('packshot_0')).toBeVisible();
  // Asked last on purpose: before the other rails are drawn, a count of zero would hold at once
  // and prove nothing.
  await expect(findRail(page, 'Continue watching')).toHaveCount(0);
});

test('a page without an answer says so and tries again', async ({ start, demo }) => {
  for (const path of ['/vod/*', '/v2/television/*']) {
    await demo.control('POST', 'rules', {
      path,
      errorCode: 'RESTING',
      localizedMessage: 'The shelves are being filled.',
    });
  }
  const page = await start('phone', { login: 'viewer' });
  await expect(page.getByText('The shelves are being filled.')).toBeVisible();
  // The rules have to go before the button is pressed, or the new attempt would meet the same
  // error.
  await demo.control('DELETE', 'rules');
  await page.getByTestId('retry_button').click();
  await expect(findRail(page, 'On now').getByTestId('packshot_0')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a package narrows the rails and their whole lists', async ({ start }) => {
  const page = await start('tablet', { login: 'viewer' }, '/videostore');
  const rail = findRail(page, 'Drama');
  await expect(rail).toBeVisible();
  const count = () => rail.getByRole('button').count();
  const before = await count();
  await page.getByTestId('filter_button').filter({ visible: true }).click();
  await page.getByText('Cinema L').click();
  // How many tiles are left depends on the demo's data, so fewer is enough here, while going back
  // to all packages must restore the exact number.
  await expect.poll(count).toBeLessThan(before);
  await page.getByTestId('filter_button').filter({ visible: true }).click();
  await page.getByText('All packages').click();
  await expect.poll(count).toBe(before);
});

test('slides go on by themselves and lead to the details', async ({ start, page }) => {
  // The clock has to be replaced before the app loads, so that the timers it sets are the ones
  // that runFor moves on.
  await page.clock.install();
  await start('phone', { login: 'viewer' });
  const slider = page.getByTestId('top_promo');
  // The slide that Tab can reach is taken for the current one. The locator is looked up anew at
  // each use, so it follows the slider.
  const current = slider.locator('button[tabindex="0"]');
  await expect(current).toBeVisible();
  const first = await current.getAttribute('aria-label');
  await page.clock.runFor(7000);
  await expect(current).not.toHaveAttribute('aria-label', first ?? '');
  await current.click();
  await expect(page).toHaveURL(/\/home\/Details\?/);
});

test('each of several quick presses turns the slider by one', async ({ start }) => {
  const page = await start('web', { login: 'viewer' });
  const slider = page.getByTestId('top_promo');
  const current = slider.locator('button[tabindex="0"]');
  await expect(current).toBeVisible();
  const first = (await current.getAttribute('aria-label')) ?? '';
  const next = slider.getByTestId('arrow_right');
  await next.click({ clickCount: 5 });
  // Rules out that five turns have led round to the first slide again, which would make the way
  // back below say nothing.
  await expect(current).not.toHaveAttribute('aria-label', first);
  // Five steps back reach the first slide if the burst counted as five. Had it counted as one,
  // they would go four too far.
  for (let press = 0; press < 5; press += 1) await slider.getByTestId('arrow_left').click();
  await expect(current).toHaveAttribute('aria-label', first);

  await current.focus();
  for (const key of ['ArrowRight', 'ArrowLeft']) {
    for (let press = 0; press < 3; press += 1) await page.keyboard.press(key);
  }
  await expect(current).toHaveAttribute('aria-label', first);
  await expect(current).toBeFocused();
});

test('slides that come up under another page begin with the first one', async ({ start, page }) => {
  let letGo = () => {};
  // The promise runs its function at once, so letGo is already the real resolve when the route is
  // set up.
  const gate = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  const isSlider = (url: URL) => url.pathname.endsWith('/vod/movies');
  // Holds back one request for the slides. The reload at the end asks again and is let through
  // without the gate.
  await page.route(isSlider, (route) => gate.then(() => route.continue()), { times: 1 });
  await start('web', { login: 'viewer' });
  const current = page.getByTestId('top_promo').locator('button[tabindex="0"]');
  await expect(findRail(page, 'On now').getByTestId('packshot_0')).toBeVisible();
  await page.getByText('Settings', { exact: true }).click();
  await expect(page).toHaveURL(/\/settings/);
  letGo();
  // Attached, not visible, because the slides arrive while the settings cover them.
  await expect(current).toBeAttached();
  await page.goBack();
  await expect(current).toBeVisible();
  const first = (await current.getAttribute('aria-label')) ?? '';
  // A fresh load supplies the label to compare with: the slide seen on coming back must be the one
  // a new page begins with.
  await page.reload();
  await expect(current).toHaveAttribute('aria-label', first);
});

test('the programme that ended gives way to the next', async ({ start, page, demo }) => {
  await page.clock.install();
  await start('phone', { login: 'viewer' });
  const tile = findRail(page, 'On now').getByTestId('packshot_0');
  const title = (await tile.getAttribute('aria-label')) ?? '';
  const HOURS = 4;
  const now = (await page.evaluate(() => Date.now())) + HOURS * 3_600_000;
  // The back end's clock goes ahead before the page's, so that whatever the page asks for when its
  // timers fire is answered for the later time. Four hours are 14,400,000 ms on both sides.
  await demo.control('POST', 'clock', { now });
  await page.clock.fastForward(HOURS * 3_600_000);
  await expect(tile).not.toHaveAttribute('aria-label', title);
});
