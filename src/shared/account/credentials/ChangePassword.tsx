import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { FormButtons, PasswordInput } from '@/ui';
import { FormPage, FormText } from '../../form/FormPage';
import { submitOnEnter } from '../../form/submitOnEnter';
import { useRequest } from '../../form/useRequest';
import { checkPasswordChange } from './passwordRules';

interface ChangePasswordProps {
  onSaved?: () => void;
  onCancel?: () => void;
  displayHeader?: boolean;
}

export function ChangePassword({ onSaved, onCancel, displayHeader = true }: ChangePasswordProps) {
  const appManager = useStore((store) => store.appManager);
  const [currentPassword, setCurrentPassword] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [isNewVisible, setNewVisible] = useState(false);
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);
  const repeatedField = useRef<ComponentRef<typeof TextInput>>(null);
  const { message, setMessage, isBusy, send } = useRequest();

  function save() {
    const fault = checkPasswordChange({ currentPassword, password, repeated });
    if (fault) {
      setMessage(t(fault));
      return;
    }
    void send(async () => {
      const change = { oldPassword: currentPassword, newPassword: password };
      await appManager.getApi().setProfile(change);
      onSaved?.();
    });
  }
  return (
    <FormPage
      title={displayHeader ? t('SETTINGS.CHANGE_PASSWORD') : undefined}
      message={message}
      isBusy={isBusy}
    >
      <PasswordInput
        placeholder={t('COMMON.CURRENT_PASSWORD')}
        value={currentPassword}
        onChangeText={setCurrentPassword}
        autoComplete="current-password"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
        testID="current_password_input"
      />
      <PasswordInput
        setRef={passwordField}
        placeholder={t('COMMON.NEW_PASSWORD')}
        value={password}
        onChangeText={setPassword}
        onSecureIconPress={setNewVisible}
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => repeatedField.current?.focus()}
        testID="new_password_input"
      />
      <PasswordInput
        setRef={repeatedField}
        placeholder={t('COMMON.NEW_PASSWORD_AGAIN')}
        value={repeated}
        onChangeText={setRepeated}
        showPassword={isNewVisible}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={submitOnEnter(save)}
        testID="new_password_confirm_input"
      />
      <FormText>{t('SETTINGS.PASSWORD_REQUISITES')}</FormText>
      <FormButtons
        buttons={[
          { title: t('SETTINGS.SAVE_NEW_PASSWORD'), onPress: save, testID: 'save_password_button' },
          Device.isPhone && {
            title: t('COMMON.CANCEL'),
            onPress: onCancel,
            isSecondary: true,
            testID: 'cancel_button',
          },
        ]}
      />
    </FormPage>
  );
}
