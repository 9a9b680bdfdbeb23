import type { ItemModel } from '@/models/items';
import type { Id, MovieRecord } from '@/models/records/catalogue';

/** The service that the item belongs to: "VOYO", "CANALPLUS" or a catalogue of the operator. */
export function getPlatform(item: ItemModel): string | undefined {
  // Seasons have no record of their own, and those of groups come later.
  const { data } = item as { data?: Partial<MovieRecord> };
  return data?.pckg?.platform;
}

/** Every film has one; the type speaks for all items. */
export const getFilmId = (item: ItemModel): Id => item.getId() ?? '';
