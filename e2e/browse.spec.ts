/*
 * Follows a signed-in viewer through search, rails, the player and Watch TV. Each test starts the
 * app on a face and at an address, then acts through the page. The demo back end is steered
 * alongside, with rules that make a request fail and with a clock that can be moved. Several tests
 * go back or reload, to check that the text, the address and the focus survive.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

/**
 * In milliseconds, so `4 * HOUR` is 14,400,000.
 */
const HOUR = 3_600_000;

/**
 * Leaves out elements that carry the same id but are hidden. A pattern serves for ids that end in
 * a number.
 */
const visible = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true });

test('search finds by a part of the title, and after a failure with another try', async ({
  start,
  demo,
}) => {
  // A section with tabs.
  const page = await start('phone', { login: 'viewer' }, '/videostore');
  await expect(visible(page, 'top_promo')).toBeVisible();
  await visible(page, 'search_button').click();
  const box = visible(page, 'search_input');
  await expect(box).toBeFocused();
  // Has no limit on its uses, so the search goes on failing until the rules are deleted; that has
  // to happen before the retry.
  await demo.control('POST', 'rules', {
    path: '/v2/search',
    errorCode: 'RESTING',
    localizedMessage: 'The search rests.',
  });
  await box.fill('clockm');
  await expect(page.getByText('The search rests.')).toBeVisible();
  await demo.control('DELETE', 'rules');
  await visible(page, 'retry_button').click();
  const film = visible(page, 'carousel_carousel-movies').getByRole('button', {
    name: /Clockmaker/,
  });
  await expect(film).toBeVisible();

  await page.getByTestId('search_input').fill('qqq');
  await expect(page.getByText('Nothing found')).toBeVisible();
  await box.fill('clockm');
  await film.click();
  // Coming back from the film has to bring the results and the typed text along, without a new
  // search by the viewer.
  await visible(page, 'back_button').click();
  await expect(film).toBeVisible();
  await expect(box).toHaveValue('clockm');
});

test('letters that are typed before the search is there stand in their order', async ({
  start,
}) => {
  const page = await start('phone', { login: 'viewer' }, '/videostore');
  await expect(visible(page, 'top_promo')).toBeVisible();
  // Does not wait for what the click sets off, so the typing below starts while the search is
  // still opening.
  await visible(page, 'search_button').click({ noWaitAfter: true });
  const box = visible(page, 'search_input');
  // Grows across the rounds of `toPass` and is not reset: two rounds make 52 letters. The field
  // may hold letters from more than one round.
  let typed = '';
  await expect(async () => {
    for (const letter of 'abcdefghijklmnopqrstuvwxyz') {
      typed += letter;
      await page.keyboard.press(letter);
    }
    // Reads what is there now: a wait for the field would leave no letters for the moment it comes.
    const [value = ''] = await box.evaluateAll((fields: HTMLInputElement[]) =>
      fields.map((field) => field.value),
    );
    // Without a field the value is '' and the round fails, so the alphabet is typed again at once.
    // Two letters are the least that can show an order.
    expect(value.length).toBeGreaterThan(1);
  }).toPass({ intervals: [0] });
  // Letters pressed too early may be lost, but the rest must have no gap or swap: after one round
  // 'cde…z' passes and 'dce…z' fails.
  expect(typed.endsWith(await box.inputValue())).toBe(true);
});

test('the address keeps what is searched for', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/home/Search?typed=clockm');
  const box = visible(page, 'search_input');
  const film = visible(page, 'carousel_carousel-movies').getByRole('button').first();
  await film.click();
  // Only the search among people finds a name.
  await page.getByRole('link', { name: 'Nora Gravenhorn' }).click();
  await expect(film).toBeVisible();
  // Drops what the page held in memory, so the kind of search has to be found again along with the
  // text.
  await page.reload();
  await expect(film).toBeVisible();

  await box.fill('ridge & co');
  // A bare `&` would end the parameter, and a reload would find just 'ridge ' in it. Encoded, the
  // text comes back whole.
  await expect(page).toHaveURL(/\/Search\?typed=ridge\+%26\+co$/);
  await page.reload();
  await expect(box).toHaveValue('ridge & co');
  await box.fill('ridge');
  await film.click();
  await expect(page).toHaveURL(/\/home\/Details$/);
  await page.goBack();
  await expect(box).toHaveValue('ridge');
  await page.getByTestId('menu_item_home').click();
  await expect(page).toHaveURL(/\/home$/);
});

test('a rail opens as a grid, which loads on as the viewer scrolls', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/watch-tv');
  await visible(page, /^more_page-item/)
    .first()
    .click();
  await expect(visible(page, 'packshot_0')).toBeVisible();
  // Makes sure that the first load ends before item 20; otherwise finding it after the scroll
  // would prove nothing.
  await expect(visible(page, 'packshot_20')).toHaveCount(0);
  // The wheel turns whatever lies under the mouse, so the pointer has to be over the grid first.
  await visible(page, 'packshot_0').hover();
  await page.mouse.wheel(0, 3000);
  await expect(visible(page, /^packshot_2\d$/).first()).toBeVisible();
});

test('Watch TV plays a locked channel after the PIN', async ({ start }) => {
  const page = await start('phone', { login: 'family' }, '/watch-tv');
  const rows = visible(page, /^channel_position_/);
  const locked = rows.filter({ hasText: 'Obsah pro dospělé' });
  await locked.getByRole('button').first().click();
  // Digits go to the focused element, so typing before this would lose them. The PIN starts with
  // zeros, which would vanish if it were handled as a number.
  await expect(page.getByTestId('pin_input_0')).toBeFocused();
  await page.keyboard.type('0042', { delay: 50 });
  await expect(page.getByTestId('player')).toBeVisible();
});

test('a closed player gives the keyboard back to what opened it', async ({ start }) => {
  const page = await start('web', { login: 'viewer' }, '/watch-tv');
  const channel = visible(page, 'channel_position_3').getByRole('button').first();
  // Taken before the player opens, as the mark that the history has to exceed.
  const steps = await page.evaluate(() => history.length);
  await channel.press('Enter');
  await expect(page.getByTestId('player')).toBeVisible();
  // Without its entry in the history the way back would leave the app.
  await expect.poll(() => page.evaluate(() => history.length)).toBeGreaterThan(steps);
  await page.goBack();
  await expect(page.getByTestId('player')).toHaveCount(0);
  await expect(channel).toBeFocused();
});

test('Watch TV follows what is on', async ({ page, start, demo }) => {
  // Has to come before the app starts, so that its timers and dates run on the replaced clock.
  await page.clock.install();
  await start('tablet', { login: 'viewer' }, '/watch-tv');
  const banner = visible(page, 'watchTV_top_promo');
  const firstRow = visible(page, 'channel_position_0');
  const before = (await banner.textContent()) ?? '';
  const rowBefore = (await firstRow.textContent()) ?? '';
  // Both clocks move by the same four hours. The back end goes first, so that requests set off by
  // the page's jump already get the later programme.
  await demo.control('POST', 'clock', { now: Date.now() + 4 * HOUR });
  await page.clock.fastForward(4 * HOUR);
  await expect(banner).not.toHaveText(before);
  await expect(firstRow).not.toHaveText(rowBefore);
});
