import { ImageBackground, StyleSheet } from 'react-native';
import { Device } from '@/app/device';
import { FadeView } from './FadeView';

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });

function findPicture() {
  if (Device.isTablet) return require('@assets/runtime/images/tablet-splash.png');
  return Device.isPhone ? require('@assets/runtime/images/mobile-splash.png') : undefined;
}

/** Stands on the screen while the app starts. The web layout has no picture for it. */
export const SplashScreen = () => (
  <FadeView>
    <ImageBackground source={findPicture()} style={styles.picture} />
  </FadeView>
);
