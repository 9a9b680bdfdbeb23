/*
 * Offers recording from within the player, deciding from the live programme, the user and the
 * shown item whether an icon appears and which one.
 */
import { type ItemModel, ProgramModel } from '@/models/items';
import { isLiveTv } from '@/models/rules/assetHelpers';
import { hasRecordingData } from '@/models/rules/recordingHelpers';
import type { PlayerPanel } from '@/shared/player';
import { isUserFreemium } from '@/state/manager';
import { RecordingOptionsModal } from './RecordingOptionsModal';

const isRecorded = (item: ItemModel) => item instanceof ProgramModel && hasRecordingData(item);

/** The player's panel to record the programme, with its icon beside the seek bar. */
export const recordingPanel: PlayerPanel = {
  component: RecordingOptionsModal,
  getIcon({ item, liveItem, userData }) {
    if (!(liveItem instanceof ProgramModel) || !isLiveTv(liveItem)) return undefined;
    // A programme that already has recording data keeps its icon even if it can no longer be
    // recorded.
    const isOffered = isRecorded(liveItem) || liveItem.isRecordable();
    if (!isOffered || !userData || isUserFreemium(userData)) return undefined;
    // The state shown is that of item, while the offer above depends on liveItem.
    return { key: 'recordIcon', name: isRecorded(item) ? 'player_record_on' : 'player_record' };
  },
};
