/*
 * Chooses what the partner badge shows, with each press run through usePartnerPress. Canal+ is
 * settled first, without a sign-in or a request. For VOYO the viewer must be signed in, and then
 * the consent in the playouts decides between the package and the consents.
 */
import { Device } from '@/base/device';
import type { ItemModel } from '@/models/items';
import type { Playouts } from '@/models/records/onDemand';
import { askToSignIn } from './askToSignIn';
import { CanalPlusAboutService } from './canalplus/CanalPlusAboutService';
import { PackageInfoScene } from './information/PackageInfoScene';
import { getPlatform } from './partnerItem';
import { type PartnerPress, usePartnerPress } from './usePartnerPress';
import { showVoyoConsents } from './voyo/showVoyoConsents';
import { VoyoUpsell } from './voyo/VoyoUpsell';

interface PartnerInformationRequest {
  item: ItemModel;
  playouts?: Playouts;
}

/**
 * Both scenes use the same modal: continuing replaces the package with the upsell, and close
 * empties it from either.
 */
function showVoyoPackage({ modal }: PartnerPress, playouts: Playouts) {
  const close = () => modal.setModalContent(null);
  modal.setModalContent(
    <PackageInfoScene
      known={playouts}
      close={close}
      onContinue={() => modal.setModalContent(<VoyoUpsell close={close} />)}
    />,
  );
}

/**
 * On the web the service has a route of its own; elsewhere it lies in the modal.
 */
function showCanalPlus({ modal, navigation }: PartnerPress) {
  if (Device.isWeb) navigation.navigate('CanalplusAboutService');
  else {
    modal.setModalContent(<CanalPlusAboutService close={() => modal.setModalContent(null)} />);
  }
}

/** What a press on the partner badge leads to: the viewer's package, or first the consents. */
export function usePartnerInformation(onConsentsSaved: () => void) {
  const { isBusy, press } = usePartnerPress(onConsentsSaved);

  const openPartnerInformation = ({ item, playouts: known }: PartnerInformationRequest) =>
    press(async (next) => {
      if (getPlatform(item) === 'CANALPLUS') {
        showCanalPlus(next);
        return;
      }
      if (!next.store.userData) {
        askToSignIn(next, item);
        return;
      }
      // Known playouts are reused only when they carry the consent; missing ones are fetched as
      // well.
      const { auth, vod } = next.store.appManager.getApi().corvaneConnector;
      // The consents may have been given since.
      const playouts = known?.consent ? known : await vod.getPlayouts('VOYO');
      if (playouts.consent) {
        if (next.isHere()) showVoyoPackage(next, playouts);
        return;
      }
      // Asked for only once it is clear that the consent is missing. The viewer may leave
      // meanwhile, hence the check after it.
      const definition = await auth.getConsentsDefinition('VOYO');
      if (next.isHere()) {
        showVoyoConsents(next, { item, definition, playouts });
      }
    });
  return { openPartnerInformation, isBusy };
}
