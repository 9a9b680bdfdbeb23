import type { Page } from '@playwright/test';
import type { DemoProcess } from '../scripts/demoProcess.ts';
import { expect, type FaceName, test } from './support/test.ts';

const SECOND = 1000;

interface SentRequest {
  path: string;
  method: string;
  query: Record<string, string>;
  body?: { eventType?: string; eventParams?: Record<string, unknown> };
}

/** The player over the app, opened from the page that starts one item of each kind. */
class PlayerScreen {
  readonly page: Page;
  readonly demo: DemoProcess;

  constructor(page: Page, demo: DemoProcess) {
    this.page = page;
    this.demo = demo;
  }

  async open(name: string) {
    await this.page.getByRole('button', { name, exact: true }).click();
  }

  /** Opens an item and waits until its picture moves. */
  async play(name: string) {
    await this.open(name);
    await this.waitForPicture();
  }

  /** One picture, and it moves. */
  async waitForPicture() {
    await expect(this.page.locator('video')).toHaveCount(1);
    const before = await this.position();
    await expect.poll(() => this.position()).toBeGreaterThan(before);
  }

  position() {
    return this.page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
  }

  /** By keyboard: a mouse would have to be faster than the controls go away. */
  async press(testId: string) {
    await this.page.getByTestId(testId).press('Enter');
  }

  title() {
    return this.page.getByTestId('playback_title');
  }

  async requests(path: string): Promise<SentRequest[]> {
    const all = (await this.demo.control('GET', 'requests')) as SentRequest[];
    return all.filter((request) => request.path === path);
  }

  async lastStream() {
    const requests = await this.requests('/v2/television/stream-url');
    return requests.at(-1)?.query;
  }
}

const playerTest = test.extend<{
  openPlayer: (face: FaceName, login?: string) => Promise<PlayerScreen>;
}>({
  openPlayer: async ({ start, demo }, use) => {
    await use(async (face, login = 'viewer') => {
      const page = await start(face, { login }, '/?play');
      await expect(page.getByTestId('play_panel')).toBeVisible();
      return new PlayerScreen(page, demo);
    });
  },
});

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
    const pausedAt = Date.now();
    // Controls stay for as long as the picture stands.
    await page.waitForTimeout(4 * SECOND);
    await player.press('play_button');
    await player.waitForPicture();
    const paused = await player.lastStream();
    expect(paused).toMatchObject({ service: 'ARCHIVE' });
    // The picture is some seconds behind the clock.
    expect(Math.abs(Number(paused?.startTime) - pausedAt)).toBeLessThan(40 * SECOND);

    await player.press('live_tv_button');
    await player.waitForPicture();
    expect(await player.lastStream()).toMatchObject({ service: 'LIVE' });

    // The bar spans the programme, whose beginning the live window no longer has.
    const bar = await page.getByTestId('player_seeker').boundingBox();
    if (!bar) throw new Error('There is no seek bar');
    await page.mouse.move(bar.x + bar.width / 2, bar.y - 40);
    await page.mouse.click(bar.x + 2, bar.y + bar.height / 2);
    await expect.poll(async () => (await player.lastStream())?.service).toBe('ARCHIVE');
    await player.waitForPicture();
    expect(await player.position()).toBeLessThan(60);
  },
);
