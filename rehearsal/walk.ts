import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startDemo } from '../scripts/demoProcess.ts';
import { findBundle } from './bundles.ts';
import { DEVICES } from './phone/devices.ts';
import { Phone } from './phone/phone.ts';

// The service's own zone, wherever this runs.
process.env.TZ = 'Europe/Bratislava';

const SECOND = 1000;
/** Until the controls of the player have come or gone. */
const FADE = 400;
const BESIDE_BUTTONS = { x: 0.1, y: 0.35 };
const PIN = '1234';
const FIRST_ACTIVITY = 11;
const pass = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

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
      phone.run(FIRST_ACTIVITY);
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
    /** They also come and go by themselves. */
    const showControls = async () => {
      while (!phone.find('playback_title')) {
        await phone.press('gesture_area', BESIDE_BUTTONS);
        await pass(FADE);
      }
    };
    const closePlayer = async () => {
      if (model.system === 'ios') await showControls();
      await goBack();
      await phone.until(() => !phone.player, 'the end of playing');
    };
    const playing = () => phone.until(() => phone.player?.playing && phone.player, 'a stream');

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
    });
    await step('changes the channel', async () => {
      const last = phone.player;
      await showControls();
      await phone.press('player_epg_button');
      await phone.press(/ The "Big" Question/);
      await phone.until(() => phone.player !== last && phone.player?.playing, 'the other channel');
      await phone.until(() => last?.isReleased || !last?.playing, 'the end of the first channel');
    });
    await step('returns to the present', async () => {
      await showControls();
      await phone.press('-30sec_button');
      await phone.press('live_tv_button');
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
      await showControls();
      await phone.press('player_epg_button');
      await phone.press(/ Adult content$/);
      for (const [index, digit] of [...PIN].entries())
        await phone.type(`pin_input_${index}`, digit);
      await phone.until(() => phone.player !== last && phone.player?.playing, 'the locked channel');
      await closePlayer();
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
    if (model.system === 'android')
      await step('runs again in a new activity', async () => {
        phone.endActivity(FIRST_ACTIVITY);
        phone.run(FIRST_ACTIVITY + 10);
        await phone.see('CONTINUE WATCHING');
        assert.equal(phone.notifications.asked, 1);
      });
    await step('look', async () => {
      phone.tap({
        identifier: '1',
        content: {
          title: 'x',
          body: 'y',
          data: { itemId: '2254001020', scheduleTime: EVENING, timeOffsetMin: 0 },
        },
        trigger: { type: 'date' },
      });
      await pass(2000);
      console.log(phone.outline.slice(0, 30));
    });
  });
}
