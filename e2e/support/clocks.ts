import type { Page } from '@playwright/test';
import type { DemoProcess } from '../../scripts/demoProcess.ts';

/** Sets the clock of the device and that of the back end. Both run on from there. */
export async function setClocks(page: Page, demo: DemoProcess, now: number): Promise<void> {
  await demo.control('POST', 'clock', { now });
  await page.clock.setSystemTime(now);
}
