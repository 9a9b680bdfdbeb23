/*
 * Tests the programme guide: choosing days, lists and categories, the PIN for locked programmes,
 * failed loads, and the place that the guide keeps. Cells are found through their aria-label,
 * which joins title, channel and time, so programmesOf serves nearly every test. Rules posted
 * through demo.control bring about failures, and clocks are set or installed before the guide
 * opens where its time matters. Many checks compare a place or label read earlier with the one
 * after a detour, so the reading has to come before the detour.
 */
import type { Page } from '@playwright/test';
import { setClocks } from './support/clocks.ts';
import { openPage } from './support/openPage.ts';
import { expect, test } from './support/test.ts';

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/** Each is called by its title, its channel and its time. */
const programmesOf = (page: Page, channel: string) =>
  page.getByLabel(`, ${channel}, `).filter({ visible: true });

const expectChannel = (page: Page, channel: string) =>
  expect(programmesOf(page, channel).first()).toBeVisible();

test('the viewer chooses a day, a list and its categories', async ({ start }) => {
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  const day = visible(page, 'date_picker');
  const today = (await day.textContent()) ?? '';
  await day.click();
  // The key goes to the button of today, so Tab leads to the day after it and Enter chooses that
  // one.
  await page.getByRole('button', { name: 'Today' }).press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('day_list')).toBeHidden();
  await expect(day).not.toHaveText(today);
  await expectChannel(page, 'First');

  // The filter takes the place of the list of days.
  await day.click();
  await visible(page, 'filter_button').click();
  await page.getByTestId('filter_live').click();
  await page.getByRole('checkbox', { name: 'News' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('day_list')).toBeHidden();
  await expectChannel(page, 'World');
  // Stands after the check for World, because an empty guide that is still loading would pass it
  // as well.
  await expect(programmesOf(page, 'First')).toHaveCount(0);

  await visible(page, 'filter_button').click();
  await page.getByTestId('filter_list_favorites').click();
  await page.getByTestId('close_button').click();
  await expectChannel(page, 'First');
  await expect(programmesOf(page, 'World')).toHaveCount(0);
});

test('the PIN opens a locked programme and brings back hidden channels', async ({ start }) => {
  const page = await start('tablet', { login: 'sheltered' }, '/home/TvGuide');
  await programmesOf(page, 'Children').first().click();
  // The digits go to whatever has the focus, so the first field must have it before typing starts.
  await expect(page.getByTestId('pin_input_0')).toBeFocused();
  await expect(programmesOf(page, 'Late')).toHaveCount(0);
  await page.keyboard.type('1234', { delay: 50 });
  await expect(page.getByTestId('details_popup')).toBeVisible();
  await expectChannel(page, 'Late');
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('details_popup')).toBeHidden();

  // The back key closes one thing after the other, and leaves the guide last.
  await programmesOf(page, 'Children').first().click();
  // No PIN is typed this time: the one given above still holds.
  await expect(page.getByTestId('details_popup')).toBeVisible();
  await page.getByTestId('filter_button').click();
  await expect(page.getByTestId('filter_live')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('filter_live')).toBeHidden();
  await expect(page.getByTestId('details_popup')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('details_popup')).toBeHidden();
  await expectChannel(page, 'Late');
});

test('limits known last hold while the back end tells none', async ({ start, demo }) => {
  const page = await start('tablet', { login: 'sheltered' }, '/home/TvGuide');
  const isLocked = async () => {
    await programmesOf(page, 'Children').first().click();
    await expect(page.getByTestId('pin_input_0')).toBeFocused();
    await expect(programmesOf(page, 'Late')).toHaveCount(0);
  };
  await isLocked();
  // Posted after the limits have been read once. With the reload, the answer is a refusal whose
  // body is no JSON, so the guide has to lock by what it knew before.
  const rule = { path: '/v2/auth/parental-locking', status: 403, body: '<html>' };
  await demo.control('POST', 'rules', rule);
  await page.reload();
  await isLocked();
});

test('a phone keeps its tabs in reach while the guide tells of a failure, then has all of it', async ({
  start,
  demo,
}) => {
  // Posted before the start, so the guide has nothing to show from the beginning.
  await demo.control('POST', 'rules', { path: '/v2/television/*', status: 400 });
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  const channels = page.getByRole('tab', { name: 'CHANNEL' });
  await channels.click();
  await expect(channels).toHaveAttribute('aria-selected', 'true');
  await demo.control('DELETE', 'rules');
  await again.click();
  await expectChannel(page, 'First');
  // Its categories had failed as well.
  await visible(page, 'filter_button').click();
  await page.getByTestId('filter_live').click();
  await expect(page.getByRole('checkbox', { name: 'News' })).toBeVisible();
});

