/*
 * Tests the overlay of the player on the kit page: when its controls show and hide, what keys,
 * clicks and drags do to the film, and how a cast receiver takes over. A film or a live channel is
 * opened first, then watch waits until it plays and measures where the controls are. The controls
 * fade by themselves, so tests that need them for longer start keepControls, which runs on until
 * the page is gone.
 */
import type { Page } from '@playwright/test';
import type { ScriptedCast } from '../src/platform/googleCast/scripted.ts';
import { expect, type FaceName, test } from './support/test.ts';

type OpenApp = (face: FaceName, address?: string) => Promise<Page>;

/** The player of the kit page has the package's own overlay. */
async function playFilm(openApp: OpenApp, face: FaceName) {
  const page = await openApp(face, '/?kit');
  await page.getByTestId('rail_films_asset_1').click();
  await page.getByRole('button', { name: 'Play', exact: true }).last().click();
  return page;
}

/** A hand that never rests: on a busy machine the controls would be gone before they are pressed. */
const keepControls = (page: Page) =>
  page.evaluate(() => {
    let clientX = 0;
    setInterval(() => {
      // Alternates between 100 and 0, so that every event reports another position than the one
      // before.
      clientX = 100 - clientX;
      const move = new PointerEvent('pointermove', {
        bubbles: true,
        pointerType: 'mouse',
        clientX,
      });
      document.querySelector('[data-testid="player_controls"]')?.dispatchEvent(move);
    }, 500);
  });

/**
 * Call it while the controls are still shown. It returns a point and not a locator for the way
 * back, since a test has to click there while the button is hidden.
 */
async function watch(page: Page) {
  const pause = page.getByRole('button', { name: 'Pause' });
  await expect(pause).toBeVisible();
  const back = await page.getByTestId('player_back_button').boundingBox();
  if (!back) throw new Error('There is no way back');
  const layer = page.getByTestId('player_controls');
  return {
    back: { x: back.x + back.width / 2, y: back.y + back.height / 2 },
    expectShown: () => expect(layer).toHaveCSS('opacity', '1'),
    // The layer stays in the document with an opacity of 0, and the longer timeout gives the
    // controls time to fade.
    expectHidden: () => expect(layer).toHaveCSS('opacity', '0', { timeout: 10_000 }),
  };
}

test('hidden controls do nothing: a click or a key only shows them', async ({ openApp }) => {
  const page = await playFilm(openApp, 'web');
  const { back, expectShown, expectHidden } = await watch(page);
  await page.mouse.move(back.x, back.y);
  await expectHidden();
  await page.mouse.click(back.x, back.y);
  await expectShown();
  // The click fell on the hidden back button; had that acted, the video would be gone.
  await expect(page.locator('video')).toHaveCount(1);

  await expectHidden();
  await page.mouse.move(300, 300);
  await expectShown();
  await expectHidden();
  await page.keyboard.press('Tab');
  await expectShown();
  const sound = page.getByRole('button', { name: 'Audio & subtitles' });
  // Starts after the checks on hiding, which could not pass while the hand keeps moving.
  await keepControls(page);
  await sound.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('close_button')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sound).toBeFocused();
  const pause = page.getByRole('button', { name: 'Pause' });
  await pause.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await expect(pause).toBeVisible();
});

test('a drag on the seek bar moves the film and leaves the controls there', async ({ openApp }) => {
  const page = await playFilm(openApp, 'web');
  const { expectShown } = await watch(page);
  const bar = await page.getByTestId('player_seeker').boundingBox();
  if (!bar) throw new Error('There is no seek bar');
  const y = bar.y + bar.height / 2;
  await page.mouse.move(bar.x + bar.width * 0.1, y);
  await page.mouse.down();
  // The pointer leaves the bar by 200 pixels, yet the drag goes on by its horizontal place. Half
  // of the bar stands for a little over five minutes, in a film of about ten.
  await page.mouse.move(bar.x + bar.width * 0.5, y - 200, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByTestId('elapsed_time')).toHaveText(/^0?5:0/);
  await expectShown();
});

test('a short click steps ahead as a long one does', async ({ openApp }) => {
  const page = await playFilm(openApp, 'web');
  await watch(page);
  await page.getByRole('button', { name: 'Pause' }).click();
  const readTime = () => page.locator('video').evaluate((one: HTMLVideoElement) => one.currentTime);
  // Waits until the video has really stopped; a time read earlier would run on and spoil the
  // comparison.
  await expect(page.locator('video')).toHaveJSProperty('paused', true);
  const before = await readTime();
  await keepControls(page);
  await page.getByRole('button', { name: '10 seconds ahead' }).click();
  // With 0 digits the result may be off by less than half a second: from 3.2, anything between
  // 12.7 and 13.7 passes.
  await expect.poll(readTime).toBeCloseTo(before + 10, 0);
});

test('a phone held upright has room for the title of live television', async ({ openApp }) => {
  const page = await openApp('phone', '/?kit');
  await page.getByTestId('rail_on-air_asset_1').click();
  await watch(page);
  const title = page.getByTestId('asset_title');
  await expect(title).not.toHaveText('');
  // Programmes may have titles of any length.
  const cut = await title.evaluate((one) => Math.min(one.scrollWidth, 150) - one.clientWidth);
  // The title must fit or have at least 150 pixels. A text of 400 in a box of 160 gives -10 and
  // passes; in a box of 120 it gives 30 and fails.
  expect(cut).toBeLessThanOrEqual(0);
});

test('a receiver takes the film over until it is stopped', async ({ openApp }) => {
  const page = await playFilm(openApp, 'phone');
  await watch(page);
  await keepControls(page);
  await page.getByTestId('castbutton').click();
  await page.getByRole('button', { name: 'Bedroom' }).click();
  await expect(page.getByText('Casting to Bedroom')).toBeVisible();
  await page.getByTestId('receiver_play_button').click();
  const receiver = () =>
    page.evaluate(() => {
      const { developmentCast } = globalThis as unknown as { developmentCast: ScriptedCast };
      return developmentCast.getSnapshot().mediaStatus?.playerState;
    });
  await expect.poll(receiver).toBe('paused');
  await page.evaluate(() => {
    const { developmentCast } = globalThis as unknown as { developmentCast: ScriptedCast };
    // Plays the end of the film at the receiver, after which the same button has to start it
    // again.
    developmentCast.report({ playerState: 'idle', idleReason: 'finished', streamPosition: 0 });
  });
  await page.getByTestId('receiver_play_button').click();
  await expect.poll(receiver).toBe('playing');
  await page.getByTestId('castbutton').click();
  await expect(page.getByRole('heading', { name: 'Bedroom' })).toBeVisible();
  await page.getByRole('button', { name: 'Stop casting' }).click();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
});
