import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

const VOYO_FILM = '/middleware/vod/voyo/movies/2001';
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const visible = (locator: Locator) => locator.filter({ visible: true });

async function openFilm(page: Page, title: string) {
  await visible(page.getByText(title)).first().click();
  await expect(visible(page.getByTestId('partner_badge'))).toBeVisible();
}

/** The address that the app has left for. */
async function leave(page: Page, act: () => Promise<void>): Promise<string | null> {
  const [tab] = await Promise.all([page.context().waitForEvent('page'), act()]);
  const address = await tab.locator('code').textContent();
  await tab.close();
  return address;
}

test('a VOYO film on a phone: consents, the missing app, the film on the web', async ({
  start,
  demo,
}) => {
  const page = await start('phone', { login: 'taster' }, '/special_voyo_1');
  await openFilm(page, 'The Lake House Rules');
  await page.getByTestId('play_button').click();
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Agree and continue' })).toBeDisabled();
  await page.getByRole('checkbox', { name: /terms of VOYO/ }).click();
  await page.getByRole('checkbox', { name: /customer number/ }).click();
  await press(page, 'Agree and continue');
  await expect(page.getByText('You need the VOYO app')).toBeVisible();
  expect(await leave(page, () => press(page, 'Watch on the web'))).toBe(
    'https://voyo.example/play/2001',
  );
  await visible(page.getByTestId('close_button')).last().click();

  // With the app on the device the film opens there, at once.
  await page.evaluate(() => window.__platform?.links.setInstalled(['sk.voyo'], true));
  const play = () => page.getByTestId('play_button').dblclick();
  expect(await leave(page, play)).toBe('sk.voyo://voyo.example/play/2001');
  const { consents } = (await demo.control('GET', 'state')) as { consents?: object };
  expect(consents ?? {}).toBeTruthy();
});
