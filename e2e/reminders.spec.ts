import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { expect, test } from './support/test.ts';

const MINUTE = 60_000;

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

/** Reminds of the first channel's next programme, then opens the guide. Gives the programme's title. */
async function remind(page: Page, option: string): Promise<string> {
  const program = page.getByTestId(/^program_/).first();
  const text = (await program.innerText()).split('\n')[0] ?? '';
  await program.getByRole('button', { name: option, exact: true }).click();
  await expect
    .poll(() => page.evaluate(() => window.__platform?.notifications.state.scheduled.length))
    .toBe(1);
  await page.getByRole('button', { name: 'To the guide' }).click();
  await expect(visible(page, 'date_picker')).toBeVisible();
  return text.slice(text.indexOf(': ') + 2);
}

/** Moves the device and the back end to the moment at which the reminder is due. */
async function waitUntilDue(page: Page, demo: DemoProcess) {
  const { now, due } = await page.evaluate(() => ({
    now: Date.now(),
    due: window.__platform?.notifications.state.scheduled[0]?.date ?? 0,
  }));
  await demo.control('POST', 'clock', { now: due });
  await page.clock.fastForward(due - now);
}

test.beforeEach(({ page }) => page.clock.install());

test('a reminder that is due offers to watch its programme', async ({ page, start, demo }) => {
  await start('tablet', { login: 'viewer' }, '/?reminders');
  const title = await remind(page, '5 minutes before');
  await waitUntilDue(page, demo);
  const dialog = page.getByRole('dialog', { name: 'Reminder' });
  await expect(dialog).toContainText(`${title} starts in 5 minutes.`);
  await dialog.getByRole('button', { name: 'Watch' }).click();
  await expect(dialog).toBeHidden();
  await expect(page).toHaveURL(/\/Details/);
});

test('a tapped notification opens its programme', async ({ page, start, demo }) => {
  await start('phone', { login: 'viewer' }, '/?reminders');
  const title = await remind(page, 'When it starts');
  await page.evaluate(() => window.__platform?.appState.set('background'));
  await waitUntilDue(page, demo);
  await expect
    .poll(() => page.evaluate(() => window.__platform?.notifications.state.delivered[0]?.title))
    .toBe(title);
  await page.evaluate(() => {
    const { appState, notifications } = window.__platform ?? {};
    appState?.set('active');
    notifications?.tap(notifications.state.delivered[0]?.id ?? '');
  });
  await expect(page).toHaveURL(/\/Details/);
  await page.clock.fastForward(MINUTE);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
