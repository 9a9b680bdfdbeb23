import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { backKey } from '@/platform/backKey';
import { ConsentsIntroPage } from '@/shared/account';
import { useStore, useStoreApi } from '@/state/store';
import { useConfirmationModal } from '@/ui';

/** Lays the operator's consents over the page of a user who has not answered them yet. */
export function useConsents() {
  const store = useStoreApi();
  const navigation = useNavigation();
  const { setModalContent, whenFree } = useConfirmationModal();
  const isEnabled = useStore((values) => Boolean(values.tolvaConfig?.nativeConsentsEnabled));
  const [isAskedAgain, setAskedAgain] = useState(false);
  // The list of consents may call for the pop-up twice: when it is left, and when it is gone.
  const isOpen = useRef(false);

  const ask = useEffectEvent(async () => {
    const { appManager, userData } = store.getState();
    // Who has answered needs no request.
    if (isOpen.current || !userData?.showNativeConsentsScreen) return;
    isOpen.current = true;
    const isStillIn = () => store.getState().userData?.id === userData.id;
    try {
      const { auth } = appManager.getApi().corvaneConnector;
      const consentsResponse = await auth.getNativeConsents();
      // The operator's notices come first.
      await whenFree();
      // What came first may have been the end of the session.
      if (!isStillIn()) {
        isOpen.current = false;
        return;
      }
      setModalContent(
        <ConsentsIntroPage
          navigation={navigation}
          setModalContent={(content) => {
            isOpen.current = false;
            setModalContent(content);
          }}
          consentsResponse={consentsResponse}
          setShowConsentsAgain={setAskedAgain}
        />,
        backKey.leaveApp,
      );
    } catch {
      isOpen.current = false;
      // The next start asks again.
    }
  });

  useEffect(() => {
    if (isEnabled) void ask();
  }, [isEnabled]);
  useEffect(() => {
    if (!isAskedAgain) return;
    setAskedAgain(false);
    void ask();
  }, [isAskedAgain]);
}
