import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NativeConsentsResponse } from '@/models/records/account';
import { ConsentsIntroPage } from '@/shared/account';
import { useStore } from '@/state/store';
import { leavePage } from './leavePage';

/** The consents pop-up as a page of its own. It brings what a content page would give it. */
export function ConsentsIntroRoute() {
  const appManager = useStore((store) => store.appManager);
  const navigation = useNavigation();
  const [answer, setAnswer] = useState<NativeConsentsResponse>();

  useEffect(() => {
    const { auth } = appManager.getApi().corvaneConnector;
    // The connector reports a failure; the viewer can still go on to the list.
    auth.getNativeConsents().then(setAnswer, () => {});
  }, [appManager]);

  // The list that "Let me choose" opens has taken this page's place by the time it is to close.
  function close() {
    if (navigation.isFocused()) leavePage(navigation);
  }
  return (
    <ConsentsIntroPage navigation={navigation} setModalContent={close} consentsResponse={answer} />
  );
}
