import type { Page } from '@playwright/test';
import type { DemoProcess } from '../../scripts/demoProcess.ts';

/** Each day has programmes of its own, and journeys rely on those of this one. */
const NOON = Date.UTC(2026, 2, 4, 12, 5);

/**
 * Sets the clocks of the device and of the back end, which run on from there. For journeys that a
 * programme's end would disturb. Call it before the app is opened.
 */
export async function setClocks(page: Page, demo: DemoProcess, now = NOON): Promise<void> {
  await Promise.all([page.clock.install({ time: now }), demo.control('POST', 'clock', { now })]);
}
