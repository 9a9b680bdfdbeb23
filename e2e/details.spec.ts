/*
 * Plays through the details of programmes, films and series in a browser: what is shown before an
 * answer arrives, after one fails, and on the way back. The tests steer the answers from outside,
 * by holding a request in page.route or by posting a rule through demo.control, and then compare
 * headings, buttons and places on the screen. Expected titles are read from the page before a
 * press or an answer can change them, so they follow whatever the demo offers. Locators are
 * narrowed to visible elements, because a page left underneath may keep the same test ids in the
 * document.
 */
import type { Locator, Page } from '@playwright/test';
import { setEvening } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

const DETAIL = '/v2/television/detail';

const visible = (page: Page, testId: string | RegExp) =>
  page.getByTestId(testId).filter({ visible: true });

/**
 * A string name matches as a part of the heading, without regard to case; pass a RegExp where that
 * is too loose.
 */
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** A rail of the home page, by its heading. */
const rail = (page: Page, title: string) =>
  visible(page, /^carousel_/).filter({ has: page.getByRole('heading', { name: title }) });

/** Holds back the next answer of an address until it is let go. */
async function holdNext(page: Page, path: string) {
  // Replaced at once: the executor of a promise runs synchronously, so the function returns the
  // real resolve and not this empty one.
  let letGo = () => {};
  const gate = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // Awaited, so that the route lies ready before the caller makes the press that sends the
  // request. After one match it is spent, and a later request passes even while the first still
  // waits at the gate.
  await page.route(
    (url) => url.pathname.endsWith(path),
    async (route) => {
      await gate;
      await route.continue();
    },
    { times: 1 },
  );
  return letGo;
}

test('a programme is there at once; its buttons come with the answer and follow what they do', async ({
  page: opened,
  start,
  demo,
}) => {
  await setEvening(opened, demo);
  const page = await start('phone', { login: 'viewer' });
  const tile = rail(page, 'ON NOW').getByTestId('packshot_0');
  const title = (await tile.getAttribute('aria-label')) ?? '';
  const answer = await holdNext(page, DETAIL);
  await tile.click();
  await expect(heading(page, title)).toBeVisible();
  const play = visible(page, 'play_button');
  // The answer is still held here, so the page has the title alone to show: playing is offered but
  // disabled, and recording is not offered yet.
  await expect(play).toBeDisabled();
  await expect(visible(page, 'recording_button')).toHaveCount(0);
  answer();
  await expect(play).toBeEnabled();

  await visible(page, 'recording_button').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Record' }).click();
  await expect(visible(page, 'recording_button')).toHaveText('Cancel recording');

  await visible(page, 'restart_button').click();
  await expect(page.getByTestId('player')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('player')).toBeHidden();
  await expect(heading(page, title)).toBeVisible();
});

test('other showings that failed to come are there after another try', async ({
  page,
  start,
  demo,
}) => {
  await setEvening(page, demo);
  await start('phone', { login: 'viewer' });
  await rail(page, 'ON NOW').getByTestId('packshot_0').click();
  // Without a limit of times, the rule has to be deleted before the retry below can succeed.
  await demo.control('POST', 'rules', {
    path: '/v2/television/epg',
    errorCode: 'RESTING',
    localizedMessage: 'The plan rests.',
  });
  await visible(page, 'showtimes_button').click();
  await expect(page.getByText('The plan rests.')).toBeVisible();
  await demo.control('DELETE', 'rules');
  await visible(page, 'retry_button').click();
  await expect(visible(page, 'more_0')).toBeVisible();
});

test('the panel beside the guide shows what was pressed last, whatever answers first', async ({
  start,
  demo,
}) => {
  const page = await start('tablet', { login: 'viewer' }, '/home/TvGuide');
  const cellOf = (channel: string) =>
    page.getByLabel(`, ${channel}, `).filter({ visible: true }).first();
  const panel = page.getByTestId('details_popup');
  // Holds the request for the cell of Second alone, so the one for World overtakes it.
  const firstAnswer = await holdNext(page, DETAIL);
  await cellOf('Second').click();
  await expect(panel).toBeVisible();
  const first = await panel.getByRole('heading').first().textContent();
  await cellOf('World').click();
  await expect(panel.getByRole('heading').first()).not.toHaveText(first ?? '');
  const second = (await panel.getByRole('heading').first().textContent()) ?? '';
  await expect(panel.getByTestId('showtimes_button')).toBeVisible();
  // The wait begins before the release, or the late response could pass unnoticed. Once its body
  // is through as well, the heading is compared with that of World.
  const late = page.waitForResponse((response) => response.url().includes(DETAIL));
  firstAnswer();
  await (await late).finished();
  await expect(panel.getByRole('heading').first()).toHaveText(second);

  // One that never had an answer closes, and the guide stays.
  await demo.control('POST', 'rules', {
    path: DETAIL,
    errorCode: 'RESTING',
    localizedMessage: 'The details rest.',
  });
  await cellOf('Second').click();
  await expect(page.getByText('The details rest.')).toBeVisible();
  await page.getByTestId('close_button').last().click();
  await expect(panel).toBeHidden();
  await expect(cellOf('World')).toBeVisible();
});

