import type { StreamService } from '@/models/records/television';
import { isLiveTv, itemHasEnded, type PlayableItem } from '@/models/rules/assetHelpers';

/** The stream that an item plays as when nobody asks for another. */
export function getStreamTypeByItemType(item: PlayableItem): StreamService {
  if (!isLiveTv(item)) return 'VOD';
  // A reminder leads to what is on the channel by now.
  if (item.forceUsingChannelId) return 'LIVE';
  return itemHasEnded(item) ? 'ARCHIVE' : 'LIVE';
}
