import type { Page } from '@playwright/test';
import { setEvening } from './support/clocks.ts';
import { expect, test } from './support/test.ts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

interface Point {
  x: number;
  y: number;
}

/** The page for those who build the app: it plays one stream of each kind and lists all events. */
class PlayerPage {
  readonly page: Page;

  constructor(page: Page) {
    this.page = page;
  }

  async choose(name: string) {
    await this.page.getByRole('button', { name, exact: true }).click();
  }

  /** Opens a stream and waits until its picture moves. */
  async play(name: string) {
    await this.choose(name);
    const before = await this.count('playing');
    await expect.poll(() => this.count('playing')).toBeGreaterThan(before);
    const { position } = await this.times();
    await expect.poll(async () => (await this.times()).position).toBeGreaterThan(position);
  }

  /** Position and length in ms, and the wall-clock moment of the position. */
  async times() {
    const text = await this.page.getByTestId('player-times').innerText();
    const [position = 0, duration = 0] = [
      ...text.matchAll(/(\d+):(\d\d):(\d\d)(?!\.)(?= |$)/g),
    ].map(
      ([, hours, minutes, seconds]) =>
        (Number(hours) * 60 + Number(minutes)) * MINUTE + Number(seconds) * SECOND,
    );
    return { position, duration, moment: Date.parse(text.split('·')[1]?.trim() ?? '') };
  }

  /** Oldest first. */
  async events(): Promise<string[]> {
    const text = await this.page.getByTestId('player-events').innerText();
    return text.split('\n').filter(Boolean).reverse();
  }

  async count(name: string) {
    return (await this.events()).filter((line) => line.split(' ')[0] === name).length;
  }

  /** Where a share of the seek bar lies on the page. */
  async pointOnBar(share: number): Promise<Point> {
    const box = await this.page.getByTestId('player_seeker').boundingBox();
    if (!box) throw new Error('There is no seek bar');
    return { x: box.x + box.width * share, y: box.y + box.height / 2 };
  }

  async drag(from: number, to: number) {
    const start = await this.pointOnBar(from);
    const end = await this.pointOnBar(to);
    await this.page.mouse.move(start.x, start.y);
    await this.page.mouse.down();
    await this.page.mouse.move(end.x, end.y, { steps: 12 });
  }

  /** The engine's own element; it is there while subtitles are on. */
  subtitles() {
    return this.page.locator('.shaka-text-container');
  }
}

let player: PlayerPage;
test.beforeEach(async ({ openApp, page, demo }) => {
  await setEvening(page, demo);
  player = new PlayerPage(await openApp('web', '/?player'));
});

test('live plays near the present, keeps its clock, and can be dragged out of its window', async () => {
  await player.play('Live');
  const before = await player.times();
  const now = await player.page.evaluate(() => Date.now());
  expect(Math.abs(now - before.moment)).toBeLessThan(40 * SECOND);
  await player.page.waitForTimeout(4 * SECOND);
  const after = await player.times();
  expect(after.moment - before.moment - (after.position - before.position)).toBeLessThanOrEqual(
    SECOND,
  );

  await player.choose('−10 s');
  await expect.poll(() => player.count('seeked')).toBe(1);
  expect(await player.count('seekingoutofdvr')).toBe(0);

  // The bar spans the programme, whose beginning the live window no longer has.
  await player.drag(0.1, 0);
  await player.page.mouse.up();
  await expect.poll(() => player.count('seekingoutofdvr')).toBe(1);
});

test('a drag shows pictures on its way and makes one seek', async () => {
  await player.play('Film');
  await player.drag(0.2, 0.5);
  const picture = player.page.locator('[data-test="Thumbnail-Container"] img');
  await expect(picture).toBeVisible();
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
  await expect(player.page.getByTestId('timeline')).toHaveText('00:05:00');
  expect(await player.count('seeking')).toBe(0);

  await player.page.mouse.up();
  await expect.poll(() => player.count('seeked')).toBe(1);
  expect(await player.count('seeking')).toBe(1);
  await expect(picture).toBeHidden();
  const { position } = await player.times();
  expect(Math.abs(position - 5 * MINUTE)).toBeLessThan(5 * SECOND);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a drag across the bar is no swipe of the browser', async () => {
    await player.play('Film');
    const { page } = player;
    const session = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', await player.pointOnBar(0.1));
    for (const share of [0.2, 0.4, 0.6, 0.8]) {
      await touch('touchMove', await player.pointOnBar(share));
    }
    await touch('touchEnd');
    await expect.poll(() => player.count('seeked')).toBe(1);
    const { position } = await player.times();
    expect(Math.abs(position - 8 * MINUTE)).toBeLessThan(5 * SECOND);
  });
});

for (const { stream, start, length } of [
  { stream: 'Archive at 5:00', start: 5 * MINUTE },
  { stream: 'Film at 2:00', start: 2 * MINUTE, length: 10 * MINUTE },
  { stream: 'On air from its start', start: 0 },
]) {
  test(`${stream}: begins where it was asked to`, async () => {
    await player.play(stream);
    const { position, duration } = await player.times();
    expect(position).toBeGreaterThanOrEqual(start);
    expect(position).toBeLessThan(start + 10 * SECOND);
    if (length) expect(duration).toBe(length);
    expect(await player.count('seeking')).toBe(0);
  });
}