test('back leads through every page that the viewer came by', async ({ start }) => {
  const page = await start('web', { login: 'viewer' });
  const tileIn = (title: string) => rail(page, title).getByTestId('packshot_0');
  const press = async (tile: Locator) => {
    // Read before the click, after which another page covers the tile.
    const name = (await tile.getAttribute('aria-label')) ?? '';
    // As assistive technology does it: the page moves and is covered in one frame.
    await tile.evaluate((element: HTMLElement) => {
      // A click by Playwright itself would first wait for the tile to hold still, which puts
      // frames between the scroll and the press.
      element.scrollIntoView({ block: 'start' });
      element.click();
    });
    return name;
  };
  await tileIn('UP NEXT').waitFor();
  await tileIn('NEW FILMS').waitFor({ state: 'attached' });
  const first = await press(tileIn('NEW FILMS'));
  await expect(heading(page, first)).toBeVisible();
  await visible(page, 'more_relatedMovies').click();
  // The locator is resolved anew at each use. After the steps back it finds the fourth tile of the
  // list again, which must still carry the same name.
  const tile = visible(page, 'packshot_3');
  const second = (await tile.getAttribute('aria-label')) ?? '';
  await tile.click();
  await expect(heading(page, second)).toBeVisible();
  // A name searches for itself, and what it finds opens above the search.
  await page.getByRole('link').filter({ visible: true }).last().click();
  await visible(page, 'packshot_0').first().click();
  await expect(visible(page, 'play_button')).toBeVisible();

  // Single steps back: from what was found to the search, the second film, the list of related
  // films, the first film and home.
  await page.goBack();
  await expect(page).toHaveURL(/Search/);
  await page.goBack();
  await expect(heading(page, second)).toBeVisible();
  await page.goBack();
  await expect(tile).toHaveAttribute('aria-label', second);
  await page.goBack();
  await expect(heading(page, first)).toBeVisible();
  await page.goBack();
  await expect(tileIn('SERIES FOR THE WEEKEND')).toBeInViewport();
});

test('an episode that is watched further is no film', async ({ page, start }) => {
  // The list knows it by its id alone.
  await page.route('**/television/continue-watching*', async (route) => {
    // The real answer is fetched and its items are cut down to a copy of the first with another
    // id; status and headers stay.
    const response = await route.fetch();
    const { items, ...rest } = await response.json();
    await route.fulfill({ response, json: { ...rest, items: [{ ...items[0], id: 701010002 }] } });
  });
  await start('phone', { login: 'viewer' });
  await rail(page, 'CONTINUE WATCHING').getByTestId('packshot_0').click();
  await expect(visible(page, 'header')).toHaveText('EPISODE');
  await expect(page.getByText('Season 1, Episode 2')).toBeVisible();
});

test('a long series keeps its place while the viewer looks at an episode', async ({ start }) => {
  const page = await start('web', { login: 'viewer' });
  await rail(page, 'ALL SERIES').scrollIntoViewIfNeeded();
  await rail(page, 'ALL SERIES').getByTestId('packshot_2').click();
  const rows = page.getByRole('listitem').filter({ visible: true });
  // The second press of a double one is none for the episode that lies there by then. With a delay it
  // would be made only when the first is done with, which takes a busy machine longer than a double one.
  await rows.first().getByRole('button').first().dblclick();
  await expect(heading(page, 'EPISODES')).toBeVisible();
  // The wheel acts where the mouse stands, so the mouse goes over the list first.
  await heading(page, 'EPISODES').hover();
  await page.mouse.wheel(0, 9000);
  // The rows near the view come while the page still moves.
  let name = '';
  let place: Awaited<ReturnType<Locator['boundingBox']>> = null;
  await expect
    .poll(async () => {
      // Passes when two rounds in a row read the same name and box. The first round compares with
      // an empty name and null, so it cannot pass by itself.
      const before = JSON.stringify([name, place]);
      const middle = rows.nth(15);
      name = (await middle.getByRole('button').first().getAttribute('aria-label')) ?? '';
      place = await middle.boundingBox();
      return JSON.stringify([name, place]) === before;
    })
    .toBe(true);
  // From here on the row is found by its name, since the sixteenth row in the document changes as
  // rows come and go.
  const row = rows.filter({ has: page.getByRole('button', { name, exact: true }) });
  await expect(row).toBeInViewport();
  expect(await rows.count()).toBeLessThan(60);
  await row.getByRole('button').first().click();
  await expect(visible(page, 'header_picker')).toHaveText(new RegExp(name));

  // The list in the header leads on to another episode, in the place of this one.
  await visible(page, 'header_picker').click();
  await page.keyboard.press('Escape');
  await visible(page, 'back_button').click();
  await expect(row).toBeInViewport();
  // Compares the whole box exactly, so a shift by a single pixel fails.
  expect(await row.boundingBox()).toEqual(place);

  await page.reload();
  await expect(visible(page, 'packshot_0').first()).toBeVisible();
});
