import type { Page } from '@playwright/test';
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
  await expect(page.getByTestId('pin_input_0')).toBeFocused();
  await expect(programmesOf(page, 'Late')).toHaveCount(0);
  await page.keyboard.type('1234', { delay: 50 });
  await expect(page.getByTestId('details_popup')).toBeVisible();
  await expectChannel(page, 'Late');
  await page.getByTestId('close_button').click();
  await expect(page.getByTestId('details_popup')).toBeHidden();
});

test('a page that failed is asked for again at its place', async ({ start, demo }) => {
  const refuse = () =>
    demo.control('POST', 'rules', {
      path: '/v2/television/epg',
      status: 400,
      errorCode: 'RESTING',
      localizedMessage: 'The guide rests.',
    });
  const tryAgain = async (page: Page) => {
    await page.getByTestId('confirm_button').click();
    await demo.control('DELETE', 'rules');
    await page.getByRole('button', { name: 'Try again' }).click();
  };

  await refuse();
  const page = await start('web', { login: 'viewer' }, '/home/TvGuide');
  await tryAgain(page);
  await expectChannel(page, 'First');

  await refuse();
  await page.getByRole('grid').hover();
  await page.mouse.wheel(0, 2000);
  await tryAgain(page);
  await expectChannel(page, 'Chronos');
});

test('a guide left open is there again, on the present day', async ({ page, start }) => {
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
