import * as t from 'io-ts';
import { ASSET_TYPE_GUARD } from './enumGuards';
import { createGuard, makeCreate } from './guardKit';

/** The kit's own; reminders of programmes in the app are notifications of the device. */
export const ReminderGuard = createGuard('Reminder', {
  id: t.string,
  assetId: t.string,
  profileId: t.string,
  channelId: t.string,
  start: t.number,
  end: t.number,
  title: t.string,
  assetType: ASSET_TYPE_GUARD,
});

export const createReminder = makeCreate(ReminderGuard, 'Reminder');
