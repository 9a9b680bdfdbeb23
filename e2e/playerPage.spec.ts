import { shiftClock } from './support/clocks.ts';
import { type PlayerScreen, playerTest } from './support/playerScreen.ts';
import { expect, test } from './support/test.ts';

const SECOND = 1000;

playerTest(
  'everything plays, and the browser leads back to the page below',
  async ({ openPlayer }) => {
    const player = await openPlayer('web');
    const { page } = player;
    const address = page.url();
    for (const name of ['Live', 'Archive', 'Recording', 'Film', 'Trailer', 'Episode']) {
      await player.play(name);
      await page.goBack();
      await expect(page.getByTestId('player')).toHaveCount(0);
      await expect(page.getByTestId('play_panel')).toBeVisible();
    }
    expect(page.url()).toBe(address);
    // A film, unlike its trailer, counts as seen from its first picture on.
    const events = await player.requests('/events');
    expect(events.map(({ body }) => body?.eventType)).not.toContain('CONTINUE_WATCHING_VOD');
  },
);

playerTest(
  'live television can be paused, rewound and left for the archive',
  async ({ openPlayer }) => {
    const player = await openPlayer('web');
    const { page } = player;
    await player.play('Live');
    expect(await player.lastStream()).toMatchObject({ service: 'LIVE', id: '1' });

    await player.press('pause_button');
    const pausedAt = await page.evaluate(() => Date.now());
    // Controls stay for as long as the picture stands.
    await page.waitForTimeout(4 * SECOND);
    await player.press('play_button');
    await player.waitForPicture();
    const paused = await player.lastStream();
    expect(paused).toMatchObject({ service: 'ARCHIVE' });
    // The picture is some seconds behind the clock.
    expect(Math.abs(Number(paused?.startTime) - pausedAt)).toBeLessThan(40 * SECOND);

    await player.press('live_tv_button');
    // The old picture stays until the new one moves.
    await expect(page.getByTestId('live_tv_button')).toHaveCount(0);
    await player.waitForPicture();
    expect(await player.lastStream()).toMatchObject({ service: 'LIVE' });

    // The bar spans the programme, whose beginning the live window no longer has.
    await player.pressBar(0.002);
    await expect.poll(async () => (await player.lastStream())?.service).toBe('ARCHIVE');
    await expect.poll(() => player.position()).toBeLessThan(60);
    await player.waitForPicture();
  },
);

playerTest.describe('the next programme of a live channel', () => {
  // The viewer is always some seconds behind the clock.
  playerTest.slow();

  async function openBeforeEnd(player: PlayerScreen) {
    await player.play('Live, shortly before its end');
    return player.title().innerText();
  }

  playerTest('takes over the stream and the title', async ({ openPlayer }) => {
    const player = await openPlayer('web');
    const before = await openBeforeEnd(player);
    const { length } = await player.requests('/v2/television/stream-url');
    await expect(player.title()).not.toHaveText(before, { timeout: 60 * SECOND });
    await player.waitForPicture();
    expect(await player.requests('/v2/television/stream-url')).toHaveLength(length);
  });

  playerTest('waits for the PIN, and without it the player closes', async ({ openPlayer }) => {
    const player = await openPlayer('web', 'family');
    const { page } = player;
    await openBeforeEnd(player);
    await page.route('**/v2/television/detail*', async (route) => {
      const response = await route.fetch();
      const json = await response.json();
      json.schedule.program.programValue.ao = true;
      await route.fulfill({ response, json });
    });
    await expect(page.getByTestId('pin_input_0')).toBeVisible({ timeout: 60 * SECOND });
    expect(await page.evaluate(() => document.querySelector('video')?.muted)).toBe(true);
    await page.getByRole('dialog').getByTestId('close_button').click();
    await expect(page.getByTestId('player')).toHaveCount(0);
  });
});

playerTest('a swipe changes the channel', async ({ openPlayer }) => {
  const player = await openPlayer('phone');
  const { page } = player;
  await player.play('Live');
  const before = await player.title().innerText();
  // Below the buttons in the middle.
  await page.mouse.move(100, 580);
  await page.mouse.down();
  await page.mouse.move(320, 580, { steps: 8 });
  await page.mouse.up();
  await expect(player.title()).not.toHaveText(before);
  await player.waitForPicture();
  expect(await player.lastStream()).toMatchObject({ service: 'LIVE', id: '2' });
  await expect(player.title()).not.toHaveText(before);
});

