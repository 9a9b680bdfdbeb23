import type { Page } from '@playwright/test';
import { comparePage, prepareComparison } from './phoneLayout/comparePage.ts';
import { buildEngine, hasCompiler } from './phoneLayout/engine/build.ts';
import { Engine } from './phoneLayout/engine/engine.ts';
import { setEvening } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

interface Destination {
  name: string;
  address: string;
  /** What to press there to reach the page. */
  press?: (page: Page) => Promise<void>;
}

const pressFirst = (selector: string) => (page: Page) =>
  page.locator(`${selector}:visible`).first().click();

const PAGES: Destination[] = [
  { name: 'home', address: '/home' },
  { name: 'menu', address: '/home', press: pressFirst('[data-testid=main_menu]') },
  { name: 'on now', address: '/watch-tv' },
  { name: 'films', address: '/videostore' },
  { name: 'recordings', address: '/my-content' },
  { name: 'list of recordings', address: '/my-content/RecordingsAll' },
  { name: 'guide', address: '/home/TvGuide' },
  { name: 'search', address: '/home/Search' },
  { name: 'details', address: '/home', press: pressFirst('[data-testid^=packshot_]') },
  { name: 'settings', address: '/settings' },
  { name: 'favourites', address: '/settings/FavoriteSettings' },
  { name: 'parental control', address: '/settings/SettingsParental' },
  {
    name: 'forgotten PIN',
    address: '/settings/SettingsParental',
    press: pressFirst('[data-testid=forgotten_pin]'),
  },
  {
    name: 'kit settings',
    address: '/?kit',
    press: (page) => page.getByRole('button', { name: 'Settings', exact: true }).first().click(),
  },
  { name: 'devices', address: '/settings/DeviceManagement' },
  { name: 'sign-out', address: '/Logout' },
  {
    name: 'player',
    address: '/?play',
    press: async (page) => {
      await page.getByRole('button', { name: 'Film', exact: true }).click();
      // The played part of the bar would grow meanwhile, and the controls go away.
      await page.getByTestId('pause_button').press('Enter');
    },
  },
];

const STEADY = 3;
const PAUSE = 250;

/** Waits until the page has its data and stands still. */
async function settle(page: Page): Promise<void> {
  let last = '';
  let times = 0;
  await expect
    .poll(
      async () => {
        const now = await page.evaluate(() => {
          const views = [...document.querySelectorAll('#root *')];
          const height = views.reduce((sum, view) => sum + view.clientHeight, 0);
          return `${location.pathname} ${views.length} ${height} ${document.fonts.status}`;
        });
        times = now === last ? times + 1 : 0;
        last = now;
        return times;
      },
      { intervals: [PAUSE] },
    )
    .toBeGreaterThanOrEqual(STEADY);
}

// One after the other: the first compiles the engine.
test.describe.configure({ mode: 'default' });
test.use({ hasTouch: true });
test.skip(!hasCompiler(), "React Native's layout engine needs the C++ compiler g++");

let engine: Engine;
test.beforeAll(() => {
  engine = new Engine(buildEngine());
});
test.afterAll(() => engine?.stop());

for (const [name, face, size] of [
  ['a phone', 'phone', { width: 390, height: 844 }],
  ['a turned phone', 'phone', { width: 844, height: 390 }],
  ['a tablet', 'tablet', { width: 1180, height: 820 }],
  ['an upright tablet', 'tablet', { width: 820, height: 1180 }],
] as const) {
  test(`${name} draws all pages as the browser does`, async ({ start, page, demo }) => {
    test.slow();
    await setEvening(page, demo);
    await prepareComparison(page);
    await start(face, { login: 'viewer' });
    await page.setViewportSize(size);
    for (const { name: pageName, address, press } of PAGES) {
      await page.goto(address);
      await page.locator('#root [data-testid]:visible').first().waitFor();
      await settle(page);
      if (press) {
        await press(page);
        await settle(page);
      }
      expect.soft(await comparePage(page, engine), pageName).toEqual([]);
    }
  });
}
