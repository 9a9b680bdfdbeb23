import { useEffect, useEffectEvent, useRef } from 'react';
import type { PlayerInstance } from '../../core/playerInstance';
import { type ModalType, usePlayerUIContext } from '../../overlayState/overlayState';

interface ModalViewModelInputs {
  type: ModalType;
  playerInstance?: PlayerInstance | null;
  onClose?: () => void;
}

/** Whether a modal is shown. What it covers stands still meanwhile, unless that is live. */
export function usePlayerModalViewModel({ type, playerInstance, onClose }: ModalViewModelInputs) {
  const isOpen = usePlayerUIContext()?.state[type].isOpen ?? false;
  const wasOpen = useRef(false);
  const isResumeWanted = useRef(false);

  const open = () => {
    isResumeWanted.current = false;
    if (!playerInstance || playerInstance.live) return;
    // A film that loads or seeks does not play, but will.
    isResumeWanted.current = !playerInstance.paused;
    playerInstance.pause();
  };
  const close = () => {
    onClose?.();
    if (isResumeWanted.current) playerInstance?.play();
    isResumeWanted.current = false;
  };
  const follow = useEffectEvent((isOpenNow: boolean) => {
    if (isOpenNow === wasOpen.current) return;
    wasOpen.current = isOpenNow;
    if (isOpenNow) open();
    else close();
  });
  useEffect(() => follow(isOpen), [isOpen]);

  return { isDisplayed: isOpen };
}
