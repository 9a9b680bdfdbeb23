import type { TestContext } from 'node:test';
import { startDemo } from '../scripts/demoProcess.ts';
import { findBundle } from './bundles.ts';
import { DEVICES } from './phone/devices.ts';
import { Phone } from './phone/phone.ts';

// The service's own zone, wherever this runs.
process.env.TZ = 'Europe/Bratislava';

export type DeviceName = keyof typeof DEVICES;

/** The first channel is in the middle of a programme that nobody records. */
export const EVENING = Date.UTC(2026, 2, 4, 17, 40);

/** A device with the app on it and a demo back end of its own, both on the same evening. */
export async function startPhone(
  name: DeviceName,
  context: TestContext,
  /** How far the device's clock is ahead of that of the back end. */
  clockError = 0,
): Promise<Phone> {
  const model = DEVICES[name];
  const demo = await startDemo({ pictures: 'plain' });
  context.after(() => demo.stop());
  await demo.control('POST', 'clock', { now: EVENING });
  const phone = new Phone(model, {
    bundle: findBundle(model.system),
    demoPort: Number(new URL(demo.url).port),
    now: EVENING + clockError,
  });
  context.after(() => phone.end());
  return phone;
}