test('what failed is asked for again: a page at its place, an icon with the next network', async ({
  page,
  start,
  demo,
}) => {
  const refuse = () =>
    demo.control('POST', 'rules', {
      path: '/v2/television/epg',
      status: 400,
      errorCode: 'RESTING',
      localizedMessage: 'The guide rests.',
    });
  const tryAgain = async (page: Page) => {
    const again = page.getByRole('button', { name: 'Try again' });
    await expect(again).toBeVisible();
    // The rule goes first, so that the press meets a back end that answers again.
    await demo.control('DELETE', 'rules');
    // No dialog lies over it.
    await again.click();
  };

  await refuse();
  const letters = /FontAwesome.*\.ttf/;
  await page.route(letters, (route) => route.abort());
  // Listens before the start, since the message about the font may come while the page is loading.
  const failure = page.waitForEvent('console', (message) => message.text().includes('icon font'));
  await start('web', { login: 'viewer' }, '/home/TvGuide');
  await failure;
  await page.unroute(letters);
  // The event stands for a returning network. The route was lifted before it, so the font can be
  // fetched now.
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  // Icons are letters of a private alphabet.
  await expect(page.getByTestId('date_picker')).toHaveText(/[\uE000-\uF8FF]/);
  await tryAgain(page);
  await expectChannel(page, 'First');

  // Refuses again once the first channels are there: scrolling down needs more of them, and this
  // time a later part fails and not the whole guide.
  await refuse();
  await page.getByRole('grid').hover();
  await page.mouse.wheel(0, 2000);
  await tryAgain(page);
  await expectChannel(page, 'Chronos');
});

