import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import type { StoreContextValue } from '@/state/store';
import { getFilmId, getPlatform } from './partnerItem';

/** A film that can be played isn't held back for longer by what its partner has to say. */
export const PATIENCE = 1500;

type Viewer = Pick<StoreContextValue, 'appManager' | 'mySubscriptions'>;

/** What is left of the viewer's package. */
export const fetchPlayouts = ({ appManager }: Viewer, item: ItemModel): Promise<Playouts> =>
  appManager.getApi().corvaneConnector.vod.getPlayouts(getPlatform(item) ?? '');

/** Whether the viewer's packages give this film. */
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
