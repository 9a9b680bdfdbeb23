import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { Input } from '@/kit/controls/Input';
import { Text, View } from '@/kit/primitives';
import { reportFailure } from '@/kit/runtime/reportFailure';
import { readTheme, useTheme } from '@/kit/theme';
import { signIn } from '../clients/userClient';
import { MainButton } from '../parts/buttons';
import { getPageStyles } from '../parts/pageStyles';
import { PlainPage } from './AccountPages';

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 16, width: '100%', maxWidth: 420 },
});

export function SignInPage() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  const navigation = useKitNavigation();
  const [login, setLogin] = useState('');
  const [password, setPassword] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [message, setMessage] = useState<string>();
  const field = {
    placeholderTextColor: color.textSecondary,
    additionalContainerStyle: { backgroundColor: color.darker3 },
    autoCapitalize: 'none',
  } as const;

  async function submit() {
    if (!login || !password || isBusy) return;
    setBusy(true);
    setMessage(undefined);
    try {
      if (!(await signIn(login.trim(), password))) {
        setMessage('This login and password don’t belong together.');
      } else if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      reportFailure(error);
      setMessage(t('error.B00.body'));
    }
    setBusy(false);
  }
  return (
    <PlainPage title={t('auth.signIn.title')}>
      <View style={styles.form}>
        <Text style={sheet.body}>{t('auth.signIn.description')}</Text>
        <Input
          {...field}
          placeholder={t('account.accountDetails.usernameOrEmailAddress')}
          aria-label={t('account.accountDetails.usernameOrEmailAddress')}
          autoComplete="username"
          value={login}
          onChangeText={setLogin}
        />
        <Input
          {...field}
          placeholder={t('password.title')}
          aria-label={t('password.title')}
          autoComplete="current-password"
          secureTextEntry
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={() => void submit()}
        />
        {message ? (
          <Text style={sheet.warning} accessibilityRole="alert">
            {message}
          </Text>
        ) : null}
        <MainButton
          title={t('auth.signIn.title')}
          disabled={!login || !password || isBusy}
          onPress={() => void submit()}
        />
        <Text style={sheet.note}>The demo knows “viewer” with the password “viewer-pass”.</Text>
      </View>
    </PlainPage>
  );
}
