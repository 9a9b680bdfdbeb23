import type { StreamService } from '@/models/records/television';
import { isLiveTv, itemHasEnded, type TimedItem } from '@/models/rules/assetHelpers';

/** The stream that an item plays as when nobody asks for another. */
export function getStreamTypeByItemType(item: TimedItem): StreamService {
  if (!isLiveTv(item)) return 'VOD';
  return itemHasEnded(item) ? 'ARCHIVE' : 'LIVE';
}
