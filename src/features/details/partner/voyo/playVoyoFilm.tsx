import { t } from '@/base/translations';
import { toFailure } from '@/models/failures/failureRecord';
import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts, SmallscreenDeeplink } from '@/models/records/onDemand';
import { fetchPartnerOffer } from '../fetchPartnerOffer';
import { openVoyoFilm } from '../opening/openPartnerPage';
import { getFilmId } from '../partnerItem';
import type { PartnerPress } from '../usePartnerPress';
import { showVoyoConsents } from './showVoyoConsents';
import { VoyoUpsell } from './VoyoUpsell';

export const isConsentMissing = (error: unknown) => toFailure(error).errorCode === 'NO_CONSENT';

interface VoyoOffer {
  entitlements?: Entitlements;
  playouts?: Playouts;
}

/** A VOYO film opens at the partner, once its consents are given; without the package it is for sale. */
export async function playVoyoFilm(
  press: PartnerPress,
  item: ItemModel,
  known: VoyoOffer,
): Promise<void> {
  const { store, modal, isHere } = press;
  const { entitlements, playouts } = known.entitlements
    ? known
    : await fetchPartnerOffer(store, item);
  if (!isHere()) return;
  const { entitled, action } = entitlements ?? {};
  if (!entitled && action === 'UPSELL_MESSAGE') {
    modal.setModalContent(<VoyoUpsell close={() => modal.setModalContent(null)} />);
    return;
  }
  if (!entitled || action !== 'DEEPLINK') {
    await modal.setErrorModal({ localizedMessage: t('ERROR.UNKNOWN') });
    return;
  }

  const { auth, vod } = store.appManager.getApi().corvaneConnector;
  let link: SmallscreenDeeplink;
  try {
    link = await vod.getSmallscreenDeeplink('VOYO', getFilmId(item));
  } catch (error) {
    if (!isConsentMissing(error)) throw error;
    const definition = await auth.getConsentsDefinition('VOYO');
    if (isHere()) {
      showVoyoConsents(press, { item, definition, playouts, hasPromo: true });
    }
    return;
  }
  if (isHere()) await openVoyoFilm(item, link, modal);
}
