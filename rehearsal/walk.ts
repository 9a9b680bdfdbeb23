import { test } from 'node:test';
import { type DeviceName, startPhone } from './startPhone.ts';
import { visitPages } from './steps/pages.ts';
import { watch } from './steps/player.ts';
import { followSystem } from './steps/system.ts';

/** One device's way through the whole app. */
export function walk(name: DeviceName): void {
  test(name, async (context) => {
    const phone = await startPhone(name, context);
    const { model } = phone.device;
    let hasFailed = false;
    const parts = {
      phone,
      model,
      step: (title: string, act: () => Promise<void>) =>
        context.test(title, { skip: hasFailed }, async () => {
          hasFailed = true;
          await act();
          phone.journal.check();
          hasFailed = false;
        }),
      async goBack() {
        if (model.system === 'android') phone.pressBack();
        else await phone.press('back_button');
      },
    };
    await visitPages(parts);
    await watch(parts);
    await followSystem(parts);
  });
}