playerTest('every refusal has words and a way out', async ({ openPlayer }) => {
  const player = await openPlayer('phone');
  const { page } = player;
  for (const { name, text } of [
    { name: 'Too many devices', text: 'Too many devices' },
    { name: 'No package', text: 'This is not part of your packages.' },
    { name: 'Downloaded', text: 'Something went wrong' },
  ]) {
    await player.open(name);
    await expect(page.getByRole('dialog')).toContainText(text);
    await page.getByTestId('confirm_button').click();
    await expect(page.getByTestId('player')).toHaveCount(0);
  }
  await player.open('Not signed in');
  await page.getByTestId('confirm_button').click();
  await expect(page).toHaveURL(/\/Login\?/);
  await expect(page.getByTestId('player')).toHaveCount(0);
  // The player has left no step of its own in the history.
  await page.goBack();
  await expect(page).toHaveURL(/\/home\?/);
  await expect(page.getByTestId('play_panel')).toBeVisible();
});

playerTest('who stopped in the middle goes on there, or begins anew', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await page.getByRole('switch', { name: 'Offer to go on' }).click();
  await player.open('Film seen in part');
  await page.getByTestId('continue_button').click();
  await player.waitForPicture();
  expect(await player.position()).toBeGreaterThan(30);
  await page.goBack();
  await player.open('Film seen in part');
  await page.getByTestId('restart_button').click();
  await player.waitForPicture();
  expect(await player.position()).toBeLessThan(30);
});

playerTest(
  'mobile data: a warning first, and a loss of the network ends nothing',
  async ({ openPlayer }) => {
    const player = await openPlayer('phone');
    const { page } = player;
    const connect = (connection: 'wifi' | 'cellular' | 'none') =>
      page.evaluate((name) => window.__platform?.network.setConnection(name), connection);

    await player.play('Film');
    await connect('cellular');
    await page.getByTestId('notice_play_button').click();
    await player.waitForPicture();

    const position = await player.position();
    await connect('none');
    await page.context().setOffline(true);
    const retry = page.getByTestId('retry_button');
    await expect(retry).toBeVisible({ timeout: 50 * SECOND });
    await page.context().setOffline(false);
    await connect('wifi');
    await expect(retry).toBeHidden();
    await player.waitForPicture();
    expect(await player.position()).toBeGreaterThan(position);
  },
);

playerTest('whoever waits for a picture is told why', async ({ openPlayer, demo }) => {
  const player = await openPlayer('phone');
  const { page } = player;
  const connect = (connection: 'wifi' | 'none') =>
    page.evaluate((name) => window.__platform?.network.setConnection(name), connection);
  const words = page.getByRole('alert').filter({ hasText: 'Still trying' });
  let answer = () => {};
  const gate = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/v2/television/stream-url*', async (route) => {
    await gate;
    await route.continue();
  });

  await player.open('Film');
  await expect(page.getByTestId('back_button')).toBeVisible();
  await connect('none');
  await expect(page.getByTestId('retry_button')).toBeVisible();
  await connect('wifi');
  await expect(page.getByTestId('retry_button')).toBeHidden();
  await expect(words).toBeVisible();
  answer();
  await player.waitForPicture();
  await expect(words).toBeHidden();

  await demo.control('POST', 'rules', { path: '/streams/*', status: 500 });
  await expect(words).toBeVisible();
  // The controls stay, and with them the way out.
  await expect(page.getByTestId('pause_button')).toHaveCount(0);
  await demo.control('DELETE', 'rules');
  await expect(words).toBeHidden();
  await player.waitForPicture();
});

playerTest('without the network a player not yet fetched says so', async ({ openPlayer, page }) => {
  const chunk = /\/AppPlayer[^/]*\.js/;
  await page.route(chunk, (route) => route.abort());
  const player = await openPlayer('web');
  await player.open('Film');
  await expect(page.getByRole('dialog')).toContainText('You are offline');
  await page.unroute(chunk);
  await page.getByTestId('confirm_button').click();
  await player.waitForPicture();
});

playerTest(
  'live television is recorded over the picture, and can be paused afterwards',
  async ({ openPlayer }) => {
    const player = await openPlayer('tablet');
    const { page } = player;
    await player.play('Live');
    const panel = page.getByTestId('player_panel');
    await player.press('recordIcon_button');
    await expect(panel).toBeVisible();
    // The back key of the tablet leaves the panel, not the player.
    await page.keyboard.press('Escape');
    await expect(panel).toHaveCount(0);
    await expect(page.getByTestId('recordIcon_button')).toBeFocused();

    await player.press('recordIcon_button');
    await panel.getByRole('button', { name: 'Record', exact: true }).click();
    await expect(panel).toHaveCount(0);
    await player.waitForPicture();
    await player.press('pause_button');
    await player.press('play_button');
    await expect.poll(() => player.lastStream()).toMatchObject({ service: 'ARCHIVE' });
    await player.waitForPicture();

    await player.press('recordIcon_button');
    await panel.getByRole('button', { name: 'Cancel recording' }).click();
    await expect(panel).toHaveCount(0);
  },
);

