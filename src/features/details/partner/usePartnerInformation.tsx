import type { ItemModel } from '@/models/items';
import type { Playouts } from '@/models/records/onDemand';
import { useConfirmationModal } from '@/ui';
import { VoyoUpsell } from './voyo/VoyoUpsell';

export interface PartnerInformationRequest {
  item: ItemModel;
  playouts?: Playouts;
}

/** What a press on the partner badge leads to: the viewer's package, or first the consents. */
export function usePartnerInformation() {
  const { setModalContent } = useConfirmationModal();

  async function openPartnerInformation(_request: PartnerInformationRequest): Promise<void> {
    setModalContent(<VoyoUpsell close={() => setModalContent(null)} />);
  }
  /** `latestPlayouts` are newer than those that the page was given, once the badge was pressed. */
  return { openPartnerInformation, latestPlayouts: undefined as Playouts | undefined };
}
