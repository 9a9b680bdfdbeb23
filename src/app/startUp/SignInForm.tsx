/*
 * Asks for a name and a password and signs in through the store's appManager. The fields report
 * each change into local state, which signIn reads when the button is pressed. Success is handed
 * to the caller through onSignIn; a failure stays here and appears above the fields.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '@/app/store';
import { Theme } from '@/app/theme';
import { t } from '@/app/translations';
import { getErrorMessage } from '@/models/rules/assetHelpers/errorMessage';
import { Button, CancelableTextInput, Checkbox, InfoBox, PasswordInput } from '@/ui/components';

const styles = StyleSheet.create({
  form: { gap: Theme.BU, maxWidth: 480 },
  remember: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU / 2 },
  label: { color: Theme.primaryTextColor, fontFamily: Theme.regularFont, fontSize: 18 },
});

export function SignInForm({ onSignIn }: { onSignIn: () => void }) {
  // The selector builds a new record on each call; useStore compares its fields, so only a change
  // in one of these three redraws the form.
  const { appManager, deviceStorageDispatch, rememberPassword } = useStore((store) => ({
    appManager: store.appManager,
    deviceStorageDispatch: store.deviceStorageDispatch,
    rememberPassword: store.deviceStorageState.rememberPassword,
  }));
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [message, setMessage] = useState('');

  // The order matters: the cache is emptied before the login, so that nothing the login stores is
  // wiped again. If either step fails, onSignIn is not called.
  async function signIn() {
    try {
      await appManager.wipeCache();
      await appManager.login(username, password);
      onSignIn();
    } catch (error) {
      // The cast checks nothing; whatever was thrown goes to getErrorMessage as it is.
      setMessage(getErrorMessage(error as Error));
    }
  }

  return (
    <View style={styles.form}>
      {message !== '' && <InfoBox message={message} />}
      <CancelableTextInput
        placeholder={t('COMMON.USERNAME')}
        autoCapitalize="none"
        onChangeText={setUsername}
        testID="username_input"
      />
      <PasswordInput
        placeholder={t('COMMON.PASSWORD')}
        onChangeText={setPassword}
        testID="password_input"
      />
      <View style={styles.remember}>
        <Checkbox
          checked={rememberPassword}
          onPress={(payload) => deviceStorageDispatch({ type: 'setRememberPassword', payload })}
          testID="remember_password"
        />
        <Text style={styles.label}>{t('LOGIN.REMEMBER_PASSWORD')}</Text>
      </View>
      <Button title={t('COMMON.LOGIN')} onPress={signIn} testID="login_button" />
    </View>
  );
}
