/*
 * Asks for a code that resets the parental PIN. The viewer types nothing: the request names only
 * the type, and once it succeeds the same type goes on to the next page.
 */
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { useRequest } from '../../form/useRequest';
import { SendCode } from './SendCode';
import type { ResetAction } from './types';

export function SendCodePin({ onSubmitted }: { onSubmitted: ResetAction }) {
  const appManager = useStore((store) => store.appManager);
  const { message, send } = useRequest();

  const requestCode = () =>
    send(async () => {
      const type = 'PARENTAL';
      await appManager.getApi().requestPinReset({ type });
      onSubmitted({ type });
    });
  return (
    <SendCode
      title={t('COMMON.RESET_FORGOTTEN_PIN')}
      description={t('SETTINGS.PARENTAL_RESET_DESCRIPTION')}
      errorMessage={message}
      onGetVerificationCode={() => void requestCode()}
    />
  );
}
