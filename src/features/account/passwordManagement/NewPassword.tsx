/*
 * Takes a new password typed twice, checks it on the device, and sends it with the login and code
 * collected by the earlier pages. The shared request state supplies the message and the busy and
 * outdated flags that the form page shows.
 */
import { useState } from 'react';
import { t } from '@/base/translations';
import {
  checkNewPassword,
  NewPasswordFields,
  NOTHING_TYPED,
  type ResetCodeData,
} from '@/shared/account';
import { FormPage, FormText, useRequest } from '@/shared/form';
import { logEvent, useStore } from '@/state/store';
import { FormButtons } from '@/ui';

interface NewPasswordProps {
  data: ResetCodeData;
  onSaved: () => void;
}

/** Ends the way of a forgotten password: the code that was checked before pays for the new one. */
export function NewPassword({ data, onSaved }: NewPasswordProps) {
  const appManager = useStore((store) => store.appManager);
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const { message, setMessage, isOutdated, outdating, isBusy, send } = useRequest();

  function save() {
    const { password, repeated } = typed;
    // The result is a translation key, or nothing when both entries will do. A fault ends the save
    // here, before any request is made.
    const fault = checkNewPassword(password, repeated);
    if (fault) {
      setMessage(t(fault));
      return;
    }
    void send(async () => {
      const { loginOrNickname = '', code = '' } = data;
      const { auth } = appManager.getApi().corvaneConnector;
      // Awaited first, so that a refused reset neither logs the event nor moves on to the success
      // page.
      await auth.resetNewPassword({ loginOrNickname, code, password });
      logEvent({ type: 'general', subtype: 'resetPassword' });
      onSaved();
    });
  }
  return (
    <FormPage
      title={t('SETTINGS.SET_NEW_PASSWORD')}
      message={message}
      isOutdated={isOutdated}
      isBusy={isBusy}
    >
      <FormText>{t('SETTINGS.SET_NEW_PASSWORD_MSG')}</FormText>
      <NewPasswordFields face="alone" typed={typed} onType={outdating(setTyped)} onSubmit={save} />
      <FormButtons
        buttons={[{ title: t('SETTINGS.SAVE'), onPress: save, testID: 'save_password_button' }]}
      />
    </FormPage>
  );
}
