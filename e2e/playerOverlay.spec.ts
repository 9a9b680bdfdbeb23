import type { Locator, Page } from '@playwright/test';
import { playerTest } from './support/playerScreen.ts';
import { expect } from './support/test.ts';

const isPaused = (page: Page) => page.evaluate(() => document.querySelector('video')?.paused);
const getVolume = (page: Page) => page.evaluate(() => document.querySelector('video')?.volume);
const isFullScreen = (page: Page) => page.evaluate(() => document.fullscreenElement !== null);

/** How visible the controls are, from 0 to 1. */
const getOpacity = (page: Page) =>
  page.getByTestId('back_button').evaluate((button) => {
    let opacity = 1;
    for (let element: Element | null = button; element; element = element.parentElement) {
      opacity *= Number(getComputedStyle(element).opacity);
    }
    return opacity;
  });

playerTest('keys steer the picture, but not below a panel or a dialog', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Film');

  // The button that opened the player lies below it and must not be pressed again.
  await page.keyboard.press('Space');
  await expect.poll(() => isPaused(page)).toBe(true);
  await page.keyboard.press('Control+ArrowRight');
  await page.keyboard.press('ArrowRight');
  await expect.poll(() => player.position()).toBeGreaterThanOrEqual(30);
  expect(await player.position()).toBeLessThan(60);

  await page.keyboard.press('i');
  const panel = page.getByTestId('player_panel');
  await expect(panel).toContainText('Original title');
  const position = await player.position();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('i');
  await expect(panel).toBeHidden();
  expect(await player.position()).toBe(position);

  await page.keyboard.press('f');
  await expect.poll(() => isFullScreen(page)).toBe(true);
  await page.keyboard.press('Space');
  await expect.poll(() => isPaused(page)).toBe(false);
  await page.goBack();
  await expect.poll(() => isFullScreen(page)).toBe(false);
});

playerTest('a name in the details leads to what else there is of them', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Film');
  const address = page.url();
  await page.keyboard.press('i');
  const name = page.getByTestId('player_panel').getByRole('link').first();
  const text = await name.innerText();
  await name.click();
  await expect(page).toHaveURL(/\/Search/);
  await expect(page.getByTestId('player')).toHaveCount(0);
  const asked = async () => JSON.stringify(await player.demo.control('GET', 'requests'));
  await expect.poll(asked).toContain(text);
  await page.goBack();
  await expect(page).toHaveURL(address);
});

playerTest('the mouse brings the controls, and they go by themselves', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Film');
  await expect.poll(() => getOpacity(page)).toBe(0);
  await page.mouse.move(600, 300);
  await expect.poll(() => getOpacity(page)).toBe(1);
  await page.mouse.dblclick(600, 100);
  await expect.poll(() => isFullScreen(page)).toBe(true);
  await expect.poll(() => getOpacity(page)).toBe(0);
});

playerTest('the volume is kept for the next stream and the next visit', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Film');
  await page.mouse.move(600, 300);
  await page.getByTestId('volume_bar_button').nth(3).click();
  await expect.poll(() => getVolume(page)).toBe(0.4);
  await page.goBack();
  await player.play('Live');
  expect(await getVolume(page)).toBe(0.4);
  await page.reload();
  await player.play('Film');
  expect(await getVolume(page)).toBe(0.4);
});

playerTest('languages are chosen over the picture', async ({ openPlayer }) => {
  const player = await openPlayer('tablet');
  const { page } = player;
  await player.play('Film');
  await player.press('subtitles_button');
  const audio = page.getByRole('radiogroup', { name: 'Audio' });
  const other = audio.getByRole('radio', { checked: false });
  const chosen = await other.innerText();
  await other.click();
  await expect(audio).toBeHidden();
  await player.press('subtitles_button');
  await expect(audio.getByRole('radio', { name: chosen })).toBeChecked();
});

const boxOf = async (locator: Locator) => {
  await expect(locator).toBeVisible();
  // Subtitles that move are drawn anew. In between they are nowhere, which is no place to compare.
  const { y, height } = (await locator.boundingBox()) ?? { y: Number.NaN, height: 0 };
  return { top: y, bottom: y + height };
};

/** How many seconds of the film are there to come: a paused player asks for no more than 10. */
const getReserve = (page: Page) =>
  page.evaluate(() => {
    const video = document.querySelector('video');
    return video?.buffered.length ? video.buffered.end(0) - video.currentTime : 0;
  });

playerTest('subtitles come in a paused film, above the controls', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Film');
  await player.press('pause_button');
  await expect.poll(() => getReserve(page)).toBeGreaterThanOrEqual(10);
  await player.press('subtitles_button');
  const subtitles = page.getByRole('radiogroup', { name: 'Subtitles' });
  await subtitles.getByRole('radio', { name: 'English' }).click();
  const text = page.getByText(/^Film 1001/);
  const bar = await boxOf(page.getByTestId('seeker'));
  await expect.poll(async () => (await boxOf(text)).bottom).toBeLessThan(bar.top);
  await player.press('play_button');
  await expect.poll(async () => (await boxOf(text)).bottom).toBeGreaterThan(bar.top);
});

playerTest('on a phone a message lies over no button', async ({ openPlayer }) => {
  const player = await openPlayer('phone');
  const { page } = player;
  await page.setViewportSize({ width: 800, height: 360 });
  await player.play('With rules for ads');
  await player.press('pause_button');
  const message = page.getByRole('alert');
  const volume = await boxOf(page.getByTestId('volume_up_button'));
  const bar = await boxOf(page.getByTestId('current_time'));
  await expect.poll(async () => (await boxOf(message)).bottom).toBeLessThanOrEqual(bar.top);
  expect((await boxOf(message)).top).toBeGreaterThanOrEqual(volume.bottom);
  await player.press('subtitles_button');
  await expect(page.getByTestId('player_panel')).toBeVisible();
  await expect(message).toBeHidden();
});

playerTest('a browser that wants a touch first shows Play', async ({ openPlayer }) => {
  const player = await openPlayer('phone');
  const { page } = player;
  await page.evaluate(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = async () => {
      HTMLMediaElement.prototype.play = play;
      throw new DOMException('No touch yet', 'NotAllowedError');
    };
  });
  await player.open('Film');
  await page.getByTestId('play_button').click();
  await player.waitForPicture();
});

playerTest('upright, the small guide names its switch in full', async ({ openPlayer }) => {
  const player = await openPlayer('phone', 'family');
  await player.open('Live');
  await player.page.keyboard.type('0042');
  await player.waitForPicture();
  await player.press('player_epg_button');
  const label = player.page.getByTestId('player_panel').getByText('Jen oblíbené');
  await expect(label).toBeVisible();
  const isCut = await label.evaluate((text) => text.scrollHeight > text.clientHeight);
  expect(isCut).toBe(false);
});
