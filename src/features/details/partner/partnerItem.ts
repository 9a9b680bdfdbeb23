import type { ItemModel } from '@/models/items';
import type { Id, MovieRecord } from '@/models/records/catalogue';
import type { MySubscriptions } from '@/models/records/home';

/** The service that the item belongs to: "VOYO", "CANALPLUS" or a catalogue of the operator. */
export function getPlatform(item: ItemModel): string | undefined {
  // Seasons have no record of their own, and those of groups come later.
  const { data } = item as { data?: Partial<MovieRecord> };
  return data?.pckg?.platform;
}

/** Whether the viewer subscribes to the package that offers the item. */
export function hasPartnerPackage(
  item: ItemModel,
  subscriptions: MySubscriptions | undefined,
): boolean {
  const { pckg } = ('data' in item ? item.data : {}) as Partial<MovieRecord>;
  return Boolean(
    subscriptions?.packages.some(
      ({ platform, items }) =>
        platform === pckg?.platform && items.some(({ id }) => id === pckg.id),
    ),
  );
}

/** Every film has one; the type speaks for all items. */
export const getFilmId = (item: ItemModel): Id => item.getId() ?? '';
