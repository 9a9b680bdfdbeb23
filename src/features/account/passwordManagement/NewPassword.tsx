import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { t } from '@/base/translations';
import { checkNewPassword, type ResetCodeData } from '@/shared/account';
import { FormPage, FormText, submitOnEnter, useRequest } from '@/shared/form';
import { logEvent, useStore } from '@/state/store';
import { FormButtons, PasswordInput } from '@/ui';

interface NewPasswordProps {
  data: ResetCodeData;
  onSaved: () => void;
}

/** Ends the way of a forgotten password: the code that was checked before pays for the new one. */
export function NewPassword({ data, onSaved }: NewPasswordProps) {
  const appManager = useStore((store) => store.appManager);
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [isVisible, setVisible] = useState(false);
  const repeatedField = useRef<ComponentRef<typeof TextInput>>(null);
  const { message, setMessage, isBusy, send } = useRequest();

  function save() {
    const fault = checkNewPassword(password, repeated);
    if (fault) {
      setMessage(t(fault));
      return;
    }
    void send(async () => {
      const { loginOrNickname = '', code = '' } = data;
      const { auth } = appManager.getApi().corvaneConnector;
      await auth.resetNewPassword({ loginOrNickname, code, password });
      logEvent({ type: 'general', subtype: 'resetPassword' });
      onSaved();
    });
  }
  return (
    <FormPage title={t('SETTINGS.SET_NEW_PASSWORD')} message={message} isBusy={isBusy}>
      <FormText>{t('SETTINGS.SET_NEW_PASSWORD_MSG')}</FormText>
      <PasswordInput
        placeholder={t('COMMON.PASSWORD')}
        value={password}
        onChangeText={setPassword}
        onSecureIconPress={setVisible}
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => repeatedField.current?.focus()}
        testID="password_input"
      />
      <PasswordInput
        setRef={repeatedField}
        placeholder={t('COMMON.PASSWORD_AGAIN')}
        value={repeated}
        onChangeText={setRepeated}
        showPassword={isVisible}
        showSecureIcon={false}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={submitOnEnter(save)}
        testID="password_confirm_input"
      />
      <FormText>{t('SETTINGS.PASSWORD_REQUISITES')}</FormText>
      <FormButtons
        buttons={[{ title: t('SETTINGS.SAVE'), onPress: save, testID: 'save_password_button' }]}
      />
    </FormPage>
  );
}
