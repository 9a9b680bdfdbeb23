import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import { playCanalPlusFilm } from './canalplus/playCanalPlusFilm';
import { getPlatform } from './partnerItem';
import { usePartnerPress } from './usePartnerPress';
import { playVoyoFilm } from './voyo/playVoyoFilm';

interface PartnerPlayRequest {
  item: ItemModel;
  /** Missing when they could not be fetched: the press asks for them again. */
  entitlements?: Entitlements;
  playouts?: Playouts;
}

/** Plays films of partners, which open in the partner's app or page. */
export function usePartnerPlay(onConsentsSaved: () => void) {
  const { isBusy, press } = usePartnerPress(onConsentsSaved);

  const playPartnerItem = ({ item, ...offer }: PartnerPlayRequest): Promise<void> =>
    press((next) =>
      getPlatform(item) === 'CANALPLUS'
        ? playCanalPlusFilm(next, item)
        : playVoyoFilm(next, item, offer),
    );
  /** While busy, another press does nothing. */
  return { playPartnerItem, isBusy };
}
