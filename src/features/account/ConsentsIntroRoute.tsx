import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeConsentsResponse } from '@/models/records/account';
import { ConsentsIntroPage } from '@/shared/account';
import { NotLoaded, useRequest } from '@/shared/form';
import { leavePage } from '@/shared/pages';
import { useStore } from '@/state/store';

/** The consents pop-up as a page of its own. It brings what a content page would give it. */
export function ConsentsIntroRoute() {
  const appManager = useStore((store) => store.appManager);
  const navigation = useNavigation();
  const [answer, setAnswer] = useState<NativeConsentsResponse>();
  const { message, isBusy, send } = useRequest();

  const load = () =>
    void send(async () =>
      setAnswer(await appManager.getApi().corvaneConnector.auth.getNativeConsents()),
    );
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  // The list that "Let me choose" opens has taken this page's place by the time it is to close.
  function close() {
    if (navigation.isFocused()) leavePage(navigation);
  }
  if (message && !answer) {
    return <NotLoaded message={message} isBusy={isBusy} onRetry={load} onClose={close} />;
  }
  return (
    <ConsentsIntroPage navigation={navigation} setModalContent={close} consentsResponse={answer} />
  );
}
