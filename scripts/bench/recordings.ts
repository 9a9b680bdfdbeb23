// Measures the lists of 1,000 recordings in Chromium on the web build in `dist` (or the folder named
// in the call): what a press costs until the page stands still again, on a device 4 times slower.
import type { Locator } from '@playwright/test';
import { storeStart } from '../../e2e/support/storedLogin.ts';
import { withBuild } from './support/openBuild.ts';

const VIEWPORT = { width: 1280, height: 720 };
const SLOWNESS = 4;
const LIMIT = 100;
const ROUNDS = 8;
const SETTLING_MS = 500;
const START_MS = 3000;

await withBuild(VIEWPORT, async (context, demo) => {
  const page = await context.newPage();
  await storeStart(page, demo.url, 'web', { login: 'collector' });
  await page.goto('/my-content/RecordingsAllIPTV');
  const list = page.getByTestId('recording_list');
  await list.waitFor();
  await page.waitForLoadState('networkidle');
  // By then the other tabs are built.
  await page.waitForTimeout(START_MS);

  const session = await context.newCDPSession(page);
  // The processor's time of the page: other programs on the machine don't count.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const readWork = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
  };
  const workFor = async (action: () => Promise<unknown>) => {
    await page.waitForTimeout(SETTLING_MS);
    const before = await readWork();
    await action();
    await page.waitForTimeout(SETTLING_MS);
    return (await readWork()) - before;
  };
  const measure = async (name: string, button: Locator, back: Locator) => {
    // Finding an element works in the page, too, and more than what is measured.
    const [buttonElement, backElement] = [await button.elementHandle(), await back.elementHandle()];
    const press = (element: typeof buttonElement) =>
      workFor(async () => element?.evaluate((found) => (found as HTMLElement).click()));
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // What the page does anyway is not the press's.
      const rest = await workFor(async () => {});
      times.push(((await press(buttonElement)) - rest) * SLOWNESS);
      await press(backElement);
    }
    const [once = 0, ...later] = times;
    // Other programs take caches and half of a core away. The round that they disturbed least counts.
    console.log(
      `${name}: ${Math.min(...later).toFixed(0)} ms (limit ${LIMIT}), the first time ${once.toFixed(0)} ms`,
    );
  };

  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await measure('Set-top box tab', tabs.nth(2), tabs.nth(0));
  await page.getByTestId('edit_button').first().click();
  const all = page.getByTestId('select_all_button');
  await measure('Tick all', all, all);
  await all.click();
  const one = list.getByRole('checkbox').first();
  await measure('Untick one', one, one);
});
