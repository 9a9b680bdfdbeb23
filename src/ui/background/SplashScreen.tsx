import { ImageBackground, StyleSheet } from 'react-native';
import { PHONE_SPLASH, TABLET_SPLASH } from '@/base/constants/images';
import { Device } from '@/base/device';
import { FadeView } from './FadeView';

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });

function findPicture() {
  if (Device.isTablet) return TABLET_SPLASH;
  return Device.isPhone ? PHONE_SPLASH : undefined;
}

/** Stands on the screen while the app starts. The web layout has no picture for it. */
export const SplashScreen = () => (
  <FadeView>
    <ImageBackground source={findPicture()} style={styles.picture} />
  </FadeView>
);
