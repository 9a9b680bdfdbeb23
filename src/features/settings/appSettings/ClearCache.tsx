/*
 * Lets the viewer empty the app's caches, in one of two layouts picked by device. Both share a
 * hook that wipes the caches, sets up the API again and then calls back; they differ in what
 * follows. The phone page closes itself, while the large screen keeps its page and shows a
 * confirmation in the page modal.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { FormPage, FormScreen, FormText, useRequest } from '@/shared/form';
import { leavePage, usePageModal } from '@/shared/pages';
import { useStore } from '@/state/store';
import { Background, ConfirmationModal, FormButtons } from '@/ui';

/**
 * Adds clear to the request state, so both layouts show progress and errors in the same way.
 */
function useClearing() {
  const appManager = useStore((store) => store.appManager);
  const request = useRequest();
  // Calls onCleared only after both steps succeeded. If either rejects, the callback is skipped
  // and the error appears as the page's message.
  const clear = (onCleared: () => unknown) =>
    request.send(async () => {
      await appManager.wipeCache();
      // Else nothing would be kept until the next start.
      await appManager.setupApi();
      onCleared();
    });
  return { ...request, clear };
}

function ClearCachePhone() {
  const navigation = useNavigation();
  const { message, isBusy, clear } = useClearing();
  const close = () => leavePage(navigation);
  return (
    <FormScreen>
      <FormPage title={t('COMMON.CLEAR_CACHE_TITLE')} message={message} isBusy={isBusy}>
        <FormText>{t('COMMON.CLEAR_CACHE_TITLE_TXT')}</FormText>
        <FormButtons
          buttons={[
            {
              title: t('COMMON.CLEAR_CACHE_BTN'),
              // The viewer may have gone back meanwhile.
              onPress: () => void clear(() => navigation.isFocused() && close()),
              testID: 'clear_cache',
            },
            {
              title: t('COMMON.CANCEL'),
              onPress: close,
              isSecondary: true,
              testID: 'cancel_button',
            },
          ]}
        />
      </FormPage>
    </FormScreen>
  );
}

/**
 * Has no cancel button and does not leave the page, so success has to be told by a modal.
 */
function ClearCacheLargeScreen() {
  const { setModalContent } = usePageModal();
  const { message, isBusy, clear } = useClearing();
  // Set once and not reset, so the button stays disabled after a success for as long as this
  // component is mounted. A failure leaves it false and allows another try.
  const [isCleared, setCleared] = useState(false);

  function confirm() {
    setCleared(true);
    // Empties the modal slot; the OK button and closing the modal both end here.
    const close = () => setModalContent(null);
    setModalContent(
      <ConfirmationModal
        icon="success"
        message={t('COMMON.CLEAR_CACHE_CONFIRMATION')}
        confirmLabel={t('COMMON.OK')}
        onConfirm={close}
        onClose={close}
      />,
    );
  }
  return (
    <Background>
      <FormPage message={message} isBusy={isBusy}>
        <FormText>{t('COMMON.CLEAR_CACHE_TITLE_TXT')}</FormText>
        <FormButtons
          buttons={[
            {
              title: t('COMMON.CLEAR_CACHE_BTN'),
              onPress: () => void clear(confirm),
              isDisabled: isCleared,
              testID: 'clear_cache',
            },
          ]}
        />
      </FormPage>
    </Background>
  );
}

/**
 * Chosen once on import, so the component type never changes between renders and its hooks keep
 * their order.
 */
export const ClearCache = Device.isTabletOrWeb ? ClearCacheLargeScreen : ClearCachePhone;
