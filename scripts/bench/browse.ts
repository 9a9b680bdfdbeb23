// Measures the home page in Chromium on the web build in `dist` (or the folder named in the call):
// how soon it can be used after the sign-in, what it asks for, and how it scrolls on a slow device.
import type { Page } from '@playwright/test';
import { storeStart } from '../../e2e/support/storedLogin.ts';
import type { DemoProcess } from '../demoProcess.ts';
import { withBuild } from './support/openBuild.ts';
import { describeScroll, findFrame, measureScroll } from './support/scrolling.ts';

const VIEWPORT = { width: 1440, height: 900 };
const SIGN_INS = 5;
/** Parts of the app are loaded after its start. */
const SETTLING_MS = 5000;
const TILE = '[data-testid^=packshot_]';

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** From the press on the button to the first frame with two rails that have tiles. */
async function measureSignIn(page: Page): Promise<number> {
  await page.getByTestId('username_input').fill('viewer');
  await page.getByTestId('password_input').fill('viewer-pass');
  return page.getByTestId('login_button').evaluate(
    (button, tile) =>
      new Promise<number>((resolve) => {
        const begin = performance.now();
        const look = () => {
          // Guests have rails too, which the sign-in covers.
          const tiles = [...document.querySelectorAll<HTMLElement>(tile)].filter(
            (element) => element.offsetParent,
          );
          const rails = new Set(tiles.map((element) => element.closest('[role=list]')));
          if (rails.size > 1) resolve(performance.now() - begin);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
        (button as HTMLElement).click();
      }),
    TILE,
  );
}

interface LoggedRequest {
  service: string;
  path: string;
  rawQuery: string;
}

async function countRepeated(demo: DemoProcess): Promise<string> {
  const requests = (await demo.control('GET', 'requests')) as LoggedRequest[];
  const playlists = requests
    .filter(
      ({ path, rawQuery }) =>
        /^\/(vod|v2\/television)\//.test(path) && /limit|continue/.test(path + rawQuery),
    )
    .map(({ path, rawQuery }) => `${path}?${rawQuery}`);
  return `${playlists.length} playlists asked for, ${playlists.length - new Set(playlists).size} of them twice`;
}

await withBuild(VIEWPORT, async (context, demo) => {
  const times: number[] = [];
  for (let round = 0; round < SIGN_INS; round++) {
    const page = await context.newPage();
    await storeStart(page, demo.url, 'web', {});
    await page.goto('/Login');
    await page.getByTestId('login_button').waitFor();
    await page.waitForLoadState('networkidle');
    await demo.control('DELETE', 'requests');
    times.push(await measureSignIn(page));
    await page.waitForLoadState('networkidle');
    if (round === 0) {
      const pictures = await page.locator('img').count();
      console.log(`${await countRepeated(demo)}; ${pictures} pictures`);
    }
    await page.evaluate(() => {
      localStorage.clear();
      indexedDB.deleteDatabase('app');
    });
    await page.close();
  }
  console.log(`First rails ${median(times).toFixed(0)} ms after the sign-in (limit 1000)`);

  const page = await context.newPage();
  await storeStart(page, demo.url, 'web', { login: 'viewer' });
  await page.goto('/');
  await page.locator(TILE).first().waitFor();
  await page.waitForTimeout(SETTLING_MS);
  // The first rail is no longer than the screen.
  const tile = page.locator('[data-testid^=carousel_]').nth(1).locator(TILE).first();
  await tile.scrollIntoViewIfNeeded();
  const rail = await findFrame(tile, 'x');
  const across = await measureScroll({ xDistance: 4000, frame: rail, items: TILE });
  console.log(`Through a rail: ${describeScroll(across)}`);
  const down = await measureScroll({
    yDistance: 7000,
    frame: await findFrame(tile, 'y'),
    items: TILE,
  });
  console.log(`Through the page: ${describeScroll(down)}`);
});
