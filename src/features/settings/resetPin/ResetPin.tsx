import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Device } from '@/base/device';
import { STORAGE_KEYS } from '@/base/storage';
import { t } from '@/base/translations';
import type { ModalRoutes } from '@/models/routes';
import { pageHistory } from '@/platform/pageHistory';
import {
  CodeSent,
  GetHelp,
  RESET_TYPE,
  type ResetAction,
  type ResetCodeData,
  SendCodePin,
  SuccessPage,
  VerifyCodePin,
} from '@/shared/account';
import { FormScreen } from '@/shared/form';
import { leavePage } from '@/shared/pages';
import { useSettingsNavigation } from '@/state/contexts/settingsNavigation';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';
import { SetPin } from '../parental/SetPin';

type Page = 'sendCode' | 'codeSent' | 'verifyCode' | 'getHelp' | 'setPin' | 'pinSuccess';

/** Replaces a forgotten parental PIN with the help of a code, then leads to where it was wanted. */
export function ResetPin() {
  const appManager = useStore((store) => store.appManager);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Pick<ModalRoutes, 'ResetPin'>>>();
  const { setDefaultOptionRoute } = useSettingsNavigation();
  const [page, setPage] = useState(params?.initialRoute ?? 'sendCode');
  const [data, setData] = useState<ResetCodeData>({});

  const close = () => leavePage(navigation);
  const to =
    (next: Page): ResetAction =>
    (handedOver) => {
      if (handedOver) setData(handedOver);
      setPage(next);
    };

  /** Wrong PINs may have led here; whoever has the code needs to enter a PIN at once. */
  const chooseNewPin: ResetAction = (handedOver) => {
    appManager.getStorage().removeItem(STORAGE_KEYS.PIN_BLOCKED).catch(console.warn);
    to('setPin')(handedOver);
  };

  async function goOn() {
    if (params?.nextRoute === 'Details') {
      // In one step the browser's history would lose the page below.
      await pageHistory.stepBackBy(close);
      NavigationService.getAppNavigationInstance()?.navigate('Details', params.nextRouteParams);
    } else if (params?.nextRoute !== 'SettingsParental') close();
    else if (Device.isPhone) navigation.navigate('SettingsParental', { isPinJustSet: true });
    else {
      setDefaultOptionRoute('SettingsParental');
      navigation.navigate('settings');
    }
  }

  if (page === 'setPin') {
    const { code = '' } = data;
    return (
      <SetPin
        save={(newPin) => appManager.getApi().resetPin({ type: 'PARENTAL', code, newPin })}
        onSubmitted={to('pinSuccess')}
        onCancel={close}
      />
    );
  }
  const pages: Record<Exclude<Page, 'setPin'>, () => ReactNode> = {
    sendCode: () => <SendCodePin onSubmitted={to('codeSent')} />,
    codeSent: () => (
      <CodeSent title={t('SETTINGS.PARENTAL_CONTROL_RESET_PIN')} onOk={to('verifyCode')} />
    ),
    verifyCode: () => (
      <VerifyCodePin data={data} onSubmitted={chooseNewPin} onGetHelp={to('getHelp')} />
    ),
    getHelp: () => <GetHelp type={RESET_TYPE.PIN} onSendAgain={to('sendCode')} />,
    pinSuccess: () => (
      <SuccessPage
        message={t('SETTINGS.PARENTAL_SUCCESSFULL')}
        buttonTitle={t(
          params?.nextRoute === 'SettingsParental'
            ? 'SETTINGS.ENTER_PARENTAL_CONTROLS_BTN'
            : 'COMMON.CONTINUE',
        )}
        onContinue={() => void goOn()}
      />
    ),
  };
  return (
    <FormScreen onClose={close}>
      {Object.hasOwn(pages, page) ? pages[page as keyof typeof pages]() : null}
    </FormScreen>
  );
}
