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

type Viewer = Pick<StoreContextValue, 'appManager' | 'mySubscriptions'>;

export const fetchPlayouts = ({ appManager }: Viewer, item: ItemModel): Promise<Playouts> =>
  appManager.getApi().corvaneConnector.vod.getPlayouts(getPlatform(item) ?? '');

export function fetchEntitlements(
  { appManager, mySubscriptions }: Viewer,
  item: ItemModel,
): Promise<Entitlements> {
  const platform = getPlatform(item) ?? '';
  const packageIds = (mySubscriptions?.packages ?? [])
    .filter((subscribed) => subscribed.platform === platform)
    .flatMap(({ items }) => items.map(({ id }) => id));
  return appManager
    .getApi()
    .corvaneConnector.vod.getMovieEntitlements(
      platform,
      getFilmId(item),
      packageIds,
      mySubscriptions?.subscriberType,
    );
}

/** What the viewer has of a partner that counts plays. Of Canal+ there is nothing to ask. */
export async function fetchPartnerOffer(viewer: Viewer, item: ItemModel): Promise<PartnerOffer> {
  const [playouts, entitlements] = await Promise.all([
    fetchPlayouts(viewer, item),
    fetchEntitlements(viewer, item),
  ]);
  return { playouts, entitlements };
}
