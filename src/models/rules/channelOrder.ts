import type { Id } from '../records/catalogue';

/**
 * The items of the user's channel order first, the others behind them in their own order. Ids
 * without an item are skipped: an order may name channels that no longer exist.
 */
export function orderByChannelMap<Item>(
  items: readonly Item[],
  order: readonly Id[],
  getChannelId: (item: Item) => Id,
): Item[] {
  const byChannel = new Map<string, Item>();
  for (const item of items) {
    const id = String(getChannelId(item));
    if (!byChannel.has(id)) byChannel.set(id, item);
  }
  const ordered = new Set(order.map(String));
  return [
    ...Array.from(ordered).flatMap((id) => byChannel.get(id) ?? []),
    ...items.filter((item) => !ordered.has(String(getChannelId(item)))),
  ];
}
