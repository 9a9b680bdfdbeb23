/*
 * Lets a signed-in user replace the password by typing the current one and the new one twice. The
 * typed values live here, and the new pair is drawn by `NewPasswordFields`, which only reports
 * changes. Saving checks the values on the device first and sends them only when no fault is
 * found. Local faults and failed requests share the one message of `useRequest`.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { FormButtons, PasswordInput } from '@/ui';
import { FormPage } from '../../form/FormPage';
import { useRequest } from '../../form/useRequest';
import { NewPasswordFields, NOTHING_TYPED } from './NewPasswordFields';
import { checkPasswordChange } from './passwordRules';

interface ChangePasswordProps {
  onSaved?: () => void;
  onCancel?: () => void;
  displayHeader?: boolean;
}

export function ChangePassword({ onSaved, onCancel, displayHeader = true }: ChangePasswordProps) {
  const appManager = useStore((store) => store.appManager);
  const [currentPassword, setCurrentPassword] = useState('');
  const [typed, setTyped] = useState(NOTHING_TYPED);
  // Held here, outside the component that draws the field, so that the "next" key of the current
  // password can move the focus there.
  const newPasswordField = useRef<ComponentRef<typeof TextInput>>(null);
  const { message, setMessage, isOutdated, outdating, isBusy, send } = useRequest();

  function save() {
    // Yields one fault at a time, in a fixed order. With a blank current password and "abc" as the
    // new one, only the current password is mentioned; once that is filled in, the length is.
    const fault = checkPasswordChange({ currentPassword, ...typed });
    if (fault) {
      setMessage(t(fault));
      return;
    }
    // The repeated password has done its work in the check and is not sent. `onSaved` runs only
    // after the profile call has succeeded, as a rejection leaves the function before it.
    void send(async () => {
      const change = { oldPassword: currentPassword, newPassword: typed.password };
      await appManager.getApi().setProfile(change);
      onSaved?.();
    });
  }
  return (
    <FormPage
      title={displayHeader ? t('SETTINGS.CHANGE_PASSWORD') : undefined}
      message={message}
      isOutdated={isOutdated}
      isBusy={isBusy}
    >
      <PasswordInput
        placeholder={t('COMMON.CURRENT_PASSWORD')}
        value={currentPassword}
        onChangeText={outdating(setCurrentPassword)}
        autoComplete="current-password"
        returnKeyType="next"
        onSubmitEditing={() => newPasswordField.current?.focus()}
        testID="current_password_input"
      />
      <NewPasswordFields
        face="besideCurrent"
        typed={typed}
        onType={outdating(setTyped)}
        onSubmit={save}
        firstField={newPasswordField}
      />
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
