import type { Page } from '@playwright/test';
import type { DemoProcess } from '../../scripts/demoProcess.ts';
import { setEvening } from './clocks.ts';
import { expect, type FaceName, test } from './test.ts';

export interface SentRequest {
  path: string;
  method: string;
  query: Record<string, string>;
  body?: { eventType?: string; eventParams?: Record<string, unknown> };
}

const SECOND = 1000;

/** The player over the app, opened from the page that starts one item of each kind. */
export class PlayerScreen {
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
    if (!this.page.url().includes('device=')) await this.waitForKeys();
  }

  /** The controls may come after the picture. They take the keys from what opened the player. */
  private async waitForKeys() {
    await expect
      .poll(() => this.page.evaluate(() => document.activeElement === document.body))
      .toBe(true);
  }

  /** One picture, and it moves. */
  async waitForPicture() {
    await expect(this.page.locator('video')).toHaveCount(1);
    // The next stream may take over in between, and begin further back.
    let last = Number.POSITIVE_INFINITY;
    await expect
      .poll(async () => {
        const before = last;
        last = await this.position();
        return last > before;
      })
      .toBe(true);
  }

  position() {
    return this.page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
  }

  /** By keyboard: a mouse would have to be faster than the controls go away. */
  async press(testId: string) {
    await this.page.getByTestId(testId).press('Enter');
  }

  /** A paused player keeps its controls, so that no press comes too late. */
  private async findBar() {
    await this.press('pause_button');
    const seeker = this.page.getByTestId('player_seeker');
    await expect(seeker).toBeVisible();
    const bar = await seeker.boundingBox();
    if (!bar) throw new Error('There is no seek bar');
    return bar;
  }

  async pressBar(share: number) {
    const bar = await this.findBar();
    await this.page.mouse.click(bar.x + bar.width * share, bar.y + bar.height / 2);
  }

  /** While it plays: the controls stay for as long as the bar is held. */
  async dragToEnd() {
    const { x, y, width, height } = await this.findBar();
    const { mouse } = this.page;
    await mouse.move(x + width / 2, y + height / 2);
    await mouse.down();
    await this.press('play_button');
    await mouse.move(x + width, y + height / 2, { steps: 4 });
    await mouse.up();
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

/** Journeys that begin at the page which starts one item of each kind. */
export const playerTest = test.extend<{
  openPlayer: (face: FaceName, login?: string) => Promise<PlayerScreen>;
}>({
  openPlayer: async ({ start, page, demo }, use, testInfo) => {
    // Decoding video takes most of a busy machine's time.
    testInfo.slow();
    await use(async (face, login = 'viewer') => {
      await setEvening(page, demo);
      await start(face, { login }, '/?play');
      // The whole app starts first.
      await expect(page.getByTestId('play_panel')).toBeVisible({ timeout: 45 * SECOND });
      return new PlayerScreen(page, demo);
    });
  },
});
