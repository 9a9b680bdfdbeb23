import type { ProgramModel } from '@/models/items';
import { playLive } from '@/models/rules/assetHelpers';
import { needsPin } from '@/models/rules/parentalControlRules';
import { openPlayer } from '@/shared/player';
import { NavigationService } from '@/state/manager';
import type { AppStore } from '@/state/store';
import type { ConfirmationModalContextValue } from '@/ui';

export interface ReminderSurroundings {
  store: AppStore;
  modal: ConfirmationModalContextValue;
}

interface OpenOptions {
  /** In the open player, in place of the page about it. */
  plays?: boolean;
  /** The PIN gate waits so long, for the dialog that leads to it to close. */
  gateDelay?: number;
}

/** Locked programmes ask for the PIN first, once no other dialog is in the way. */
export async function openRemindedItem(
  { store, modal }: ReminderSurroundings,
  item: ProgramModel,
  { plays = false, gateDelay = 0 }: OpenOptions = {},
): Promise<void> {
  const open = () => {
    if (plays) return openPlayer({ store, modal }, { item: playLive(item) });
    return NavigationService.getAppNavigationInstance()?.navigate('Details', { item });
  };
  if (!needsPin(item, store.getState().parentalLockConfig)) {
    await open();
    return;
  }
  if (gateDelay > 0) await new Promise((resolve) => setTimeout(resolve, gateDelay));
  await modal.whenFree();
  modal.setProtectedContent(item, () => void open(), plays);
}
