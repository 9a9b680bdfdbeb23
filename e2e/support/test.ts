import { test as base, type Page } from '@playwright/test';
import { type DemoProcess, startDemo } from '../../scripts/demoProcess.ts';
import { type StoredStart, storeStart } from './storedLogin.ts';

export type FaceName = 'phone' | 'tablet' | 'web';

const SIZES: Record<FaceName, { width: number; height: number }> = {
  phone: { width: 390, height: 844 },
  tablet: { width: 1180, height: 820 },
  web: { width: 1440, height: 900 },
};

interface Fixtures {
  /** Opens the app as one of its faces, against this worker's own back end. */
  openApp(face: FaceName, address?: string): Promise<Page>;
  /** The same, on a device that was used before. */
  start(face: FaceName, stored?: StoredStart, address?: string): Promise<Page>;
  /** Fails the journey on an error that nobody caught. */
  noErrors: undefined;
}

/** Journeys through the whole app. Each worker has a demo back end of its own, reset for each test. */
export const test = base.extend<Fixtures, { demo: DemoProcess }>({
  demo: [
    async ({ browserName: _ }, use) => {
      const demo = await startDemo({ size: 'default', pictures: 'plain' });
      await use(demo);
      await demo.stop();
    },
    { scope: 'worker' },
  ],
  noErrors: [
    async ({ page }, use, info) => {
      const errors: Error[] = [];
      const messages: string[] = [];
      page.on('pageerror', (error) => errors.push(error));
      page.on('console', (message) => {
        if (['error', 'warning'].includes(message.type())) messages.push(message.text());
      });
      await use(undefined);
      // Says what the app knew about a failure.
      if (info.status !== info.expectedStatus) {
        await info.attach('console', { body: messages.join('\n'), contentType: 'text/plain' });
      }
      if (errors.length > 0) throw new AggregateError(errors, errors.map(String).join('\n'));
    },
    { auto: true },
  ],
  openApp: async ({ page, demo }, use) => {
    await demo.control('POST', 'reset', {});
    const port = Number(new URL(demo.url).port);
    await page.addInitScript((value) => Object.assign(globalThis, { __demoPort: value }), port);
    await use(async (face, address = '/') => {
      await page.setViewportSize(SIZES[face]);
      const url = new URL(address, 'http://x');
      if (face !== 'web') url.searchParams.set('device', face);
      await page.goto(url.pathname + url.search + url.hash);
      return page;
    });
  },
  start: async ({ openApp, page, demo }, use) => {
    await use(async (face, stored = {}, address) => {
      await storeStart(page, demo.url, face, stored);
      await demo.control('DELETE', 'requests');
      return openApp(face, address);
    });
  },
});

export { expect } from '@playwright/test';
