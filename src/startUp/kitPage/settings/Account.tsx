import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useAdobePrimetime } from '@/kit/access/payTv/adobePrimetimeContext';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ACCESS_ENABLER_STATUS } from '@/kit/constants/primetime';
import {
  VEBO_DEFAULT_ROOT_SCREENS as ROOT,
  VEBO_DEFAULT_SCREENS as SCREEN,
} from '@/kit/constants/screens';
import { Dialog } from '@/kit/controls/dialog/Dialog';
import { Text, View } from '@/kit/primitives';
import { useFeature } from '@/kit/settings/useFeature';
import { readTheme, useTheme } from '@/kit/theme';
import { signOut } from '../clients/userClient';
import { MainButton, SideButton } from '../parts/buttons';
import { getPageStyles } from '../parts/pageStyles';
import { useSession } from '../state/session';
import { Line } from './lines';
import { SignInLine } from './SignInLine';

const DIALOG_GROUND = 'rgba(0, 0, 0, 0.8)';

const styles = StyleSheet.create({
  dialog: { width: 400, maxWidth: '90%', height: 200, borderRadius: 12 },
  // The dialog's rows count on it.
  button: { margin: 5 },
});

function Provider() {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const { authState, signOut: leaveProvider } = useAdobePrimetime();
  const isSignedIn = authState.authenticated === ACCESS_ENABLER_STATUS.SUCCESS;
  const open = () =>
    navigation.navigate(ROOT.OTHER_SCREENS_STACK_SCREEN, { screen: SCREEN.MVPD_SIGNIN });
  return (
    <Line
      title="TV provider"
      note={t(isSignedIn ? 'auth.signIn.success' : 'settings.technicalInfo.anonymous')}
    >
      <SideButton
        title={t(isSignedIn ? 'auth.signOut.title' : 'auth.signIn.title')}
        disabled={authState.authenticating}
        onPress={isSignedIn ? leaveProvider : open}
      />
    </Line>
  );
}

export function Account() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  const { user } = useSession();
  const hasProviders = useFeature('adobePrimetime')?.enabled === true;
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const leave = () => {
    close();
    signOut();
  };
  return (
    <View>
      {user ? (
        <Line title={user.displayName ?? ''} note={user.email ?? undefined}>
          <SideButton title={t('auth.signOut.title')} onPress={() => setAsking(true)} />
        </Line>
      ) : (
        <SignInLine />
      )}
      {hasProviders ? <Provider /> : null}
      <Dialog
        visible={isAsking}
        heading={<Text style={sheet.subheading}>{t('auth.signOut.signOutConfirm.title')}</Text>}
        overlayColor={DIALOG_GROUND}
        containerStyle={[styles.dialog, { backgroundColor: color.darker2 }]}
        dismiss={close}
        renderButton={({ key, Button, ...button }) => (
          <Button key={key} {...button} additionalContainerStyles={styles.button} />
        )}
        buttons={[
          { key: 'yes', Button: MainButton, title: t('auth.signOut.title'), onPress: leave },
          { key: 'no', Button: SideButton, title: t('common.cancel'), onPress: close },
        ]}
      />
    </View>
  );
}
