/*
 * Lets a user set a nickname and shows the login for reference. Saving goes in three steps: store
 * the nickname in the profile, renew the token, and merge the information it brings into the user
 * data of the store. `onSaved` comes last, so a failure in either request keeps the form from
 * reporting success.
 */
import { useState } from 'react';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { useStore, useStoreApi } from '@/state/store';
import { FormButtons } from '@/ui';
import { FormField } from '../../form/FormField';
import { FormPage, FormText } from '../../form/FormPage';
import { useRequest } from '../../form/useRequest';

interface NewUsernameProps {
  onSaved: () => void;
  onCancel?: () => void;
  displayHeader?: boolean;
}

/** The second name, besides the login, that a user signs in with. */
export function NewUsername({ onSaved, onCancel, displayHeader = true }: NewUsernameProps) {
  const login = useStore(({ userData }) => userData?.login);
  // Gives the state at the moment of reading, without drawing the form again on each change of the
  // store.
  const store = useStoreApi();
  const [nickname, setNickname] = useState('');
  const { message, setMessage, isOutdated, outdating, isBusy, send } = useRequest();

  // Without user data the text ends after the space instead of showing "undefined".
  const currentName = `${t('COMMON.CHANGE_USERNAME_DEFAULT_INFO')} ${login ?? ''}`;

  function save() {
    if (nickname === '') {
      setMessage(t('COMMON.USERNAME_FILLED'));
      return;
    }
    // The profile has to be saved before the token is renewed, or the new token would still bring
    // the old name.
    void send(async () => {
      const { appManager } = store.getState();
      await appManager.getApi().setProfile({ nickname });
      // The new token brings the user's information with the new name in it.
      const userInfo = await appManager.refreshToken();
      // Read again here because the state may have changed during the two requests. If the user
      // data is gone by now, nothing is written. Otherwise fields found in both objects come from
      // `userInfo`, and the rest stay.
      const { userData, setUserData } = store.getState();
      if (userData) setUserData({ ...userData, ...userInfo });
      onSaved();
    });
  }
  return (
    <FormPage
      title={displayHeader ? t('COMMON.CHANGE_USERNAME') : undefined}
      message={message}
      isOutdated={isOutdated}
      isBusy={isBusy}
    >
      <FormText>{t('COMMON.CHANGE_USERNAME_INFO_TXT')}</FormText>
      <FormText>{currentName}</FormText>
      <FormField
        placeholder={t('SETTINGS.NEW_USERNAME')}
        value={nickname}
        onChangeText={outdating(setNickname)}
        autoComplete="username"
        returnKeyType="done"
        onSubmitEditing={save}
        testID="new_username_input"
      />
      <FormButtons
        buttons={[
          { title: t('SETTINGS.SAVE_USERNAME'), onPress: save, testID: 'save_username_button' },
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
