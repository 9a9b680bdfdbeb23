import type { ItemModel } from '@/models/items';
import type { ConsentsDefinition } from '@/models/records/account';
import type { Playouts } from '@/models/records/onDemand';
import type { ConfirmationModalContextValue } from '@/ui';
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
  { item, definition, playouts, hasPromo = false }: VoyoConsentsRequest,
  setModalContent: ConfirmationModalContextValue['setModalContent'],
) {
  const close = () => setModalContent(null);
  const ask = () =>
    setModalContent(<VoyoConsentDialog definition={definition} item={item} close={close} />);
  const tellOfTrial = () => setModalContent(<PreConsentScene close={close} onContinue={ask} />);
  const start = playouts?.type === 'TRIAL' ? tellOfTrial : ask;
  if (!hasPromo) start();
  else {
    setModalContent(<VoyoPromoScene consentsDefinition={definition} onContinue={start} />);
  }
}
