import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAdobePrimetime } from '@/kit/access/payTv/adobePrimetimeContext';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ACCESS_ENABLER_STATUS } from '@/kit/constants/primetime';
import {
  VEBO_DEFAULT_ROOT_SCREENS as ROOT,
  VEBO_DEFAULT_SCREENS as SCREEN,
} from '@/kit/constants/screens';
import { Dialog } from '@/kit/controls/dialog/Dialog';
import { View } from '@/kit/primitives';
import { useFeature } from '@/kit/settings/useFeature';
import { signOut } from '../clients/userClient';
import { SideButton } from '../parts/buttons';
import { useSession } from '../state/session';
import { Line } from './lines';
import { SignInLine } from './SignInLine';

const DIALOG_GROUND = 'rgba(0, 0, 0, 0.8)';
const DIALOG_BOX = {
  width: 360,
  maxWidth: '90%',
  height: 240,
  borderRadius: 12,
  backgroundColor: '#1c2126',
} as const;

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
        heading={t('auth.signOut.title')}
        description={t('auth.signOut.signOutConfirm.title')}
        overlayColor={DIALOG_GROUND}
        containerStyle={DIALOG_BOX}
        dismiss={close}
        buttons={[
          { key: 'yes', text: t('auth.signOut.title'), onPress: leave },
          { key: 'no', text: t('common.cancel'), onPress: close },
        ]}
      />
    </View>
  );
}
