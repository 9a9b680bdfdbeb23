/*
 * Shows the viewer's name, the menu and the running programmes with their progress. Menu and user
 * arrive as route parameters, while the channels come from their own service once the page is
 * mounted. Signing in and signing out both end in a return to AppEntry; this page does not update
 * its user itself.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AppNavigation } from '@/app/manager';
import { useStore } from '@/app/store';
import { fontStyles, Theme } from '@/app/theme';
import { t } from '@/app/translations';
import { useLiveChannelsService } from '@/models/contexts';
import { ProgramModel } from '@/models/items';
import { Background, Button, Hr } from '@/ui/components';
import { SignInForm } from './SignInForm';
import type { AppStackParams } from './startApp';

const styles = StyleSheet.create({
  page: { padding: Theme.primaryMargin, gap: Theme.BU },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Theme.BU },
  channel: { flex: 1, minWidth: 260, padding: 12, backgroundColor: '#00000099' },
  track: { height: 2, marginTop: 8, backgroundColor: Theme.timelineColor.backgroundInactive },
  progress: { height: 2, backgroundColor: Theme.primaryActiveColor },
});

function LiveChannels() {
  const { channels, getChannels } = useLiveChannelsService();
  // void matters here: the effect below returns what load returns, and React would take anything
  // but undefined for a cleanup function. As an effect event, load sees the latest getChannels
  // although the effect runs only on mounting.
  const load = useEffectEvent(() => void getChannels(undefined, false, false, false, true));
  useEffect(() => load(), []);
  return (
    <View style={styles.row} testID="live_channels">
      {channels.map(({ channel, live }) => {
        // A channel without a live entry gets no model; its title then stays empty and its bar is
        // 0% wide. A progress of 40 gives a width of "40%".
        const program = live && new ProgramModel(live);
        return (
          <View key={channel.channelId} style={styles.channel}>
            <Text style={fontStyles.secondaryText}>{channel.name}</Text>
            <Text style={fontStyles.heading2} numberOfLines={1}>
              {program?.getTitle()}
            </Text>
            <View style={styles.track}>
              <View
                style={[styles.progress, { width: `${program?.getProgressPercent() ?? 0}%` }]}
              />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/** Who is signed in, the menu and what is on now. */
export function SignedInOverview() {
  const navigation = useNavigation<AppNavigation>();
  // The cast checks nothing. Whoever opens this page has to pass parameters, since taking fields
  // from undefined throws; menus and userData themselves may be missing.
  const { menus, userData } = useRoute().params as unknown as AppStackParams;
  const appManager = useStore((store) => store.appManager);
  // Set when a viewer who is not signed in presses the login button; it opens the form below the
  // button.
  const [isSigningIn, setIsSigningIn] = useState(false);
  // Shared by signOut and the form, and asks AppEntry to leave out the splash.
  const restart = () => navigation.navigate('AppEntry', { showSplash: false });

  async function signOut() {
    // Awaited so that AppEntry does not open before the logout is through; if it fails, the page
    // stays.
    await appManager.logout();
    restart();
  }

  return (
    <Background>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={fontStyles.title} testID="viewer">
          {userData?.login ?? 'Tavelo GO'}
        </Text>
        {userData ? (
          <Button title={t('COMMON.LOGOUT')} onPress={signOut} testID="menu_logout_button" />
        ) : (
          <Button
            title={t('COMMON.LOGIN')}
            onPress={() => setIsSigningIn(true)}
            testID="menu_login_button"
          />
        )}
        {isSigningIn && <SignInForm onSignIn={restart} />}
        <Hr />
        <View style={styles.row} testID="menu">
          {menus?.items.map(({ slug, label }) => (
            <Text key={slug} style={fontStyles.subtitle}>
              {t(label)}
            </Text>
          ))}
        </View>
        <Hr />
        <LiveChannels />
      </ScrollView>
    </Background>
  );
}
