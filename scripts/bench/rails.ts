// Measures in Chromium how a rail of the kit with 300 channels scrolls on a slow device, on the web
// build in `dist` (or the folder named in the call): as browsers draw it, and as a phone's face.
import { withBuild } from './support/openBuild.ts';
import { describeScroll, findFrame, measureScroll } from './support/scrolling.ts';

const VIEWPORT = { width: 1440, height: 900 };
const SETTLING_MS = 5000;
const RAIL = '[data-testid=channels]';

await withBuild(VIEWPORT, async (context) => {
  for (const [name, face] of [
    ['Web', ''],
    ['Tablet', '&device=tablet'],
  ]) {
    const page = await context.newPage();
    await page.goto(`/?gallery=300 channels${face}`);
    const tile = page.locator(RAIL).getByRole('button').first();
    await tile.waitFor();
    await page.waitForTimeout(SETTLING_MS);
    const report = await measureScroll({
      xDistance: 4000,
      frame: await findFrame(tile, 'x'),
      items: 'button',
    });
    console.log(`${name}, 300 channels: ${describeScroll(report)}`);
    await page.close();
  }
});
