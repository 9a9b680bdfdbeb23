import { useState } from 'react';
import { Device } from '@/base/device';
import type { ItemModel } from '@/models/items';
import type { Playouts } from '@/models/records/onDemand';
import { CanalPlusAboutService } from './canalplus/CanalPlusAboutService';
import { PackageInfoScene } from './information/PackageInfoScene';
import { getPlatform } from './partnerItem';
import { type PartnerPress, usePartnerPress } from './usePartnerPress';
import { showVoyoConsents } from './voyo/showVoyoConsents';
import { VoyoUpsell } from './voyo/VoyoUpsell';

export interface PartnerInformationRequest {
  item: ItemModel;
  playouts?: Playouts;
}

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

function showCanalPlus({ modal, navigation }: PartnerPress) {
  if (Device.isWeb) navigation.navigate('CanalplusAboutService');
  else {
    modal.setModalContent(<CanalPlusAboutService close={() => modal.setModalContent(null)} />);
  }
}

/** What a press on the partner badge leads to: the viewer's package, or first the consents. */
export function usePartnerInformation() {
  const { press } = usePartnerPress();
  const [latest, setLatest] = useState<{ given: Playouts | undefined; fetched: Playouts }>();

  const openPartnerInformation = ({ item, playouts: given }: PartnerInformationRequest) =>
    press(async (next) => {
      if (getPlatform(item) === 'CANALPLUS') {
        showCanalPlus(next);
        return;
      }
      const { auth, vod } = next.store.appManager.getApi().corvaneConnector;
      let playouts = latest?.given === given ? latest?.fetched : given;
      if (!playouts?.consent) {
        playouts = await vod.getPlayouts('VOYO');
        setLatest({ given, fetched: playouts });
      }
      if (playouts.consent) {
        if (next.isHere()) showVoyoPackage(next, playouts);
        return;
      }
      const definition = await auth.getConsentsDefinition('VOYO');
      if (next.isHere()) {
        showVoyoConsents({ item, definition, playouts }, next.modal.setModalContent);
      }
    });
  /** `latestPlayouts` are newer than those that the page was given, once the badge was pressed. */
  return { openPartnerInformation, latestPlayouts: latest?.fetched };
}
