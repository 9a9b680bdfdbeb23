import assert from 'node:assert/strict';
import type { Phone } from '../phone/phone.ts';
import { FIRST_ACTIVITY, type Walk } from './walk.ts';

const PIN = '1234';

export async function signIn(phone: Phone): Promise<void> {
  await phone.press('main_menu');
  await phone.press('menu_login_button');
  await phone.type('username_input', 'viewer');
  await phone.type('password_input', 'viewer-pass');
  await phone.press('login_button');
  await phone.see('CONTINUE WATCHING');
}

export async function enterPin(phone: Phone, pin = PIN): Promise<void> {
  for (const [index, digit] of [...pin].entries()) await phone.type(`pin_input_${index}`, digit);
}

/** From the first start to a signed-in viewer who has looked around. */
export async function visitPages({ phone, model, step, goBack }: Walk): Promise<void> {
  const goHome = async () => {
    await phone.press('main_menu');
    await phone.press('menu_item_home');
    await phone.see('CONTINUE WATCHING');
  };
  await step('starts', async () => {
    phone.run(FIRST_ACTIVITY);
    await phone.press('Start exploring');
    await phone.see('channel_position_0');
    assert.equal(phone.device.isSideways, model.isTablet);
  });
  await step('signs in', () => signIn(phone));
  await step('opens what it has found while the keyboard is still there', async () => {
    await phone.press('search_button');
    await phone.type('search_input', 'Nine Days');
    await phone.press(/^Nine Days on the Ridge/);
    await phone.see('AT, SK, 2022 | 120 min | 12+');
    await goBack();
    await phone.see('search_input');
    await goBack();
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
  await step('asks before it deletes recordings, and goes on without an answer', async () => {
    await phone.press('main_menu');
    await phone.press('menu_item_my-content');
    await phone.press('more_carousel-My recordings-0');
    await phone.press('edit_button');
    await phone.press('select_all_button');
    await phone.press('delete_button');
    await phone.press('cancel_button');
    // Nothing takes the press in the place of the page.
    await phone.press('select_all_button');
    await goBack();
    await goHome();
  });
  await step('asks whoever leaves with edited favourites', async () => {
    await phone.press('main_menu');
    await phone.press('Settings');
    await phone.press('SETTINGS.FAVOURITE_CHANNELS');
    if (model.isTablet) {
      await phone.press('Blank');
      await phone.press('SETTINGS.LANGUAGE');
    } else {
      await phone.press('package_0');
      await phone.press('Blank');
      await goBack();
      await phone.see('package_0');
      await goBack();
    }
    await phone.see('Save the changes?');
    await phone.press("Don't save");
    await phone.loseSight('Save the changes?');
    await goHome();
  });
}
