import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startDemo } from '../scripts/demoProcess.ts';
import { findBundle } from './bundles.ts';
import { DEVICES } from './phone/devices.ts';
import { Phone } from './phone/phone.ts';

const EVENING = Date.UTC(2026, 2, 4, 17, 40);

for (const name of ['Android phone', 'iPhone']) {
  test(`${name}: a link opens the page that sets reminders`, async (context) => {
    const model = DEVICES[name];
    assert.ok(model);
    const demo = await startDemo({ pictures: 'plain' });
    context.after(() => demo.stop());
    await demo.control('POST', 'clock', { now: EVENING });
    const phone = new Phone(model, {
      bundle: findBundle(model.system),
      demoPort: Number(new URL(demo.url).port),
      now: EVENING,
    });
    context.after(() => phone.end());
    phone.device.link = 'tavelogo://?reminders';
    phone.run(11);

    const { notifications } = phone;
    const readOffsets = () =>
      [...notifications.scheduled.values()].map(({ content }) => content.data?.timeOffsetMin);
    // The second takes the place of the first.
    for (const [button, offset] of [
      ['5 minutes before', 5] as const,
      ['When it starts', 0] as const,
    ]) {
      await phone.press(button);
      await phone.until(() => readOffsets().join() === String(offset), `a reminder: ${button}`);
    }
    assert.equal(notifications.askedForExactTimes, model.system === 'android' ? 1 : 0);
    phone.journal.check();
  });
}
