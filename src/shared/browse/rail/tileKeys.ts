import type { ItemModel } from '@/models/items';
import { isLiveTv } from '@/models/rules/assetHelpers';
import { getRecord } from '../tiles/tileInputs';

/**
 * Tell the tiles of a rail apart. An item keeps its key, and so its tile with the focus on it, when
 * it was watched further or stands in another place of the next answer. A programme leaves its tile
 * to the one that follows it on its channel.
 */
export function getTileKeys(items: readonly ItemModel[]): string[] {
  const uses = new Map<string, number>();
  return items.map((item) => {
    // Recordings and films that were begun may have the same number.
    const { type = '', channelId } = getRecord<{ type?: string; channelId?: number }>(item);
    const id = isLiveTv(item) ? channelId : item.getId();
    const name = `${item.modelType}-${type}-${id ?? ''}`;
    const use = uses.get(name) ?? 0;
    uses.set(name, use + 1);
    return `${name}-${use}`;
  });
}
