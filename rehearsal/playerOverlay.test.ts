import { test } from 'node:test';
import type { ScriptedCast } from '../src/platform/googleCast/scripted.ts';
import { startPhone } from './startPhone.ts';
import { BESIDE_BUTTONS, FADE } from './steps/player.ts';
import { pass } from './steps/walk.ts';

for (const name of ['Android phone', 'iPhone'] as const) {
  test(`${name}: the player package's overlay changes subtitles, casts and comes back`, async (context) => {
    const phone = await startPhone(name, context);
    const showControls = async () => {
      while (!phone.find('Google Cast')) {
        await phone.press('tap_area', BESIDE_BUTTONS);
        await pass(FADE);
      }
    };
    const pressControl = (control: string) => phone.press(control, { bringBack: showControls });
    phone.device.link = 'tavelogo://?kit';
    phone.run(11);
    await phone.press('Play');
    await phone.until(() => phone.player?.playing && phone.isPictureShown, 'the film');

    // Fails when anything but the system's own button takes the touch.
    if (name === 'iPhone') await pressControl('airplay_touch');
    await pressControl('Audio & subtitles');
    await phone.press('None');
    await phone.press('Close');
    await phone.until(() => phone.player?.playing, 'the film after the settings');

    await pressControl('Google Cast');
    await phone.press('Bedroom');
    await phone.until(() => !phone.player?.playing, 'the receiver in the place of the phone');
    (phone.context as { developmentCast?: ScriptedCast }).developmentCast?.breakSession();
    await phone.until(() => phone.player?.playing, 'the film after the receiver');
    phone.journal.check();
  });
}
