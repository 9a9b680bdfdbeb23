import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type ItemModel, ProgramModel, type VODModel } from '@/models/items';
import { isVod, playLive } from '@/models/rules/assetHelpers';
import { type PlayRequest, useOpenPlayer } from '@/shared/player';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { hasRelevantPackage } from '@/state/manager';
import { useStore } from '@/state/store';
import { usePinGate } from '../content/usePinGate';
import { getPlatform, usePartnerPlay } from '../partner';
import { getDetailModel } from './detailModel';
import { isPartner } from './fetchDetails';
import { useFreshItem } from './useFreshItem';
import { useMoment } from './useMoment';
import { useOnAir } from './useOnAir';
import { useReachable } from './useReachable';
import { useRefreshAtEnd } from './useRefreshAtEnd';

interface DetailsOptions {
  onGone: () => void;
  /** Ask the viewer whether to go on where they stopped the last time. */
  offersResume?: boolean;
}

/** Everything that the details of an item are drawn from, and what a press on play does. */
export function useDetails(handed: ItemModel, { onGone, offersResume = false }: DetailsOptions) {
  const isFocused = useIsFocused();
  const isPlayerOpen = useStore((store) => Boolean(store.playerData));
  const userData = useStore((store) => store.userData);
  const { setError } = useAppErrorHandler();
  const openPlayer = useOpenPlayer();
  const passGate = usePinGate();

  const fresh = useFreshItem(handed, { isShown: isFocused, onGone });
  const { item, isComplete, entitlements, playouts, updateItem } = fresh;
  const { playPartnerItem, isBusy } = usePartnerPlay(() => void updateItem(true));
  const isActive = isFocused && !isPlayerOpen;
  const moment = useMoment(item, isActive);
  const isOnAir = useOnAir(item, {
    isShown: isActive && isComplete,
    onEnd: () => void updateItem(true),
  });
  // A moment of the programme itself stands for a clock that is wrong.
  const now = isOnAir && item instanceof ProgramModel ? item.getStartTime() + 1 : moment;
  const model = getDetailModel(item, now);
  const canBePlayed = model.canBePlayed || isOnAir;
  const itemToPlay = isOnAir && item instanceof ProgramModel ? playLive(item) : model.itemToPlay;
  useRefreshAtEnd(item, { canBePlayed, isActive, refresh: () => void updateItem() });
  const isReachable = useReachable(item, isComplete && canBePlayed);

  // The player may have recorded the item, or watched it to its end.
  const hasOpenedPlayer = useRef(false);
  const updateAfterPlayer = useEffectEvent(() => {
    if (!hasOpenedPlayer.current) return;
    hasOpenedPlayer.current = false;
    void updateItem();
  });
  useEffect(() => {
    if (!isPlayerOpen) updateAfterPlayer();
  }, [isPlayerOpen]);

  const isUpsellSceneExternal =
    isPartner(item) && entitlements?.entitled === false && entitlements.action === 'UPSELL_MESSAGE';

  const isPlayable = () => {
    if (isPartner(item)) return !isUpsellSceneExternal;
    return (
      canBePlayed && isReachable && (!isVod(item) || hasRelevantPackage(item as VODModel, userData))
    );
  };

  async function open(request: Partial<PlayRequest>, played: ItemModel) {
    try {
      const isOpen = await openPlayer({ ...request, item: played }, { offersResume });
      if (isOpen) hasOpenedPlayer.current = true;
    } catch (error) {
      setError({ error, screenId: 'detail' });
    }
  }

  // The lock may have closed again since the viewer came to this page.

  function play(request: Partial<PlayRequest> = {}) {
    const played = request.item ?? itemToPlay;
    if (!played) return;
    // Episodes without a rating of their own are locked by that of the page.
    passGate(request.item ?? item, () => passGate(played, () => void open(request, played)));
  }

  /** A press on the picture. */
  function start() {
    if (!isPartner(item)) play();
    else passGate(item, () => void playPartnerItem({ item, entitlements, playouts }));
  }

  return {
    ...fresh,
    model,
    now,
    /** The back end says so, and the clock of the device does not. */
    isOnAir,
    isUpsellSceneExternal,
    /** A press on the picture is being answered. */
    isStarting: isBusy,
    isUserAbleToPlay: isComplete && isPlayable(),
    /** The item itself, or what a request names. */
    play,
    start,
    platform: getPlatform(item),
  };
}

export type Details = ReturnType<typeof useDetails>;
