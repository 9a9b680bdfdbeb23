import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import type { StoreContextValue } from '@/state/store';
import { getFilmId, getPlatform } from './partnerItem';

export interface PartnerOffer {
  /** What is left of the viewer's package. */
  playouts: Playouts;
  /** Whether the package gives this film. */
  entitlements: Entitlements;
}

/** What the viewer has of a partner that counts plays. Of Canal+ there is nothing to ask. */
export async function fetchPartnerOffer(
  { appManager, mySubscriptions }: Pick<StoreContextValue, 'appManager' | 'mySubscriptions'>,
  item: ItemModel,
): Promise<PartnerOffer> {
  const { vod } = appManager.getApi().corvaneConnector;
  const platform = getPlatform(item) ?? '';
  const packageIds = (mySubscriptions?.packages ?? [])
    .filter((subscribed) => subscribed.platform === platform)
    .flatMap(({ items }) => items.map(({ id }) => id));
  const [playouts, entitlements] = await Promise.all([
    vod.getPlayouts(platform),
    vod.getMovieEntitlements(
      platform,
      getFilmId(item),
      packageIds,
      mySubscriptions?.subscriberType,
    ),
  ]);
  return { playouts, entitlements };
}
