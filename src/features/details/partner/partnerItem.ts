import type { ItemModel } from '@/models/items';
import type { Id, MovieRecord } from '@/models/records/catalogue';

/** The service that the item belongs to: "VOYO", "CANALPLUS" or a catalogue of the operator. */
export function getPlatform(item: ItemModel): string | undefined {
  const { pckg } = ('data' in item ? item.data : {}) as Partial<MovieRecord>;
  return pckg?.platform;
}

/** Every film has one; the type speaks for all items. */
export const getFilmId = (item: ItemModel): Id => item.getId() ?? '';
