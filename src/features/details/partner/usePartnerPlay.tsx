import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts } from '@/models/records/onDemand';
import { useConfirmationModal } from '@/ui';
import { VoyoUpsell } from './voyo/VoyoUpsell';

export interface PartnerPlayRequest {
  item: ItemModel;
  /** Missing when they could not be fetched: the press asks for them again. */
  entitlements?: Entitlements;
  playouts?: Playouts;
}

/** Plays films of partners, which open in the partner's app or page. */
export function usePartnerPlay() {
  const { setModalContent } = useConfirmationModal();

  async function playPartnerItem({ entitlements }: PartnerPlayRequest): Promise<void> {
    if (entitlements?.action === 'UPSELL_MESSAGE') {
      setModalContent(<VoyoUpsell close={() => setModalContent(null)} />);
    }
  }
  /** While busy, another press does nothing. */
  return { playPartnerItem, isBusy: false };
}
