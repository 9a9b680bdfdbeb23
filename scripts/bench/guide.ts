// Measures the guide in Chromium on the web build in `dist` (or the folder named in the call), with
// 250 channels: how soon it stands, how it scrolls on a slow device, and what ten days leave behind.
import type { CDPSession, Page } from '@playwright/test';
import { storeStart } from '../../e2e/support/storedLogin.ts';
import { withBuild } from './support/openBuild.ts';
import { describeScroll, measureScroll } from './support/scrolling.ts';

const VIEWPORT = { width: 1280, height: 720 };
const GUIDE = '/home/TvGuide';
const OPENINGS = 10;
/** After a start and after new data, parts of the app are loaded and the data are stored. */
const SETTLING_MS = 3000;
const DAYS = 10;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** From the press that changes the route to the first frame with programmes in it. */
async function measureOpenings(page: Page): Promise<number[]> {
  const button = page.getByRole('button', { name: 'TV guide' });
  await button.waitFor();
  // What the start-up still does in the background is not the guide's.
  await page.waitForLoadState('networkidle');
  const times: number[] = [];
  for (let round = 0; round <= OPENINGS; round++) {
    const time = await button.evaluate(
      (element: HTMLElement) =>
        new Promise<number>((resolve) => {
          const begin = performance.now();
          const look = () => {
            if (document.querySelector('[role=gridcell]')) resolve(performance.now() - begin);
            else requestAnimationFrame(look);
          };
          requestAnimationFrame(look);
          element.click();
        }),
    );
    times.push(time);
    await page.goBack();
    await page.getByRole('gridcell').first().waitFor({ state: 'detached' });
  }
  return times;
}

/** Brings all channels in by going to the end of the list until it has no further page. */
async function loadAllChannels(page: Page) {
  const grid = page.getByRole('grid');
  await page.getByRole('gridcell').first().waitFor();
  await grid.evaluate((element) => element.scroll({ top: element.scrollHeight }));
  await page.getByTestId('row_to_come').last().waitFor({ state: 'detached' });
  await grid.evaluate((element) => element.scroll({ top: 0 }));
}

async function readHeap(session: CDPSession): Promise<number> {
  await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0) / 1e6;
}

async function visitDays(page: Page, session: CDPSession) {
  const heaps: number[] = [];
  for (let day = 0; day < 2 * DAYS; day++) {
    await page.getByTestId('date_picker').click();
    // Not the first: late in the evening the back end's next day has begun, and it has let go of that one.
    await page
      .getByTestId('day_list')
      .getByRole('button')
      .nth(1 + (day % DAYS))
      .click();
    await page.getByRole('gridcell').first().waitFor();
    if ((day + 1) % DAYS === 0) heaps.push(await readHeap(session));
  }
  return heaps;
}

await withBuild(VIEWPORT, async (context, demo) => {
  const page = await context.newPage();
  await storeStart(page, demo.url, 'web', { login: 'viewer' });

  // The data are kept from the first visit on, and the browser keeps compiled code from the second.
  for (let visit = 0; visit < 2; visit++) {
    await page.goto(GUIDE);
    await page.getByRole('gridcell').first().waitFor();
    await page.waitForTimeout(SETTLING_MS);
  }
  await page.goto('/');
  const [first = 0, ...others] = await measureOpenings(page);
  console.log(
    `First programmes after ${median(others).toFixed(0)} ms (limit 100), the first time in a run of the app ${first.toFixed(0)} ms`,
  );

  await page.goto(GUIDE);
  await loadAllChannels(page);
  await page.waitForTimeout(SETTLING_MS);
  const session = await context.newCDPSession(page);
  const grid = page.getByRole('grid');
  const downwards = { yDistance: 6000, frame: grid, items: '[role=row]' };
  const unseen = await measureScroll(downwards, 1);
  console.log(`Past logos not seen before: ${describeScroll(unseen)}`);
  await grid.evaluate((element) => element.scroll({ top: 0 }));
  const down = await measureScroll(downwards);
  console.log(`Through the channels: ${describeScroll(down)} (limit 400)`);
  await grid.evaluate((element) => element.scroll({ left: 0 }));
  const across = await measureScroll({
    xDistance: 6000,
    frame: grid,
    items: '[role=gridcell]',
  });
  console.log(`Through the day: ${describeScroll(across)} (limit 400)`);

  await session.send('Performance.enable');
  const [once = 0, twice = 0] = await visitDays(page, session);
  console.log(
    `Heap after ${DAYS} days: ${once.toFixed(1)} MB, after as many more ${twice.toFixed(1)} MB`,
  );
});
