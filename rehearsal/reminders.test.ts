import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startPhone } from './startPhone.ts';

for (const name of ['Android phone', 'iPhone'] as const) {
  test(`${name}: a link opens the page that sets reminders`, async (context) => {
    const phone = await startPhone(name, context);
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
    assert.equal(notifications.askedForExactTimes, name === 'Android phone' ? 1 : 0);
    phone.journal.check();
  });
}
