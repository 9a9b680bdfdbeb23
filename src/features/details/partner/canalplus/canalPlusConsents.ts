import type { ConsentChoices, PartnerConsentsDefinition } from '@/models/records/account';
import { useRequest } from '@/shared/form';
import { useIsShown } from '@/shared/pages';
import { useStore } from '@/state/store';

/** What those who show the consents are told of. */
export interface CanalPlusConsentsProps {
  definition: Pick<PartnerConsentsDefinition, 'consentPopup' | 'consentDetail' | 'consents'>;
  /** The consents are saved, and the film can be opened. */
  onAccept: () => void;
}

/** Sends the choices, and goes on if the viewer has not given up in the meantime. */
export function useSaveCanalPlusConsents() {
  const appManager = useStore((store) => store.appManager);
  const isShown = useIsShown();
  const { send, ...state } = useRequest();
  const save = (choices: ConsentChoices, goOn: () => void) =>
    void send(async () => {
      await appManager.getApi().corvaneConnector.auth.saveConsents('CANALPLUS', choices);
      if (isShown()) goOn();
    });
  return { ...state, save };
}
