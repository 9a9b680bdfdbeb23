import { useNavigation, useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import type { ModalRoutes } from '@/models/routes';
import type { ResetCodeData } from '@/shared/account';
import { FormScreen } from '@/shared/form';
import { leavePage } from '@/shared/pages';
import { drawPage } from './pages';

/**
 * Forgotten password, change of password or nickname, and the change that the operator demands:
 * one screen whose pages follow each other. The route says which one comes first.
 */
export function PasswordManagement() {
  const navigation = useNavigation();
  const { initialRoute, backRoute } = (useRoute().params ?? {}) as NonNullable<
    ModalRoutes['PasswordManagement']
  >;
  const [data, setData] = useState<ResetCodeData>({});
  const [step, setStep] = useState({ initialRoute, page: initialRoute });
  // The open screen may be shown again for another purpose.
  if (step.initialRoute !== initialRoute) setStep({ initialRoute, page: initialRoute });
  const { page } = step;

  const to = (next: string) => (handedOver?: ResetCodeData) => {
    if (handedOver) setData(handedOver);
    setStep({ initialRoute, page: next });
  };

  function close() {
    if (page === 'getHelp') to('verifyCode')();
    else if (backRoute) {
      const params = { routeName: backRoute };
      navigation.reset({ index: 0, routes: [{ name: backRoute, params }] });
    } else leavePage(navigation);
  }
  return (
    <FormScreen onClose={close}>
      {/* Each page begins empty, also where two steps are drawn by the same form. */}
      <Fragment key={page}>{drawPage(page, { data, to, close })}</Fragment>
    </FormScreen>
  );
}
