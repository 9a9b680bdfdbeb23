import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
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

  const ask = useEffectEvent(async () => {
    const { appManager, userData } = store.getState();
    // Who has answered needs no request.
    if (!userData?.showNativeConsentsScreen) return;
    try {
      const { auth } = appManager.getApi().corvaneConnector;
      const consentsResponse = await auth.getNativeConsents();
      // The operator's notices come first.
      await whenFree();
      // What came first may have been the end of the session.
      if (store.getState().userData?.id !== userData.id) return;
      setModalContent(
        <ConsentsIntroPage
          navigation={navigation}
          setModalContent={setModalContent}
          consentsResponse={consentsResponse}
          setShowConsentsAgain={setAskedAgain}
        />,
        backKey.leaveApp,
      );
    } catch {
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
