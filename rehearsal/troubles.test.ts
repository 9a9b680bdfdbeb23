import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type DeviceName, startPhone } from './startPhone.ts';
import { enterPin, signIn } from './steps/pages.ts';
import { FIRST_ACTIVITY, pass, SECOND } from './steps/walk.ts';

const HOUR = 3600 * SECOND;
const LOCKED_FILM = 'Blood Orange Season';
const NEW_PIN = '5555';

test('without a network, the first start and signing out say so, and work once it is there', async (context) => {
  const phone = await startPhone('Android phone', context);
  phone.device.connection = 'none';
  phone.run(FIRST_ACTIVITY);
  await phone.see(/^You are offline/);
  phone.connect('wifi');
  await phone.press('retry_button');
  await phone.press('Start exploring');
  await signIn(phone);
  phone.connect('none');
  await phone.press('main_menu');
  await phone.press('menu_logout_button');
  await phone.press('logout_button');
  await phone.see(/^You are offline/);
  await phone.press('confirm_button');
  await phone.until(() => phone.count('confirm_button') === 0, 'the end of the message');
  phone.connect('wifi');
  await phone.press('logout_button');
  await phone.see('channel_position_0');
  phone.journal.check();
});

for (const [name, clockError] of [
  ['Android phone', -3 * HOUR],
  ['iPhone', 3 * HOUR],
] satisfies [DeviceName, number][]) {
  test(`${name}: live television plays at its edge, whatever the clock shows`, async (context) => {
    const phone = await startPhone(name, context, clockError);
    phone.run(FIRST_ACTIVITY);
    await phone.press('Start exploring');
    await signIn(phone);
    await phone.press('Flea Market Detectives');
    // Only the back end knows that it is on air.
    await phone.see('Watch from the start');
    await phone.press('play_button');
    await phone.until(() => phone.player?.playing, 'a stream');
    await pass(2 * SECOND);
    const told = phone.journal.lines.filter((line) => /^video (seeks|stands)/.test(line));
    assert.deepEqual(told, []);
    phone.journal.check();
  });
}

for (const name of ['Android phone', 'iPhone'] satisfies DeviceName[]) {
  test(`${name}: what the PIN has opened is locked after a sleep, until a new one opens it`, async (context) => {
    const phone = await startPhone(name, context);
    phone.run(FIRST_ACTIVITY);
    await phone.press('Start exploring');
    await signIn(phone);
    await phone.press('search_button');
    await phone.type('search_input', LOCKED_FILM);
    await phone.press(new RegExp(`^${LOCKED_FILM}`));
    await enterPin(phone);
    await phone.see('play_button');
    await phone.loseSight('pin_input_0');
    phone.sleep(HOUR);
    await phone.press('play_button');
    await phone.press('forgotten_pin');
    await phone.press('send_code');
    await phone.press('OK');
    await phone.type('code_input', '123456');
    await phone.press('Confirm');
    for (const header of ['Choose a new PIN', 'Enter the new PIN again']) {
      await phone.see(header);
      await enterPin(phone, NEW_PIN);
    }
    await phone.press('Continue');
    await phone.see('play_button');
    await phone.loseSight('Continue');
    phone.journal.check();
  });
}
