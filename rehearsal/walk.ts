import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startDemo } from '../scripts/demoProcess.ts';
import { findBundle } from './bundles.ts';
import { DEVICES } from './phone/devices.ts';
import { Phone } from './phone/phone.ts';

// The service's own zone, wherever this runs.
process.env.TZ = 'Europe/Bratislava';

/** The first channel is in the middle of a programme that nobody records. */
const EVENING = Date.UTC(2026, 2, 4, 17, 40);

export function walk(name: string): void {
  const model = DEVICES[name];
  assert.ok(model);
  test(name, async (context) => {
    const demo = await startDemo({ pictures: 'plain' });
    context.after(() => demo.stop());
    await demo.control('POST', 'clock', { now: EVENING });
    const phone = new Phone(model, {
      bundle: findBundle(model.system),
      demoPort: Number(new URL(demo.url).port),
      now: EVENING,
    });
    context.after(() => phone.end());
    let hasFailed = false;
    /** Each step begins where the last one has ended. */
    const step = (title: string, act: () => Promise<void>) =>
      context.test(title, { skip: hasFailed }, async () => {
        hasFailed = true;
        await act();
        phone.journal.check();
        hasFailed = false;
      });

    /** iPhones have no key for it. */
    const goBack = async () => {
      if (model.system === 'android') phone.pressBack();
      else await phone.press('back_button');
    };

    await step('starts', async () => {
      phone.run(11);
      await phone.press('Start exploring');
      await phone.see('channel_position_0');
      assert.equal(phone.device.isSideways, model.isTablet);
    });
    await step('signs in', async () => {
      await phone.press('main_menu');
      await phone.press('menu_login_button');
      await phone.type('username_input', 'viewer');
      await phone.type('password_input', 'viewer-pass');
      await phone.press('login_button');
      await phone.see('CONTINUE WATCHING');
    });
    await step('shows the guide and a programme of it', async () => {
      await phone.press('tvGuideButton');
      await phone.press(/^Flea Market Detectives, First, 18:05/);
      await phone.see('Watch from the start');
      await goBack();
      await phone.loseSight('Watch from the start');
      await phone.see('guide_grid');
      if (!model.isTablet) {
        phone.turn(true);
        await phone.see('now_line');
        phone.turn(false);
      }
      await goBack();
      await phone.see('CONTINUE WATCHING');
    });
  });
}
