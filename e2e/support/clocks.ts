import type { Page } from '@playwright/test';
import type { DemoProcess } from '../../scripts/demoProcess.ts';

/**
 * The first channel is in the middle of a programme that nobody records: the live window has lost its
 * beginning, and its end is far away.
 */
const EVENING = Date.UTC(2026, 2, 4, 17, 40);

/** The same programme has begun 40 seconds ago. */
export const JUST_AFTER_CHANGE = Date.UTC(2026, 2, 4, 17, 5, 40);

/** For all that the page opens from now on. Its clock runs on, and timers keep their pace. */
export const shiftClock = (page: Page, shift: number) =>
  page.addInitScript((difference) => {
    const SystemDate = Date;
    globalThis.Date = class extends SystemDate {
      constructor(...values: [] | [number]) {
        super(...((values.length > 0 ? values : [SystemDate.now() + difference]) as [number]));
      }
      static override now = () => SystemDate.now() + difference;
    } as DateConstructor;
  }, shift);

/** Live television is the same whenever the journeys run. */
export async function setEvening(page: Page, demo: DemoProcess, now = EVENING): Promise<void> {
  await demo.control('POST', 'clock', { now });
  await shiftClock(page, now - Date.now());
}

/** Each day has programmes of its own, and journeys rely on those of this one. */
const NOON = Date.UTC(2026, 2, 4, 12, 5);

/**
 * The same for journeys that move the time: they steer the page's timers as well. Call it before the
 * app is opened.
 */
export async function setClocks(page: Page, demo: DemoProcess, now = NOON): Promise<void> {
  await Promise.all([page.clock.install({ time: now }), demo.control('POST', 'clock', { now })]);
}
