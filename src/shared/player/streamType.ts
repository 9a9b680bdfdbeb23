import type { ProgramModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { isLiveTv, itemHasEnded, type PlayableItem } from '@/models/rules/assetHelpers';

/** The stream that an item plays as when nobody asks for another. */
export function getStreamTypeByItemType(item: PlayableItem): StreamService {
  if (!isLiveTv(item)) return 'VOD';
  if (item.forceUsingChannelId) return 'LIVE';
  return itemHasEnded(item) ? 'ARCHIVE' : 'LIVE';
}

/**
 * For a programme that the back end says is on air, or a reminder of one that begins: its channel
 * plays live, whatever the clock of the device says. A copy, since the data access keeps the
 * programme, and later its details are to play the archive.
 */
export const playLive = (program: ProgramModel): ProgramModel =>
  Object.assign(program.copyWith({}), { forceUsingChannelId: true });
