/*
 * Leads through up to three scenes in one modal, each taking the place of the one before through
 * setModalContent. The callbacks are built from the last scene to the first, because each scene is
 * given the next one as its onContinue.
 */
import type { ItemModel } from '@/models/items';
import type { ConsentsDefinition } from '@/models/records/account';
import type { Playouts } from '@/models/records/onDemand';
import type { PartnerPress } from '../usePartnerPress';
import { PreConsentScene } from './PreConsentScene';
import { VoyoConsentDialog } from './VoyoConsentDialog';
import { VoyoPromoScene } from './VoyoPromoScene';

interface VoyoConsentsRequest {
  item: ItemModel;
  definition: ConsentsDefinition;
  playouts: Playouts | undefined;
  /** Begins with the partner's picture. */
  hasPromo?: boolean;
}

/** The picture, a word on the free trial to those who have one, then the consents themselves. */
export function showVoyoConsents(
  { modal, onConsentsSaved }: PartnerPress,
  { item, definition, playouts, hasPromo = false }: VoyoConsentsRequest,
) {
  const { setModalContent } = modal;
  const close = () => setModalContent(null);
  const ask = () =>
    setModalContent(
      <VoyoConsentDialog
        definition={definition}
        item={item}
        onSaved={onConsentsSaved}
        modal={modal}
      />,
    );
  const tellOfTrial = () => setModalContent(<PreConsentScene close={close} onContinue={ask} />);
  // Playouts that are undefined count as no trial. With a promo and a TRIAL the order is picture,
  // trial, consents; with neither, the consents come at once.
  const start = playouts?.type === 'TRIAL' ? tellOfTrial : ask;
  if (!hasPromo) start();
  else {
    setModalContent(<VoyoPromoScene consentsDefinition={definition} onContinue={start} />);
  }
}
