/*
 * Takes a press on a VOYO film from the question of entitlement to the partner's page.
 * Entitlements that the caller already knows spare a request; otherwise they are asked for with
 * the viewer's subscriptions. What follows is the upsell, an error, the consents, or the opening
 * of a fetched deeplink. The viewer may leave during a wait, so isHere() is asked again before a
 * modal or the partner's page is shown.
 */
import { inTime } from '@/base/time/inTime';
import { t } from '@/base/translations';
import { toFailure } from '@/models/failures/failureRecord';
import type { ItemModel } from '@/models/items';
import type { Entitlements, Playouts, SmallscreenDeeplink } from '@/models/records/onDemand';
import { openVoyoFilm } from '../opening/openPartnerPage';
import { getFilmId } from '../partnerItem';
import { fetchEntitlements, fetchPlayouts, PATIENCE } from '../partnerRequests';
import type { PartnerPress } from '../usePartnerPress';
import { showVoyoConsents } from './showVoyoConsents';
import { VoyoUpsell } from './VoyoUpsell';

export const isConsentMissing = (error: unknown) => toFailure(error).errorCode === 'NO_CONSENT';

interface VoyoOffer {
  entitlements?: Entitlements;
  playouts?: Playouts;
}

/** Without the viewer's subscriptions, films that they have paid for would be for sale. */
async function askForEntitlements({ store }: PartnerPress, item: ItemModel) {
  const { appManager, userData } = store;
  // What the store holds comes first, even an empty list. Only when it holds nothing, and userData
  // is there, are the subscriptions fetched.
  const mySubscriptions =
    store.mySubscriptions ??
    (userData && (await appManager.getApi().corvaneConnector.home.getMySubscriptions()));
  return fetchEntitlements({ appManager, mySubscriptions }, item);
}

async function askForConsents(press: PartnerPress, item: ItemModel, known?: Playouts) {
  const { appManager } = press.store;
  // Both are asked for side by side. Playouts that fail to come turn into undefined, so the
  // consents still appear, only without a word on the trial; a failure of the definition is passed
  // on to the caller.
  const [definition, playouts] = await Promise.all([
    appManager.getApi().corvaneConnector.auth.getConsentsDefinition('VOYO'),
    // Only those on trial are told more.
    known ?? inTime(fetchPlayouts(press.store, item), PATIENCE).catch(() => undefined),
  ]);
  if (press.isHere()) showVoyoConsents(press, { item, definition, playouts, hasPromo: true });
}

/** A VOYO film opens at the partner, once its consents are given; without the package it is for sale. */
export async function playVoyoFilm(
  press: PartnerPress,
  item: ItemModel,
  known: VoyoOffer,
): Promise<void> {
  const { store, modal, isHere } = press;
  const { entitled, action } = known.entitlements ?? (await askForEntitlements(press, item));
  if (!isHere()) return;
  if (!entitled && action === 'UPSELL_MESSAGE') {
    modal.setModalContent(<VoyoUpsell close={() => modal.setModalContent(null)} />);
    return;
  }
  // Being entitled is not enough: any action but DEEPLINK ends here too, as does a refusal that
  // has no upsell.
  if (!entitled || action !== 'DEEPLINK') {
    await modal.setErrorModal({ localizedMessage: t('ERROR.UNKNOWN') });
    return;
  }

  const { vod } = store.appManager.getApi().corvaneConnector;
  let link: SmallscreenDeeplink;
  try {
    link = await vod.getSmallscreenDeeplink('VOYO', getFilmId(item));
  } catch (error) {
    // Only missing consents are dealt with here; other failures go to the caller. The film does
    // not open by itself after this branch.
    if (!isConsentMissing(error)) throw error;
    await askForConsents(press, item, known.playouts);
    return;
  }
  if (isHere()) await openVoyoFilm(item, link, modal);
}
