import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { ContentWrapper } from '@/shared/browse';
import { useLookUp } from '@/shared/form';
import { useStore } from '@/state/store';
import { PageNotice, Wizard } from '@/ui';

export const PARTNER_SECTION = 'special_canalplus_1';

/** Whether the partner's app is on the device; nothing while that isn't known. */
function usePartnerApp(): boolean | undefined {
  const link = useStore((store) => store.tolvaConfig?.thirdPartyAppIds?.canalplus);
  const [isInstalled, setInstalled] = useState<boolean>();
  useFocusEffect(
    useCallback(() => {
      let isLeft = false;
      const look = async () => {
        const canOpen = link ? await links.canOpen(link).catch(() => false) : false;
        if (!isLeft) setInstalled(canOpen);
      };
      void look();
      // The viewer may come back from installing it.
      const stop = appState.subscribe((state) => {
        if (state === 'active') void look();
      });
      return () => {
        isLeft = true;
        stop();
      };
    }, [link]),
  );
  return isInstalled;
}

/** Tells how to get the partner's app. */
function PartnerWizard() {
  const appManager = useStore((store) => store.appManager);
  const {
    answer: wizard,
    error,
    isBusy,
    askAgain,
  } = useLookUp([], () => appManager.getApi().corvaneConnector.wizard.fetchWizard('canalplus'));

  if (wizard) return <Wizard data={wizard} />;
  if (isBusy || !error) return <ContentWrapper loading />;
  return (
    <ContentWrapper noScrollView>
      <PageNotice message={getErrorMessage(error)} onRetry={askAgain} />
    </ContentWrapper>
  );
}

/** The partner's films play in the partner's app: without it, this page leads there. */
export function PartnerGate({ children }: { children: ReactNode }) {
  const isInstalled = usePartnerApp();
  if (isInstalled === undefined) return <ContentWrapper loading />;
  return isInstalled ? children : <PartnerWizard />;
}
