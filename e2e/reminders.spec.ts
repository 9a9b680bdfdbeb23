import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { setClocks } from './support/clocks.ts';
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

const alarms = (page: Page) =>
  visible(page, 'guide_grid').locator('img[src*="alarm"]').filter({ visible: true });

test('a reminder that is due offers to watch its programme', async ({ page, start, demo }) => {
  await setClocks(page, demo);
  await start('tablet', { login: 'viewer' }, '/?reminders');
  const title = await remind(page, '5 minutes before');
  await expect(alarms(page)).toHaveCount(1);
  await waitUntilDue(page, demo);
  const dialog = page.getByRole('dialog', { name: 'Reminder' });
  await expect(dialog).toContainText(`${title} starts in 5 minutes.`);
  await expect(alarms(page)).toHaveCount(0);
  await dialog.getByRole('button', { name: 'Watch' }).click();
  await expect(dialog).toBeHidden();
  await expect(page).toHaveURL(/\/Details/);
});

for (const isClosed of [false, true]) {
  const app = isClosed ? 'a closed app' : 'an app in the background';
  test(`a tapped notification opens its programme in ${app}`, async ({ page, start, demo }) => {
    await setClocks(page, demo);
    await start('phone', { login: 'viewer' }, '/?reminders');
    const title = await remind(page, 'When it starts');
    await page.evaluate(() => window.__platform?.appState.set('background'));
    await waitUntilDue(page, demo);
    await expect
      .poll(() => page.evaluate(() => window.__platform?.notifications.state.delivered[0]?.title))
      .toBe(title);
    await page.evaluate((closed) => {
      const { appState, notifications } = window.__platform ?? {};
      const id = notifications?.state.delivered[0]?.id ?? '';
      if (closed) notifications?.tapToLaunch(id);
      appState?.set('active');
      if (!closed) notifications?.tap(id);
    }, isClosed);
    if (isClosed) await page.reload();
    await expect(page).toHaveURL(/\/Details/);
    await page.clock.fastForward(MINUTE);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}
