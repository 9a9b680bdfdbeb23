import { MINUTE } from '@/base/time/units';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getShownTitle, itemHasEnded } from '@/models/rules/assetHelpers';
import { getNotificationText } from './getNotificationText';
import { NotificationDialog } from './NotificationDialog';
import { openRemindedItem, type ReminderSurroundings } from './openRemindedItem';

const GATE_DELAY = 500;

/** A reminder that comes late, since the app or the slot was not free, tells what remains by now. */
function getMinutesToStart(item: ProgramModel, timeOffsetMin: number): number {
  const remaining = Math.max(0, Math.ceil((item.getStartTime() - Date.now()) / MINUTE));
  return Number.isNaN(timeOffsetMin) ? remaining : Math.min(timeOffsetMin, remaining);
}

/** Waits for a free modal slot and ends when the viewer has answered and what follows is there. */
export async function showReminder(
  surroundings: ReminderSurroundings,
  item: ProgramModel,
  timeOffsetMin: number,
): Promise<void> {
  const { store, modal } = surroundings;
  await modal.whenFree();
  if (itemHasEnded(item)) return;

  const { parentalLockConfig, playerData } = store.getState();
  const isPlayerOpen = Boolean(playerData);
  let opening: Promise<void> | undefined;
  const text = [
    getShownTitle(item, parentalLockConfig, TITLE_FORMATS.TITLE_NUMBERING_EPISODE),
    getNotificationText(getMinutesToStart(item, timeOffsetMin)),
    t('NOTIFICATION.SWITCH_QUESTION'),
  ].join(' ');
  modal.setModalContent(
    <NotificationDialog
      text={text}
      isLandscape={isPlayerOpen}
      onWatchPress={() => {
        const options = { plays: isPlayerOpen, gateDelay: GATE_DELAY };
        opening = openRemindedItem(surroundings, item, options);
      }}
      close={() => modal.setModalContent(null)}
    />,
  );
  await modal.whenFree();
  await opening;
}
