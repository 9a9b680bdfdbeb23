import type { ChannelBrief, ChannelBriefMap } from '@/models/rules/favoriteDevices';

export interface ChannelOrderRow extends ChannelBrief {
  channelId: number;
  /** From 0, among the channels that can be shown. */
  index: number;
}

/** An order may name channels that no longer exist; they have no row. */
export const listOrderRows = (
  order: readonly number[],
  channelMap: ChannelBriefMap,
): ChannelOrderRow[] =>
  [...new Set(order)]
    .filter((channelId) => channelMap.has(channelId))
    .map((channelId, index) => ({
      ...(channelMap.get(channelId) as ChannelBrief),
      channelId,
      index,
    }));

export function moveElementInArray<Item>(list: readonly Item[], from: number, to: number): Item[] {
  const item = list[from];
  if (item === undefined) return [...list];
  return list.toSpliced(from, 1).toSpliced(Math.max(to, 0), 0, item);
}

/** Moves a channel among those that are shown. The others keep their places. */
export function moveChannel(
  order: readonly number[],
  rows: readonly ChannelOrderRow[],
  channelId: number,
  to: number,
): number[] {
  const shown = rows.map((row) => row.channelId);
  const moved = moveElementInArray(shown, shown.indexOf(channelId), to).values();
  const isShown = new Set(shown);
  return [...new Set(order)].map((id) => (isShown.has(id) ? (moved.next().value ?? id) : id));
}

/** "001", as set-top boxes show it. */
export const formatIndex = (index: number) => String(index + 1).padStart(3, '0');

/** What can be typed as a position: digits, and three of them at most. */
export const isPosition = (text: string) => /^\d*$/.test(text) && Number(text) < 1000;