test('audio and subtitles change to the chosen language', async () => {
  await player.play('Film');
  const audio = player.page.waitForRequest(/audio-en\/\d+/);
  await player.page.getByRole('toolbar', { name: 'Audio' }).getByText('English').click();
  await audio;
  await expect.poll(() => player.count('audiotrackchanged')).toBeGreaterThan(1);

  const subtitles = player.page.getByRole('toolbar', { name: 'Subtitles' });
  await subtitles.getByText('English').click();
  await expect(player.subtitles()).toContainText('Film 1001');
  await subtitles.getByText('Off').click();
  await expect(player.subtitles()).toHaveCount(0);
});

test('a stream that is not there gives an error with its code', async () => {
  await player.choose('Missing');
  await expect(player.page.getByRole('alert')).toContainText('F09');
});

test('a gap in the network holds the picture up for as long as it lasts', async ({ demo }) => {
  await player.play('Film');
  await demo.control('POST', 'rules', { path: '/streams/*', drop: true });
  // Out of what has been loaded already.
  await player.drag(0.1, 0.5);
  await player.page.mouse.up();
  const message = player.page.getByRole('alert');
  await expect(message).toHaveText('Waiting for the network');
  await demo.control('DELETE', 'rules');
  await expect(message).toBeHidden();
  await expect
    .poll(async () => (await player.times()).position)
    .toBeGreaterThan(5 * MINUTE + SECOND);
  expect(await player.count('loadedmetadata')).toBe(1);
});

test('a server that loses the stream for a while is asked until it has it again', async ({
  demo,
}) => {
  await player.play('Film');
  let refusals = 0;
  player.page.on('response', (response) => {
    if (response.status() === 404) refusals += 1;
  });
  await demo.control('POST', 'rules', { path: '/streams/*', status: 404 });
  await player.drag(0.1, 0.5);
  await player.page.mouse.up();
  // More often than there are qualities.
  await expect.poll(() => refusals).toBeGreaterThan(12);
  await demo.control('DELETE', 'rules');
  await expect
    .poll(async () => (await player.times()).position)
    .toBeGreaterThan(5 * MINUTE + SECOND);
  expect(await player.count('loadedmetadata')).toBe(1);
});

test('an address that has become void ends playback; play goes on from there', async ({ demo }) => {
  await player.play('Film at 2:00');
  await demo.control('POST', 'rules', { path: '/streams/*', status: 410 });
  await player.choose('+10 s');
  await player.choose('+10 s');
  await expect(player.page.getByRole('alert')).toContainText('F09');
  const { position } = await player.times();
  expect(position).toBeGreaterThanOrEqual(2 * MINUTE);
  await demo.control('DELETE', 'rules');
  await player.choose('Play');
  await expect.poll(async () => (await player.times()).position).toBeGreaterThan(position);
  expect((await player.times()).position).toBeLessThan(position + 10 * SECOND);
});

test('a programme on air can be dragged up to the present, which means live', async () => {
  await player.play('On air from its start');
  await player.drag(0, 1);
  await player.page.mouse.up();
  await expect.poll(() => player.count('seeked')).toBe(1);
  expect(await player.count('seekingoutofdvr')).toBe(0);
  const isLive = () =>
    player.page.evaluate(() =>
      (
        globalThis as unknown as { developmentPlayer: { isOnLiveEdge(): boolean } }
      ).developmentPlayer.isOnLiveEdge(),
    );
  expect(await isLive()).toBe(true);
});

test('a stream left in the middle of an ad and a seek leaves nothing behind', async () => {
  await player.play('Film with ads');
  // Over both ads: the last is played first, and the way back is remembered.
  await player.drag(0.1, 0.9);
  await player.page.mouse.up();
  await expect.poll(() => player.count('adbreakstarted')).toBe(1);
  await player.choose('−10 s');
  await player.choose('Stop');
  await expect.poll(() => player.count('adbreakended')).toBe(1);

  const requests: string[] = [];
  player.page.on('request', (request) => requests.push(request.url()));
  await player.page.waitForTimeout(3 * SECOND);
  expect(requests.filter((url) => url.includes('/streams/'))).toEqual([]);

  const seeks = await player.count('seeking');
  await player.play('Film');
  await player.page.waitForTimeout(2 * SECOND);
  expect((await player.times()).position).toBeLessThan(20 * SECOND);
  expect(await player.count('seeking')).toBe(seeks);
  expect(await player.count('adbreakstarted')).toBe(1);
});

test('advertisements of a session play first, and their steps are told to who sells them', async ({
  demo,
}) => {
  await player.play('Film with an ad session');
  expect(await player.count('adbreakstarted')).toBe(1);
  const readBeacons = async () => {
    const requests = (await demo.control('GET', 'requests')) as { path: string }[];
    const names = requests.map(({ path }) => /^\/beacon\/.*\/ad-1\/(\w+)$/.exec(path)?.[1]);
    return names.filter(Boolean);
  };
  await expect
    .poll(readBeacons, { timeout: 10 * SECOND })
    .toEqual(['verificationNotExecuted', 'impression', 'start', 'firstQuartile']);
});
