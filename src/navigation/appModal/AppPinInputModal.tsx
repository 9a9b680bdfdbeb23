import { useEffect, useEffectEvent, useRef } from 'react';
import { hideBars } from '@/base/device';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { leavePlayerFor } from '@/shared/player';
import { NavigationService } from '@/state/manager';
import { useStoreApi } from '@/state/store';
import { PinInputModal, usePinCheck } from '@/ui';

interface AppPinInputModalProps<Item> {
  protectedContent: Item;
  /** In place of opening the details of the item. */
  successCallback?: ((item: Item) => void) | null;
  fromPlayer?: boolean;
  /** Gets true after the item was unlocked. */
  closeCallback?: (isUnlocked?: boolean) => void;
  forgotPinCallback?: () => void;
  opaque?: boolean;
}

/** Asks for the parental PIN before a locked item is shown. */
export function AppPinInputModal<Item>({
  protectedContent,
  successCallback,
  fromPlayer = false,
  closeCallback = () => {},
  forgotPinCallback,
  opaque = false,
}: AppPinInputModalProps<Item>) {
  const store = useStoreApi();
  const pinCheck = usePinCheck();

  // The keyboard has brought them back. Where the player closes as well, the pages below need them.
  const restoreBars = useEffectEvent(() => {
    if (fromPlayer && store.getState().playerData) hideBars();
  });
  useEffect(() => () => restoreBars(), []);

  const isUnlocked = useRef(false);
  const leave = useEffectEvent(() => {
    if (!isUnlocked.current) closeCallback();
  });
  // A browser's back button changes the page below the question.
  useEffect(
    () => NavigationService.getAppNavigationInstance()?.addListener('blur', () => leave()),
    [],
  );

  // What isn't an item comes with a callback of its own.
  const details = { item: protectedContent as ItemModel };
  const unlock = () => {
    isUnlocked.current = true;
    const { parentalLockConfig, setParentalLockConfig } = store.getState();
    setParentalLockConfig({ ...parentalLockConfig, unlocked: true });
    if (successCallback) successCallback(protectedContent);
    else {
      const navigation = NavigationService.getAppNavigationInstance();
      navigation?.navigate('Details', details);
    }
    closeCallback(true);
  };

  const resetPin = () => {
    closeCallback();
    forgotPinCallback?.();
    const openPage = () =>
      NavigationService.getAppNavigationInstance()?.navigate('ResetPin', {
        nextRoute: 'Details',
        nextRouteParams: details,
      });
    if (fromPlayer) void leavePlayerFor(store, openPage);
    else openPage();
  };

  return (
    <PinInputModal
      {...pinCheck}
      header={t('COMMON.UNLOCK_PROGRAM_DIALOG_H')}
      message={t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO')}
      fromPlayer={fromPlayer}
      opaque={opaque}
      onPinSuccess={unlock}
      onForgotPinPressed={resetPin}
      onCancel={() => closeCallback()}
    />
  );
}
