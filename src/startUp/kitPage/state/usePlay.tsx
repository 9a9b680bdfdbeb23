/*
 * Checks what stands between the viewer and an asset, and starts playback if nothing does. The
 * check is given `offerPurchase` for assets that have to be bought; its dialog leads to a purchase
 * followed by playback. Both ways run through `attempt`, which keeps the busy flag and turns a
 * failure into an error dialog.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAssetActions } from '@/kit/access/actions/useAssetActions';
import { useAssetBlockersValidation } from '@/kit/access/actions/useAssetBlockersValidation';
import { GenericModal } from '@/kit/access/dialogs/GenericModal';
import { useErrorModal } from '@/kit/access/dialogs/useErrorModal';
import { useModalOperations } from '@/kit/access/kitModal/KitModalProvider';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { reportFailure } from '@/kit/runtime/reportFailure';
import { buy } from '../clients/rightsClients';

const FAILURE = 'A00';

/** Plays an asset for a viewer who may watch it, and tells any other what is in the way. */
export function usePlay() {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const { startPlayback } = useAssetActions();
  const { handleBlockersCheck } = useAssetBlockersValidation();
  const { openModal, closeModal } = useModalOperations();
  const { openErrorModal } = useErrorModal();
  const [isBusy, setBusy] = useState(false);

  // Catches what the steps throw, so callers can drop the promise without an unhandled rejection,
  // and the flag is cleared after a failure as after a success.
  async function attempt(steps: () => Promise<void>) {
    setBusy(true);
    try {
      await steps();
    } catch (error) {
      reportFailure(error);
      openErrorModal(undefined, FAILURE);
    }
    setBusy(false);
  }

  function offerPurchase(asset: Asset) {
    const purchase = () =>
      attempt(async () => {
        // Closes the offer before the purchase begins, so that it can't be pressed again
        // meanwhile. If `buy` rejects, playback is not reached and `attempt` opens the error
        // dialog.
        closeModal();
        await buy(asset.id);
        await startPlayback(asset);
      });
    openModal(
      <GenericModal
        title={{ text: asset.title ?? '' }}
        description={{ text: 'Buy this film for €3.99 and watch it as often as you like.' }}
        primaryButton={{ title: 'Buy and watch', onPress: () => void purchase() }}
        secondaryButton={{ title: t('common.cancel'), onPress: closeModal }}
      />,
    );
  }

  const play = (asset: Asset, isStartOver = false) =>
    attempt(async () => {
      const check = { asset, handlePurchase: offerPurchase, isStillWanted: navigation.isFocused };
      const { hasBlocker } = await handleBlockersCheck(check);
      // The check may take a while, for instance when the viewer has to answer something. Focus is
      // asked for again after it, so that playback doesn't start over a page the viewer has gone
      // to since.
      if (!hasBlocker && navigation.isFocused()) await startPlayback(asset, isStartOver);
    });

  return { play, isBusy };
}
