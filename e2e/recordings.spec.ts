import type { Page } from '@playwright/test';
import { setClocks } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

const RECORDINGS = '/v2/television/recordings';

/** Not in a tab beside the one that is shown. */
const visible = (page: Page, testId: string | RegExp) =>
  page
    .getByTestId(testId)
    .and(page.locator(':not([aria-hidden=true] *)'))
    .filter({ visible: true });

const openSection = async (page: Page, name: string) => {
  await visible(page, 'main_menu').click();
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
};

test('what is recorded from the guide is marked there and planned, until it is deleted', async ({
  page,
  start,
  demo,
}) => {
  await setClocks(page, demo);
  await start('tablet', { login: 'empty' }, '/home/TvGuide');
  const cell = page.getByLabel(', Second, ').filter({ visible: true }).nth(1);
  const marks = cell.locator('img');
  await cell.click();
  const button = visible(page, 'recording_button');
  await expect(button).toHaveText('Record');
  const before = await marks.count();
  await button.click();
  await page.getByRole('dialog').getByTestId('record_button').click();
  await expect(button).toHaveText('Cancel recording');
  await expect(marks).toHaveCount(before + 1);
  await visible(page, 'close_button').click();
  await visible(page, 'back_button').click();

  await openSection(page, 'Recordings');
  const viewAll = visible(page, /^more_carousel-Planned/);
  const planned = page.getByRole('tab', { name: 'PLANNED' });
  await viewAll.click();
  await expect(planned).toHaveAttribute('aria-selected', 'true');
  // Back leads to where the viewer came from, not to the first tab.
  await page.goBack();
  await viewAll.click();
  await expect(planned).toHaveAttribute('aria-selected', 'true');
  await visible(page, 'edit_button').click();
  await visible(page, 'select_all_button').click();
  await visible(page, 'delete_button').click();
  await page.getByRole('dialog').getByTestId('delete_button').click();

  await visible(page, 'tv_guide_button').click();
  await expect(marks).toHaveCount(before);
  await cell.click();
  await expect(button).toHaveText('Record');
});

test('what could not be deleted is named and stays chosen; the rest frees its storage', async ({
  start,
  demo,
}) => {
  const page = await start('web', { login: 'iptv' }, '/my-content/RecordingsAllIPTV');
  const rows = visible(page, 'recording_list').getByRole('listitem');
  await expect(visible(page, 'free_space')).toHaveText('Free space: 58%');
  // The browser's way back takes the record dialog along.
  await rows.filter({ hasText: 'News' }).getByRole('button').click();
  await visible(page, 'recording_button').click();
  await expect(page.getByRole('dialog')).not.toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await visible(page, 'edit_button').click();
  await visible(page, 'select_all_button').click();
  const count = await rows.count();
  await demo.control('POST', 'rules', {
    path: '/television/deleteRecording',
    times: 1,
    errorCode: 'RESTING',
    localizedMessage: 'Nothing is deleted now.',
  });
  await visible(page, 'delete_button').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByTestId('delete_button').click();
  await expect(dialog.getByRole('alert')).toContainText('Nothing is deleted now.');
  await expect(dialog.getByRole('alert')).toContainText('Harbour');
  await dialog.getByTestId('cancel_button').click();
  await expect(rows).toHaveCount(count);

  await rows.first().getByRole('checkbox').click();
  await visible(page, 'delete_button').click();
  await dialog.getByTestId('delete_button').click();
  await expect(rows).toHaveCount(1);
  await expect(rows).toContainText('Harbour');
  await expect(visible(page, 'edit_button')).toBeVisible();
  await expect(visible(page, 'free_space')).not.toHaveText('Free space: 58%');

  const planned = page.getByRole('tab', { name: 'PLANNED' });
  await planned.click();
  await expect(page).toHaveURL(/plannedRecordings$/);
  // The question about a deletion goes with its tab.
  await visible(page, 'edit_button').click();
  await visible(page, 'select_all_button').click();
  await visible(page, 'delete_button').click();
  await expect(dialog).not.toHaveCount(0);
  await page.goBack();
  await expect(rows).toContainText('Harbour');
  await expect(dialog).toHaveCount(0);
  await page.goForward();
  await expect(planned).toHaveAttribute('aria-selected', 'true');
  await expect(dialog).toHaveCount(0);
  await page.reload();
  await expect(planned).toHaveAttribute('aria-selected', 'true');
});

test('a planned series that is gone counts as deleted, whatever was refused on the way', async ({
  start,
  demo,
}) => {
  const page = await start('web', { login: 'viewer' }, '/my-content/RecordingsAllIPTV');
  await page.getByRole('tab', { name: 'PLANNED' }).click();
  const series = visible(page, 'recording_list')
    .getByRole('listitem')
    .filter({ hasText: 'Harbour' });
  await visible(page, 'edit_button').click();
  await series.first().getByRole('checkbox').click();
  await demo.control('POST', 'rules', {
    path: '/television/deleteRecording',
    errorCode: 'NOT_FOUND',
  });
  await visible(page, 'delete_button').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByTestId('delete_button').click();
  await expect(dialog).toHaveCount(0);
  await expect(series).toHaveCount(0);
});

test('an almost full storage is a warning, not a hindrance', async ({ page, start, demo }) => {
  await setClocks(page, demo);
  await start('phone', { login: 'full' });
  await visible(page, /^carousel_/)
    .filter({ has: page.getByRole('heading', { name: 'ON NOW' }) })
    .getByTestId('packshot_0')
    .click();
  const button = visible(page, 'recording_button');
  const record = async () => {
    await button.click();
    await page.getByRole('dialog').getByTestId('platform_iptv').click();
    await page.getByRole('dialog').getByTestId('record_button').click();
    await expect(page.getByText('Your recording space is almost full')).toBeVisible();
  };
  await record();
  await page.getByTestId('cancel_button').click();
  await expect(button).toHaveText('Record');
  await record();
  await page.getByTestId('confirm_button').click();
  await expect(button).toHaveText('Cancel recording');
  const requests = (await demo.control('GET', 'requests')) as { path: string; query: object }[];
  const sent = requests.filter(({ path }) => path === '/television/addProgramRecording');
  expect(sent.map(({ query }) => query)).toEqual([expect.objectContaining({ storage: 'go' })]);
});

test('a list that failed comes with another try, and keeps its place behind the details', async ({
  start,
  demo,
}) => {
  const page = await start('phone', { login: 'collector' });
  await demo.control('POST', 'rules', {
    path: RECORDINGS,
    errorCode: 'RESTING',
    localizedMessage: 'The recordings rest.',
  });
  await openSection(page, 'Recordings');
  await expect(visible(page, 'retry_button')).toBeVisible();
  await demo.control('DELETE', 'rules');
  await visible(page, 'retry_button').click();
  await visible(page, /^more_carousel-My/).click();

  await visible(page, 'series_0').click();
  const episode = visible(page, 'recording_0').first();
  await visible(page, 'recording_list').hover();
  await page.mouse.wheel(0, 40);
  await expect(episode).toBeInViewport();
  const place = await episode.boundingBox();
  await episode.click();
  await expect(visible(page, 'recording_button')).toHaveText('Delete recording');
  await visible(page, 'back_button').click();
  await expect(episode).toBeInViewport();
  expect(await episode.boundingBox()).toEqual(place);
});
