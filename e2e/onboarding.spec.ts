import type { Page } from '@playwright/test';
import { expect, test } from './support/test.ts';

test.use({ hasTouch: true });

const SWIPE_STEPS = 8;

/** Moves a finger across most of the page; to the left for the next slide. */
async function swipe(page: Page, direction: 'left' | 'right') {
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way?: number) => {
    const part = 0.1 + 0.8 * (way ?? 0);
    const x = width * (direction === 'left' ? 1 - part : part);
    const touchPoints = way === undefined ? [] : [{ x, y: height / 3 }];
    return session.send('Input.dispatchTouchEvent', { type, touchPoints });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= SWIPE_STEPS; step += 1) {
    await touch('touchMove', step / SWIPE_STEPS);
    // A busy machine would leave moves out, and the swipe would be too short to count.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await touch('touchEnd');
  await session.detach();
}

const slide = (page: Page, index: number) => page.getByTestId(`onboarding_screen_${index}`);
const dots = (page: Page) => page.getByRole('button', { name: /^\d \/ \d$/ });

test('a new viewer swipes through the welcome screens, and sees them once', async ({ start }) => {
  const page = await start('phone', { onboardingCompleted: false });
  await expect(slide(page, 0)).toBeInViewport({ ratio: 1 });
  await swipe(page, 'left');
  await expect(slide(page, 1)).toBeInViewport({ ratio: 1 });
  await expect(dots(page)).toHaveCount(3);
  await dots(page).last().tap();
  await expect(slide(page, 2)).toBeInViewport({ ratio: 1 });
  await expect(dots(page)).toHaveCount(0);
  await swipe(page, 'right');
  await expect(dots(page)).toHaveCount(3);
  await dots(page).last().tap();
  await page.getByRole('button', { name: 'Start exploring' }).tap();
  await expect(page).toHaveURL(/\/watch-tv\?/);
  // By then it is stored that they were seen.
  await expect(page.getByTestId('main_menu')).toBeVisible();

  await page.reload();
  await expect(page.getByTestId('main_menu')).toBeVisible();
  await expect(page).toHaveURL(/\/watch-tv\?/);
});

test('a turned tablet keeps its slide, and closing the first one is enough', async ({ start }) => {
  const page = await start('tablet', { onboardingCompleted: false });
  await dots(page).last().tap();
  await expect(slide(page, 1)).toBeInViewport({ ratio: 1 });
  for (const [width, height] of [
    [820, 1180],
    [1180, 820],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect(slide(page, 1)).toBeInViewport({ ratio: 1 });
    expect(await slide(page, 1).boundingBox()).toMatchObject({ x: 0, y: 0, width, height });
  }
  await swipe(page, 'right');
  await expect(slide(page, 0)).toBeInViewport({ ratio: 1 });
  await page.getByTestId('close_button').tap();
  await expect(page).toHaveURL(/\/watch-tv\?/);
  await page.reload();
  await expect(page.getByTestId('main_menu')).toBeVisible();
});
