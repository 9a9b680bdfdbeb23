import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { SectionRoutes } from '@/models/routes';
import { useRequest } from '@/shared/form';
import { useIsShown, usePageModal } from '@/shared/pages';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { type StoreContextValue, useStoreApi } from '@/state/store';
import type { ConfirmationModalContextValue } from '@/ui';

/** What the steps after a press work with. */
export interface PartnerPress {
  store: StoreContextValue;
  modal: ConfirmationModalContextValue;
  navigation: Pick<NavigationProp<SectionRoutes>, 'navigate'>;
  /** False once the viewer has left the page: a late answer then counts for nothing. */
  isHere: () => boolean;
  /** The viewer has given consents: what is known of their package is out of date. */
  onConsentsSaved: () => void;
  /** Answers a press on what these steps have shown. */
  press: (step: PartnerStep) => void;
}

type PartnerStep = (press: PartnerPress) => Promise<void>;

/** Runs what a press leads to, one at a time, and tells when it fails. */
export function usePartnerPress(onConsentsSaved: () => void) {
  const store = useStoreApi();
  const modal = usePageModal();
  const navigation = useNavigation<NavigationProp<SectionRoutes>>();
  const { setError } = useAppErrorHandler();
  const isShown = useIsShown();
  const { isBusy, send } = useRequest();
  const isHere = () => isShown() && navigation.isFocused();

  const press = (step: PartnerStep): Promise<void> =>
    send(
      () =>
        step({
          store: store.getState(),
          modal,
          navigation,
          isHere,
          onConsentsSaved,
          press: (next) => void press(next),
        }),
      {
        onFailure: (error) =>
          setError({ error, screenId: 'detail', context: 'partner', isToldByPage: !isHere() }),
      },
    );
  return { isBusy, press };
}
