import { useState } from 'react';
import { t } from '@/base/translations';
import { useStoreApi } from '@/state/store';

/** Has the viewer's parental PIN checked and tells when it is wrong: inputs of `PinInput`. */
export function usePinCheck() {
  const store = useStoreApi();
  const [invalidPinMessage, setMessage] = useState('');
  return {
    async pinValidateFunction(pin: string) {
      const isRight = await store.getState().appManager.getApi().validatePin({ pin });
      return isRight ? null : { errorMessage: t('ERROR.WRONG_PIN') };
    },
    invalidPinMessage,
    // The same text twice in a row would not count as news.
    cleanErrorMessage: () => setMessage(''),
    onPinFailed: setMessage,
  };
}
