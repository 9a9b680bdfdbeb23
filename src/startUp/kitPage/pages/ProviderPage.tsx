import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { type Mvpd, useAdobePrimetime } from '@/kit/access/payTv/adobePrimetimeContext';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ACCESS_ENABLER_STATUS } from '@/kit/constants/primetime';
import { Loader, TertiaryButton } from '@/kit/controls';
import { Image, Interactable, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { MainButton, SideButton } from '../parts/buttons';
import { getPageStyles } from '../parts/pageStyles';
import { PlainPage } from './AccountPages';

const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 8 },
  providers: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  provider: { width: 156, height: 96, borderRadius: 8, padding: 12, gap: 6, alignItems: 'center' },
  logo: { width: '100%', flex: 1 },
  waiting: { height: 120 },
  own: { alignItems: 'center', gap: 20, paddingVertical: 32 },
  ownLogo: { width: 160, height: 90 },
});

function Choice({ mvpd, onChoose }: { mvpd: Mvpd; onChoose: () => void }) {
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  return (
    <Interactable
      style={[styles.provider, { backgroundColor: color.darker3 }]}
      accessibilityLabel={mvpd.title}
      onPress={onChoose}
    >
      <Image source={mvpd.logoUrl} style={styles.logo} resizeMode="contain" />
      <Text style={sheet.note} numberOfLines={1}>
        {mvpd.title}
      </Text>
    </Interactable>
  );
}

/** Stands for the web page that a provider shows on an iPhone. */
function ProvidersOwnPage({ mvpd }: { mvpd: Mvpd }) {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  const { onSuccessfulAuthentication, setMvpdSignInPath } = useAdobePrimetime();
  return (
    <View style={styles.own}>
      <Image source={mvpd.logoUrl} style={styles.ownLogo} resizeMode="contain" />
      <Text style={sheet.subheading}>{mvpd.title}</Text>
      <MainButton title={t('auth.signIn.title')} onPress={onSuccessfulAuthentication} />
      <SideButton title={t('common.cancel')} onPress={() => setMvpdSignInPath(undefined)} />
    </View>
  );
}

/** Signs in with the company from which the viewer has television at home. */
export function ProviderPage() {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  const navigation = useKitNavigation();
  const { authState, mvpds, displayWebView, setMvpdSignInPath, selectProvider } =
    useAdobePrimetime();
  const [showsAll, setShowsAll] = useState(false);
  const [chosen, setChosen] = useState<Mvpd>();
  const [stateBefore, setStateBefore] = useState(authState);
  const isSignedIn = authState.authenticated === ACCESS_ENABLER_STATUS.SUCCESS;
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isSignedIn) leave();
  }, [isSignedIn]);

  const { tierOneMvpds, allMvpds } = mvpds;
  const isWaiting = authState.initialising || authState.authenticating || allMvpds.length === 0;
  const choose = (mvpd: Mvpd) => {
    // The address of an earlier choice, whose page the viewer has left, is still known.
    setMvpdSignInPath(undefined);
    setChosen(mvpd);
    setStateBefore(authState);
    selectProvider(mvpd);
  };
  if (displayWebView && chosen) {
    return (
      <PlainPage title={chosen.title}>
        <ProvidersOwnPage mvpd={chosen} />
      </PlainPage>
    );
  }
  return (
    <PlainPage title={t('adobePrimetime.signInWithTVProvider')}>
      <View style={styles.page}>
        {isWaiting ? (
          <View style={styles.waiting}>
            <Loader />
          </View>
        ) : (
          <>
            {/* Browsers don't tell that a sign-in is under way, only how it ends. */}
            {chosen && authState !== stateBefore ? (
              <Text style={sheet.warning} accessibilityRole="alert">
                {`${chosen.title} did not sign you in. Try again or choose another provider.`}
              </Text>
            ) : null}
            <View style={styles.providers}>
              {(showsAll ? allMvpds : tierOneMvpds).map((mvpd) => (
                <Choice key={mvpd.id} mvpd={mvpd} onChoose={() => choose(mvpd)} />
              ))}
            </View>
            <TertiaryButton
              title={t(`adobePrimetime.${showsAll ? 'seeMainProviders' : 'seeAllProviders'}`)}
              onPress={() => setShowsAll(!showsAll)}
            />
          </>
        )}
      </View>
    </PlainPage>
  );
}
