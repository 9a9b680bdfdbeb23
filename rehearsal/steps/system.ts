import assert from 'node:assert/strict';
import { EVENING } from '../startPhone.ts';
import { FIRST_ACTIVITY, pass, SECOND, type Walk } from './walk.ts';

/** Two programmes of the evening on which the walk takes place. */
const HARBOUR = '2254001022';
const QUIZ = '2254001021';

/** What the system asks of the app. */
export async function followSystem({ phone, model, step, goBack }: Walk): Promise<void> {
  if (model.system === 'android')
    await step('runs again in a new activity', async () => {
      phone.endActivity(FIRST_ACTIVITY);
      phone.run(FIRST_ACTIVITY + 10);
      await phone.see('CONTINUE WATCHING');
      assert.equal(phone.notifications.asked, 1);
    });
  if (model.system === 'android')
    await step('opens the reminder that was tapped while there was no activity', async () => {
      phone.endActivity(FIRST_ACTIVITY + 10);
      phone.notifications.tapReminder({ itemId: HARBOUR, scheduleTime: EVENING, timeOffsetMin: 0 });
      phone.run(FIRST_ACTIVITY + 20);
      await phone.see(/^Harbour/);
      await goBack();
      await phone.see('CONTINUE WATCHING');
    });
  await step('opens what a tapped reminder and a tapped message are about, once', async () => {
    const { notifications } = phone;
    notifications.tapReminder({ itemId: HARBOUR, scheduleTime: EVENING, timeOffsetMin: 0 });
    await phone.see(/^Harbour/);
    await phone.see('showtimes_button');
    await pass(SECOND);
    assert.equal(phone.count('showtimes_button'), 1);
    notifications.tapPush({ itemId: QUIZ });
    await phone.see('Everybody Knows That');
  });
  if (model.system === 'android')
    await step('is left by the back key', async () => {
      await goBack();
      await phone.see('CONTINUE WATCHING');
      await goBack();
      await phone.until(() => phone.device.hasLeftApp, 'the end');
    });
}
