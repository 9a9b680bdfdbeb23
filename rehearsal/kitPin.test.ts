import { test } from 'node:test';
import { startPhone } from './startPhone.ts';

for (const name of ['Android phone', 'iPhone'] as const) {
  test(`${name}: the digits of a PIN take a touch, which brings the keyboard back`, async (context) => {
    const phone = await startPhone(name, context);
    phone.device.link = 'tavelogo://?kit';
    phone.run(11);
    await phone.press('Blocked Content');
    await phone.until(() => phone.isKeyboardOpen, 'the keyboard');
    phone.closeKeyboard();
    await phone.press('text-cell-2');
    await phone.until(() => phone.isKeyboardOpen, 'the keyboard once more');
    phone.journal.check();
  });
}
