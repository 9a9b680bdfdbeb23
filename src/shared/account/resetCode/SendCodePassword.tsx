/*
 * Takes a login or nickname and asks the middleware for a password reset under it. The button and
 * the keyboard's done key share `requestCode`, which sends through `useRequest` and hands the name
 * on once the request succeeds.
 */
import { useState } from 'react';
import { t } from '@/base/translations';
import { logEvent, useStore } from '@/state/store';
import { FormField } from '../../form/FormField';
import { FormText } from '../../form/FormPage';
import { useRequest } from '../../form/useRequest';
import { SendCode } from './SendCode';
import type { ResetAction } from './types';

export function SendCodePassword({ onSubmitted }: { onSubmitted: ResetAction }) {
  const appManager = useStore((store) => store.appManager);
  const [loginOrNickname, setLoginOrNickname] = useState('');
  const { message, isOutdated, outdating, isBusy, send } = useRequest();
  // Spaces alone count as empty; the trimmed text serves only this check.
  const isEmpty = loginOrNickname.trim() === '';

  function requestCode() {
    // Disabling the button doesn't stop the keyboard's done key, which calls this too, so
    // emptiness is checked here as well.
    if (isEmpty) return;
    void send(async () => {
      // A refused attempt counts too.
      await appManager
        .getApi()
        .resetPassword({ loginOrNickname })
        .finally(() => logEvent({ type: 'general', subtype: 'forgotPassword' }));
      // The name goes along because the code is later checked together with it.
      onSubmitted({ loginOrNickname });
    });
  }
  return (
    <SendCode
      title={t('COMMON.RESET_FORGOTTEN_PASSWORD')}
      description={t('LOGIN.FORGOTTEN_PASSWORD_DESCRIPTION')}
      errorMessage={message}
      isOutdated={isOutdated}
      isBusy={isBusy}
      buttonDisabled={isEmpty}
      onGetVerificationCode={requestCode}
    >
      <FormText>{t('COMMON.USERNAME_CODE_SMS_RESET')}</FormText>
      <FormField
        placeholder={t('COMMON.USERNAME')}
        value={loginOrNickname}
        onChangeText={outdating(setLoginOrNickname)}
        autoComplete="username"
        returnKeyType="done"
        onSubmitEditing={requestCode}
        testID="username_input"
      />
    </SendCode>
  );
}
