import type { Page, Route } from '@playwright/test';
import type { PlayerInstance } from '../src/player/core/playerInstance.ts';
import { JUST_AFTER_CHANGE, setEvening } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const tile = (page: Page, rail: string, place: number) =>
  page.getByTestId(`rail_${rail}_asset_${place}`);

/** A key brings the controls, and leaves those alone that are there. */
async function pressControl(page: Page, name: string | RegExp) {
  await page.keyboard.press('Tab');
  await button(page, name).last().click();
}

async function clickBar(page: Page, share: number) {
  await page.keyboard.press('Tab');
  const bar = await page.getByTestId('player_seeker').boundingBox();
  if (!bar) throw new Error('There is no seek bar');
  await page.mouse.click(bar.x + bar.width * share, bar.y + bar.height / 2);
}

const readPlayer = (page: Page) =>
  page.evaluate(() => {
    const { developmentPlayer } = globalThis as unknown as { developmentPlayer: PlayerInstance };
    const { live, growing, paused, currentTime, source } = developmentPlayer;
    return { live, growing, paused, currentTime, url: source?.url ?? '' };
  });

/** Until the tracks of a stream are known, the buttons of the footer move aside for one more. */
const waitForTracks = (page: Page, address: string) =>
  expect
    .poll(async () => {
      const { url, currentTime } = await readPlayer(page);
      return url.includes(address) && currentTime > 0;
    })
    .toBe(true);

/** A programme on air plays from its start. */
async function expectBeginning(page: Page) {
  await expect.poll(() => readPlayer(page)).toMatchObject({ growing: true, paused: false });
  await expect.poll(async () => (await readPlayer(page)).currentTime).toBeLessThan(60_000);
}

async function goToLive(page: Page) {
  await pressControl(page, 'Go to live');
  await expect.poll(() => readPlayer(page)).toMatchObject({ live: true, paused: false });
}

async function changeTrial(page: Page, change: () => Promise<void>) {
  await button(page, 'Settings').click();
  await button(page, 'Player on trial').click();
  await change();
  await button(page, 'Back').last().click();
  await expect(button(page, 'Back')).toHaveCount(1);
  await button(page, 'Back').click();
}

test('live television leads to the next channel, to the beginning of its programme and back', async ({
  openApp,
  page: opened,
  demo,
}) => {
  await setEvening(opened, demo);
  const page = await openApp('web', '/?kit');
  await tile(page, 'on-air', 1).click();
  await expect(page.getByTestId('asset_title')).not.toHaveText('');
  await pressControl(page, 'Next channel');
  await expect.poll(async () => (await readPlayer(page)).url).toContain('/live/2/');
  await pressControl(page, 'Previous channel');
  await expect.poll(async () => (await readPlayer(page)).url).toContain('/live/1/');
  await expect(button(page, 'Pause')).toBeVisible();

  await pressControl(page, 'Restart');
  await expectBeginning(page);
  await goToLive(page);
});

test('live television is dragged back to the beginning of its programme, and that to the present', async ({
  openApp,
  page: opened,
  demo,
}) => {
  await setEvening(opened, demo);
  const page = await openApp('web', '/?kit');
  await tile(page, 'on-air', 1).click();
  await expect(button(page, 'Pause')).toBeVisible();
  // The bar is that of the programme from here on.
  await expect(page.getByTestId('elapsed_time')).toHaveText('17:05');
  const title = page.getByTestId('asset_title');
  const programme = await title.innerText();
  await clickBar(page, 0);
  await expectBeginning(page);
  await expect(title).toHaveText(programme);
  await clickBar(page, 0.99);
  await goToLive(page);
});

test('live television is dragged back to the beginning of a programme that has just ended', async ({
  openApp,
  page: opened,
  demo,
}) => {
  await setEvening(opened, demo, JUST_AFTER_CHANGE);
  const page = await openApp('web', '/?kit');
  await tile(page, 'on-air', 1).click();
  await expect(page.getByTestId('elapsed_time')).toHaveText('17:05');
  const title = page.getByTestId('asset_title');
  const present = await title.innerText();
  await page.evaluate((minute) => {
    const { developmentPlayer } = globalThis as unknown as { developmentPlayer: PlayerInstance };
    developmentPlayer.seek((developmentPlayer.timeshiftRange?.end ?? 0) - minute);
  }, 60_000);
  await expect(page.getByTestId('elapsed_time')).toHaveText('16:05');
  await expect(title).not.toHaveText(present);
  await clickBar(page, 0);
  await expect.poll(() => readPlayer(page)).toMatchObject({ live: false, paused: false });
  expect((await readPlayer(page)).currentTime).toBeLessThan(20_000);
});

test('what a phone says about a failure leaves the buttons around it free', async ({ openApp }) => {
  const page = await openApp('phone', '/?kit');
  await tile(page, 'films', 1).click();
  await page.route(/\.m3u8/, (route) => route.fulfill({ status: 404 }));
  await button(page, 'Play').last().click();
  const message = await button(page, 'Try again').boundingBox();
  const names = ['10 seconds back', 'Play', '10 seconds ahead'];
  for (const name of names) {
    const { y = 0, height = 0 } = (await button(page, name).last().boundingBox()) ?? {};
    expect(y + height).toBeLessThan(message?.y ?? 0);
  }
  await pressControl(page, 'Related');
  await expect(button(page, 'Close')).toBeVisible();
});