playerTest('an episode leads to the next one', async ({ openPlayer }) => {
  const player = await openPlayer('tablet');
  const { page } = player;
  await player.play('Episode');
  const before = await player.title().innerText();
  await player.pressBar(0.998);
  await player.press('play_button');
  await expect(page.getByTestId('play_next_button')).toBeVisible();
  await expect(player.title()).not.toHaveText(before);
  await player.waitForPicture();
  expect(await player.position()).toBeLessThan(60);

  // Whoever is at the end at once sees it, too.
  const second = await player.title().innerText();
  await player.dragToEnd();
  await expect(page.getByTestId('play_next_button')).toBeVisible();
  await expect(player.title()).not.toHaveText(second);
});

playerTest('the next episode waits for a finger on the bar', async ({ openPlayer }) => {
  const player = await openPlayer('tablet');
  const { page } = player;
  await player.play('Episode');
  const title = await player.title().innerText();
  await player.pressBar(0.998);
  const bar = await page.getByTestId('player_seeker').boundingBox();
  if (!bar) throw new Error('There is no seek bar');
  await page.mouse.move(bar.x + bar.width / 2, bar.y + bar.height / 2);
  await page.mouse.down();
  await player.press('play_button');
  const hasEnded = () => page.evaluate(() => document.querySelector('video')?.ended);
  await expect.poll(hasEnded).toBe(true);
  const next = page.getByTestId('play_next_button');
  await expect(next).toHaveCount(0);
  await page.mouse.up();
  await expect.poll(hasEnded).toBe(false);
  await expect(next).toHaveCount(0);
  await expect(player.title()).toHaveText(title);
  expect(await player.position()).toBeGreaterThan(600);
});

playerTest('another channel is chosen beside the picture', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Live');
  const before = await player.title().innerText();
  const panel = page.getByTestId('player_panel');
  await player.press('player_epg_button');
  await panel.getByTestId('close_detail_button').click();
  await expect(panel).toHaveCount(0);
  await player.press('player_epg_button');
  await panel.getByRole('button', { name: 'News', exact: true }).click();
  await expect(player.title()).not.toHaveText(before);
  await player.waitForPicture();
  expect(await player.lastStream()).toMatchObject({ service: 'LIVE', id: '7' });
});

playerTest('a pause behind advertisements goes on where it was', async ({ openPlayer }) => {
  const player = await openPlayer('web');
  const { page } = player;
  await player.play('Live');
  await player.press('player_epg_button');
  const panel = page.getByTestId('player_panel');
  await panel.getByRole('button', { name: 'Second', exact: true }).click();
  await expect.poll(() => player.lastStream()).toMatchObject({ service: 'LIVE', id: '2' });
  await player.waitForPicture();
  await player.press('pause_button');
  await player.press('play_button');
  await expect.poll(() => player.lastStream()).toMatchObject({ service: 'ARCHIVE' });
  await player.waitForPicture();
  // The programme has run for 40 minutes, and its first advertisement came after 10.
  expect(await player.position()).toBeGreaterThan(39 * 60);
});

playerTest('a clock that is ahead leaves live television live', async ({ openPlayer, page }) => {
  await shiftClock(page, 2 * 3600 * SECOND);
  const player = await openPlayer('web');
  await player.play('Live');
  expect(await player.lastStream()).toMatchObject({ service: 'ARCHIVE' });
  await player.press('live_tv_button');
  await expect.poll(() => player.lastStream()).toMatchObject({ service: 'LIVE', id: '1' });
  await player.waitForPicture();

  await player.press('player_epg_button');
  const panel = page.getByTestId('player_panel');
  await panel.getByRole('button', { name: 'News', exact: true }).click();
  await expect.poll(() => player.lastStream()).toMatchObject({ service: 'LIVE', id: '7' });
  await player.waitForPicture();
});

test('once the app has come to rest, the engine is there before the first press', async ({
  page,
  start,
}) => {
  const engine = page.waitForResponse(/shaka-player[^/]*\.js$/);
  await start('web', { login: 'viewer' });
  expect((await engine).ok()).toBe(true);
});

playerTest(
  'the small player pauses, goes by a swipe, and grows by a tap',
  async ({ openPlayer }) => {
    const player = await openPlayer('phone');
    const { page } = player;
    const small = page.getByTestId('miniplayer');
    await page.getByRole('switch', { name: 'In the small player' }).click();
    await player.play('Film');
    await small.getByTestId('play/pause_button').click();
    await expect(page.locator('video')).toHaveJSProperty('paused', true);

    await small.hover({ position: { x: 20, y: 20 } });
    const box = await small.boundingBox();
    if (!box) throw new Error('There is no small player');
    await page.mouse.down();
    await page.mouse.move(box.x + box.width - 20, box.y + 20, { steps: 8 });
    await page.mouse.up();
    await expect(page.locator('video')).toHaveCount(0);

    await player.play('Live');
    await small.click({ position: { x: 20, y: 20 } });
    await expect(page.getByTestId('player')).toBeVisible();
    await player.waitForPicture();
  },
);
