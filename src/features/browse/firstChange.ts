import { MINUTE, SECOND } from '@/base/time/units';
import { getPlaylistType } from '@/models/cms/playlistType';
import type { ItemModel } from '@/models/items';
import { isLiveTv } from '@/models/rules/assetHelpers';

/** The back end needs a moment to go on to the next programme. */
const DELAY_AFTER_END = 5 * SECOND;
const REST_WITHOUT_CLOCK = 5 * MINUTE;

/** Programmes as a playlist held them when it was asked. */
interface ShownPrograms {
  readonly items: readonly ItemModel[];
  readonly playlistUrl: string;
  readonly label?: string;
  readonly loadedAt: number;
  /** Before this moment a failed playlist is left in peace. */
  readonly retryAt: number;
}

interface Slot {
  start?: number;
  end?: number;
}

function getSlot(item: ItemModel): Required<Slot> {
  const { start, end } = ((isLiveTv(item) && 'data' in item && item.data) || {}) as Slot;
  return { start: Number(start) || 0, end: Number(end) || 0 };
}

/** What the back end says is on now is not, by this device's clock. No end tells when it will change. */
const isClockWrong = (
  { playlistUrl, label, loadedAt }: ShownPrograms,
  slots: readonly Required<Slot>[],
) =>
  slots.length > 0 &&
  getPlaylistType(playlistUrl, label) === 'tv-channels' &&
  !slots.some(({ start, end }) => start <= loadedAt && loadedAt < end);

/**
 * When the next programme gives way to another; nothing when none does. Those that were over as they
 * were loaded are there to stay.
 */
export function getFirstChange(lists: readonly ShownPrograms[]): number | undefined {
  const changes = lists.flatMap((list) => {
    const { items, loadedAt, retryAt } = list;
    const slots = items.map(getSlot);
    if (isClockWrong(list, slots)) return [Math.max(loadedAt + REST_WITHOUT_CLOCK, retryAt)];
    return slots
      .filter(({ end }) => end > loadedAt - DELAY_AFTER_END)
      .map(({ end }) => Math.max(end + DELAY_AFTER_END, retryAt));
  });
  return changes.length > 0 ? Math.min(...changes) : undefined;
}
