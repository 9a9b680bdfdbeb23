import { test } from 'node:test';
import { startPhone } from './startPhone.ts';

for (const name of ['Android tablet', 'iPhone'] as const) {
  test(`${name}: the kit's offline notice comes and goes, however the device is held`, async (context) => {
    const phone = await startPhone(name, context);
    phone.device.link = 'tavelogo://?gallery=offline';
    phone.run(11);
    await phone.press('Lose the network for a moment');
    await phone.see('No internet connection');
    await phone.loseSight('No internet connection');
    phone.journal.check();
  });
}
