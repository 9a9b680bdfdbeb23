import type { ItemModel } from '@/models/items';
import { getRecord } from '../tiles/tileInputs';

/**
 * Tell the tiles of a rail apart. An item keeps its key, and so its tile with the focus on it, when
 * it was watched further or stands in another place of the next answer.
 */
export function getTileKeys(items: readonly ItemModel[]): string[] {
  const uses = new Map<string, number>();
  return items.map((item) => {
    // Recordings and films that were begun may have the same number.
    const { type = '' } = getRecord<{ type?: string }>(item);
    const name = `${item.modelType}-${type}-${item.getId() ?? ''}`;
    const use = uses.get(name) ?? 0;
    uses.set(name, use + 1);
    return `${name}-${use}`;
  });
}