test('a programme on air plays on when the quality falls while its playlists are on their way', async ({
  openApp,
  page: opened,
  demo,
}) => {
  await setEvening(opened, demo);
  const page = await openApp('web', '/?kit');
  await tile(page, 'on-air', 1).click();
  await pressControl(page, 'Restart');
  await expect.poll(() => readPlayer(page)).toMatchObject({ growing: true, paused: false });
  await expect.poll(async () => (await readPlayer(page)).currentTime).toBeGreaterThan(1000);

  const held: Route[] = [];
  let isHolding = true;
  await page.route(/(audio|video)-\w+\.m3u8$/, async (route) => {
    if (isHolding) held.push(route);
    else await route.continue();
  });
  await expect.poll(() => held.length).toBe(2);
  // The engine leaves a quality of which the device shows too few pictures.
  await page.evaluate(() => {
    let frames = 1e6;
    HTMLVideoElement.prototype.getVideoPlaybackQuality = () => {
      frames += 100;
      return {
        corruptedVideoFrames: 0,
        creationTime: 0,
        droppedVideoFrames: frames,
        totalVideoFrames: frames,
      };
    };
  });
  await expect.poll(() => held.length).toBe(4);
  const [first, second, ...later] = held;
  await Promise.all([first?.continue(), second?.continue()]);
  // Now the engine knows no playlist, and so no end.
  await expect
    .poll(() => page.evaluate(() => document.querySelector('video')?.duration))
    .toBe(Number.POSITIVE_INFINITY);
  isHolding = false;
  await Promise.all(later.map((route) => route.continue()));
  await expect
    .poll(() => page.evaluate(() => document.querySelector('video')?.duration))
    .toBeLessThan(Number.POSITIVE_INFINITY);

  const aim = 20 * 60_000;
  await page.evaluate((position) => {
    const { developmentPlayer } = globalThis as unknown as { developmentPlayer: PlayerInstance };
    developmentPlayer.seek(position);
  }, aim);
  await expect.poll(async () => (await readPlayer(page)).currentTime).toBeGreaterThan(aim + 1000);
});

test('whoever watches the last episode sees those before it, in a window that nearly holds all', async ({
  openApp,
}) => {
  const page = await openApp('web', '/?kit');
  await tile(page, 'series', 1).click();
  await button(page, 'Play series').click();
  await waitForTracks(page, '/film/701010001/');
  await pressControl(page, 'All episodes');
  await page.getByText('8. ').click();
  await waitForTracks(page, '/film/701010008/');
  // Which of them were missing was a matter of chance.
  for (const width of [1291, 1297, 1303, 1309, 1315, 1339]) {
    await page.setViewportSize({ width, height: 800 });
    await pressControl(page, 'All episodes');
    await expect(page.getByText(/^\d\. /)).toHaveCount(8);
    await expect(page.getByText('8. ')).toBeInViewport({ ratio: 1 });
    await button(page, 'Close').last().click();
  }
});

test('the next episode begins during the credits', async ({ openApp }) => {
  const page = await openApp('web', '/?kit');
  await changeTrial(page, () => page.getByRole('switch', { name: 'Near the end' }).click());
  await tile(page, 'series', 1).click();
  await button(page, /^Play/).last().click();
  await button(page, /^Next episode in/).click();
  await expect.poll(async () => (await readPlayer(page)).url).toContain('/film/701010002/');
  await expect(page.getByTestId('asset_metadata')).toContainText('S1 E2');
});

test('what is blocked while it plays stops until the PIN unlocks it', async ({ openApp }) => {
  const page = await openApp('phone', '/?kit');
  await changeTrial(page, () => button(page, 'Age').click());
  await tile(page, 'on-air', 1).click();
  await button(page, 'Unlock').click();
  expect(await readPlayer(page)).toMatchObject({ paused: true });
  await expect(page.getByRole('textbox').first()).toBeFocused();
  await page.keyboard.type('1234');
  await expect.poll(() => readPlayer(page)).toMatchObject({ paused: false });
  await expect(button(page, 'Unlock')).toHaveCount(0);
});

test('an advertisement can be skipped; a stream that failed plays once it is tried again', async ({
  openApp,
  demo,
}) => {
  const page = await openApp('web', '/?kit');
  await tile(page, 'picks', 7).click();
  await demo.control('POST', 'rules', { path: '/ads/v1/master/*', status: 404, times: 1 });
  await button(page, 'Play').last().click();
  await button(page, 'Try again').click();
  await button(page, 'Skip ads').click();
  await expect.poll(async () => (await readPlayer(page)).currentTime).toBeGreaterThan(15_000);
});

test('a remote control pauses, goes on and leaves', async ({ openApp }) => {
  const page = await openApp('web', '/?kit&tv');
  await tile(page, 'on-air', 1).focus();
  await page.keyboard.press('Enter');
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  await page.keyboard.press('ArrowDown');
  await expect(button(page, 'Pause')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect.poll(() => readPlayer(page)).toMatchObject({ paused: true });

  await button(page, 'Audio & subtitles').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('radio').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(page.locator('video')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(page.locator('video')).toHaveCount(0);
});
