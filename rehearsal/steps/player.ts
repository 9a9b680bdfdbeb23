import assert from 'node:assert/strict';
import { enterPin } from './pages.ts';
import { pass, SECOND, type Walk } from './walk.ts';

/** Until the controls of the player have come or gone. */
export const FADE = 400;
export const BESIDE_BUTTONS = { share: { x: 0.1, y: 0.35 } };

function createRemote({ phone, model, goBack }: Walk) {
  /** They also come and go by themselves. */
  const showControls = async () => {
    while (!phone.find('playback_title')) {
      await phone.press('gesture_area', BESIDE_BUTTONS);
      await pass(FADE);
    }
  };
  const pressControl = (name: string) => phone.press(name, { bringBack: showControls });
  const closePlayer = async () => {
    if (model.system === 'ios') await pressControl('back_button');
    else await goBack();
    await phone.until(() => !phone.player, 'the end of playing');
  };
  const playing = () =>
    phone.until(() => phone.player?.playing && phone.isPictureShown && phone.player, 'a stream');

  return { pressControl, closePlayer, playing };
}

/** Television first, then a film, each from the page at home and back to it. */
export async function watch(walk: Walk): Promise<void> {
  const { phone, model, step, goBack } = walk;
  const { pressControl, closePlayer, playing } = createRemote(walk);

  await step('plays live television at its edge', async () => {
    await phone.press('Flea Market Detectives');
    await phone.see('Watch from the start');
    const start = phone.journal.lines.length;
    await phone.press('play_button');
    await playing();
    await pass(2 * SECOND);
    const told = phone.journal.lines
      .slice(start)
      .filter((line) => /^video (seeks|stands)/.test(line));
    assert.deepEqual(told, []);
    assert.equal(phone.hidesStatusBar, model.system === 'ios');
  });
  await step('changes the channel', async () => {
    const last = phone.player;
    await pressControl('player_epg_button');
    await phone.press(/ The "Big" Question/);
    await phone.until(() => phone.player !== last && phone.player?.playing, 'the other channel');
    await phone.until(() => last?.isReleased || !last?.playing, 'the end of the first channel');
  });
  await step('returns to the present', async () => {
    await pressControl('-30sec_button');
    await pressControl('live_tv_button');
    await phone.loseSight('live_tv_button');
    await playing();
  });
  await step('goes on after a short and a long time without a network', async () => {
    phone.connect('none');
    await pass(SECOND / 2);
    phone.connect('wifi');
    await playing();
    phone.connect('none');
    phone.player?.fail();
    await pass(SECOND);
    phone.connect('wifi');
    await playing();
    await pass(SECOND);
  });
  await step('goes on when the viewer comes back', async () => {
    phone.leave();
    await pass(SECOND);
    assert.ok(!phone.player?.playing, 'It plays in the background');
    phone.comeBack();
    await playing();
  });
  await step('plays a locked channel after the PIN', async () => {
    const last = phone.player;
    await pressControl('player_epg_button');
    await phone.press(/ Adult content$/);
    await enterPin(phone);
    await phone.until(() => phone.player !== last && phone.player?.playing, 'the locked channel');
    await closePlayer();
    assert.equal(phone.hidesStatusBar, false);
    assert.equal(phone.device.isSideways, model.isTablet);
    await goBack();
    await phone.see('CONTINUE WATCHING');
  });
  await step('plays a film to its end', async () => {
    await phone.press('Nine Days on the Ridge');
    await phone.see('trailer_button');
    await phone.press('play_button');
    await phone.press('continue_button');
    const film = await playing();
    assert.ok(film.currentTime > 3700, 'It begins anew');
    // As if the viewer had dragged the bar.
    film.currentTime = film.duration - 1;
    await phone.until(() => !phone.player, 'the end of the film');
    await goBack();
    await phone.see('CONTINUE WATCHING');
  });
}
