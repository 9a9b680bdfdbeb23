import { useEffect, useState } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { type PlayerModalType, playerModalsEnum } from '@/shared/player';

interface VisibilityInputs {
  modalType: PlayerModalType | null;
  /** The picture stands, or a finger lies on the bar: nothing goes away by itself. */
  isHeld: boolean;
}

const { recording, settings, bingeWatching } = playerModalsEnum;

/** Panels that leave room for the controls, where the screen has it. */
const shouldUiBePermanentlyDisplayed = (modalType: PlayerModalType | null) =>
  !Device.isPhone && (modalType === recording || modalType === settings);

/** When the controls are to be seen. The up-next panel takes turns with them. */
export function useVisibility({ modalType, isHeld }: VisibilityInputs) {
  const [isWanted, setWanted] = useState(Device.isWeb || isHeld);
  /** Renewed with everything that the viewer does; the time until the controls go counts from it. */
  const [lastActivity, setLastActivity] = useState({});
  const [shownModal, setShownModal] = useState(modalType);
  const [wasHeld, setWasHeld] = useState(isHeld);

  if (shownModal !== modalType) {
    setShownModal(modalType);
    if (modalType === bingeWatching) setWanted(false);
  }
  if (wasHeld !== isHeld) {
    setWasHeld(isHeld);
    setLastActivity({});
    if (isHeld) setWanted(true);
  }

  const isModalOpen = modalType !== null && modalType !== bingeWatching;
  const isPermanent = shouldUiBePermanentlyDisplayed(modalType);
  const isShown = isPermanent || (isWanted && !isModalOpen);

  useEffect(() => {
    void lastActivity;
    if (!isWanted || isHeld || isPermanent) return;
    const timer = setTimeout(() => setWanted(false), APP_CONSTANTS.HIDE_PLAYER_UI_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isWanted, isHeld, isPermanent, lastActivity]);

  const markActivity = () => setLastActivity({});
  return {
    isShown,
    isModalOpen,
    markActivity,
    showUI() {
      markActivity();
      setWanted(true);
    },
    toggleUI() {
      if (isPermanent) return;
      markActivity();
      setWanted(!isWanted);
    },
  };
}