test('a guide left open is there again, on the present day', async ({ page, start }) => {
  // Installed before the page starts, so that its dates and timers follow this clock and a day can
  // pass at once.
  await page.clock.install();
  await start('phone', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  const day = visible(page, 'date_picker');
  const yesterday = (await day.textContent()) ?? '';

  // Another section has a guide of its own.
  await openPage(page, 'my-content');
  await openPage(page, 'TvGuide');
  await expectChannel(page, 'First');
  await page.clock.fastForward('24:00:00');
  // Returns to the guide that was left open first; the one opened in the other section is a
  // different one.
  await openPage(page, 'home');
  await expect(day).not.toHaveText(yesterday);
  await expectChannel(page, 'First');

  await day.click();
  const today = page.getByRole('button', { name: 'Today' });
  await expect(today).toHaveAttribute('aria-current', 'true');
  await today.click();
  await expect(page.getByTestId('day_list')).toBeHidden();
  await expect(day).toHaveAttribute('aria-expanded', 'false');
});

test('the keyboard keeps its time up and down, and goes on where it opened details', async ({
  page,
  start,
  demo,
}) => {
  // A film then runs on beyond the right edge.
  await setClocks(page, demo);
  await start('web', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  const grid = page.getByRole('grid');
  /** What the keyboard stands at, as a screen reader calls it. */
  const readPlace = async () => {
    await expect(grid).toBeFocused();
    // The focus stays on the grid, which names its current cell by id. The attribute has to be
    // filled before it is read.
    await expect(grid).toHaveAttribute('aria-activedescendant', /./);
    const id = await grid.getAttribute('aria-activedescendant');
    // Matched as an attribute, as an id may contain characters that would need escaping after a #.
    return page.locator(`[id="${id}"]`).getAttribute('aria-label');
  };

  await page.getByTestId('date_picker').click();
  await expect(page.getByTestId('day_list')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('day_list')).toBeHidden();

  await grid.focus();
  const first = await readPlace();
  expect(first).toContain(', First, ');
  const getScrollLeft = () => grid.evaluate(({ scrollLeft }) => scrollLeft);
  const scrollLeft = await getScrollLeft();
  // Through a channel with much shorter programmes, and one with much longer ones.
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowDown']) await page.keyboard.press(key);
  expect(await readPlace()).toContain(', Film, ');
  // Going down must not shift the time, however long the programmes on the way are. Going up the
  // same three channels then ends at the very programme it began with.
  expect(await getScrollLeft()).toBe(scrollLeft);
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp']) await page.keyboard.press(key);
  expect(await readPlace()).toBe(first);

  // Steps to a neighbouring channel and an earlier programme, so the place to return to differs
  // from the one where the grid began.
  for (const key of ['ArrowDown', 'ArrowLeft']) await page.keyboard.press(key);
  const opened = await readPlace();
  expect(opened).toContain(', Second, ');
  await page.keyboard.press('Enter');
  await expect(grid).toBeHidden();
  await page.goBack();
  expect(await readPlace()).toBe(opened);
});

test('another day shows the same channels at the same time, today once more the present', async ({
  page,
  start,
  demo,
}) => {
  await setClocks(page, demo);
  await start('web', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  const present = page.getByTestId('now_line');
  await expect(present).toBeInViewport();

  // To the beginning of the day by wheel, and down the channels by dragging.
  const time = page.getByText('00:30', { exact: true });
  await page.getByRole('grid').hover();
  // Far more than needed; the grid stops at the beginning of the day.
  await page.mouse.wheel(-20_000, 0);
  await expect(time).toBeInViewport();
  await page.mouse.down();
  // The mouse is still over the grid from the hover, and pulling it up brings later channels into
  // view.
  await page.mouse.move(700, 100, { steps: 5 });
  await page.mouse.up();

  const expectSamePlace = async () => {
    await expect(page.getByRole('img', { name: 'Vector' })).toBeInViewport();
    await expect(page.getByRole('img', { name: 'First' })).not.toBeInViewport();
    await expect(time).toBeInViewport();
  };
  await expectSamePlace();
  const chooseDay = async (daysAhead: number) => {
    // Takes the date from the page, whose clock has been set and may differ from that of the test
    // runner. setDate carries over the end of a month: the 31st of January plus 1 gives the 1st of
    // February and so day_1.
    const date = new Date(await page.evaluate(() => Date.now()));
    date.setDate(date.getDate() + daysAhead);
    await page.getByTestId('date_picker').click();
    await page.getByTestId(`day_${date.getDate()}`).click();
    await expect(page.getByTestId('day_list')).toBeHidden();
    await expect(page.getByRole('gridcell').first()).toBeVisible();
  };
  await chooseDay(1);
  await expect(present).toBeHidden();
  await expectSamePlace();
  // Coming from tomorrow, today keeps the hour and the channels. Chosen once more while it is
  // already shown, it moves to the present, so 00:30 leaves the view.
  await chooseDay(0);
  await expectSamePlace();
  await chooseDay(0);
  await expect(present).toBeInViewport();
  await expect(time).not.toBeInViewport();
});

test('a phone is swiped from hour to hour, and turned without losing the place', async ({
  start,
}) => {
  const page = await start('phone', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  const hour = page.getByRole('tab', { name: ':00', selected: true });
  const present = (await hour.textContent()) ?? '';
  // A pull of 240 pixels to the left on a screen 390 wide brings the next hour.
  await page.mouse.move(340, 500);
  await page.mouse.down();
  await page.mouse.move(100, 500, { steps: 5 });
  await page.mouse.up();
  await expect(hour).not.toHaveText(present);
  const next = (await hour.textContent()) ?? '';

  const turn = async (to: 'PORTRAIT' | 'LANDSCAPE-LEFT', width: number, height: number) => {
    // Two steps, since turning the simulated device does not change the size of the browser
    // window.
    await page.evaluate((name) => window.__platform?.orientation.turn(name), to);
    await page.setViewportSize({ width, height });
  };
  await turn('LANDSCAPE-LEFT', 844, 390);
  await expect(page.getByRole('grid')).toBeVisible();
  await expect(page.getByText(next, { exact: true })).toBeInViewport();
  await turn('PORTRAIT', 390, 844);
  await expect(hour).toHaveText(next);

  // Also while another page lies over the guide.
  await turn('LANDSCAPE-LEFT', 844, 390);
  await expect(page.getByRole('grid')).toBeVisible();
  await visible(page, 'search_button').click();
  await expect(page.getByRole('grid')).toBeHidden();
  await turn('PORTRAIT', 390, 844);
  await page.goBack();
  await expect(hour).toHaveText(next);
  // The hours beside it are there as well, out of sight.
  const isInSight = () =>
    programmesOf(page, 'First').evaluateAll((rows) =>
      rows.some((row) => Math.abs(row.getBoundingClientRect().left) < innerWidth / 2),
    );
  // A neighbouring hour lies about a full width aside: at 390 pixels its rows start near 390 or
  // -390, beyond the limit of 195, while those of the chosen hour start near 0.
  await expect.poll(isInSight).toBe(true);
});

test('titles end within their programmes, and a short one unfolds under the mouse', async ({
  start,
}) => {
  const page = await start('web', { login: 'viewer' }, '/home/TvGuide');
  await expectChannel(page, 'First');
  // Moves the start of some programmes out of view at the left, where a title that shifts to stay
  // readable could run past the end of its cell.
  await page.getByRole('grid').evaluate((grid) => grid.scrollBy(250, 0));
  const countCutTitles = () =>
    page.getByRole('gridcell').evaluateAll(
      (cells) =>
        cells.filter((cell) => {
          const title = cell.firstElementChild?.firstElementChild;
          const end = cell.getBoundingClientRect().right;
          return title && title.getBoundingClientRect().right > end;
        }).length,
    );
  await expect.poll(countCutTitles).toBe(0);

  const name = (await programmesOf(page, 'Shorts').last().getAttribute('aria-label')) ?? '';
  // Fixed to the full label, so that later checks mean this one cell, whatever is last by then.
  const short = page.getByLabel(name, { exact: true });
  await expect(short).toHaveText('');
  await short.hover();
  // The label begins with the title, so the part before the channel is what has to unfold.
  await expect(short).toContainText(name.split(', Shorts')[0] ?? '');
});
