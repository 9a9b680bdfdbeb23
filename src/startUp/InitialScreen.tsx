/*
 * Fills the screen during a start: with the splash unless showSplash is false, else with a spinner
 * centred on black, drawn as an overlay on web.
 */
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { ActivityIndicator, SplashScreen } from '@/ui';

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: 'black' },
});

/** What stands on the screen while the app starts. */
export function InitialScreen({ showSplash = true }: { showSplash?: boolean }) {
  if (showSplash) return <SplashScreen />;
  return (
    <View style={styles.page}>
      <ActivityIndicator isOverlay={Device.isWeb} />
    </View>
  );
}
