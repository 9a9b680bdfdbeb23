import type { ExpoConfig } from 'expo/config';
import {
  withCastRule,
  withPartnerApps,
  withPauseWithoutHeadphones,
  withRoomyStore,
} from './scripts/nativeSettings.ts';
import { PARTNER_APP_SCHEMES } from './src/platform/links/allowedSchemes.ts';

const BACKGROUND = '#000000';

const config: ExpoConfig = {
  name: 'Tavelo GO',
  slug: 'tavelo-go',
  scheme: 'tavelogo',
  version: '4.0.9',
  orientation: 'default',
  userInterfaceStyle: 'dark',
  backgroundColor: BACKGROUND,
  icon: './platformAssets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.example.tavelogo',
    supportsTablet: true,
    // Without it an iPad refuses to lock the orientation.
    requireFullScreen: true,
    // A television goes on with the film once the app is left. The video package's own setting would
    // bring permissions and a service on Android.
    infoPlist: { UIBackgroundModes: ['audio'] },
  },
  android: {
    package: 'com.example.tavelogo',
    // Push messages need it; it belongs to the operator.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // Reminders at their minute.
    permissions: ['android.permission.SCHEDULE_EXACT_ALARM'],
    // Packages and the template ask for more than the app does.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.WRITE_SETTINGS',
    ],
    adaptiveIcon: {
      foregroundImage: './platformAssets/app/adaptive-foreground.png',
      backgroundImage: './platformAssets/app/adaptive-background.png',
    },
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Tavelo TV',
    favicon: './platformAssets/app/favicon.png',
    backgroundColor: BACKGROUND,
  },
  plugins: [
    'expo-font',
    // Texts of the system itself, such as in its dialogs.
    ['expo-localization', { supportedLocales: { ios: ['en', 'sk', 'cs'] } }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: './platformAssets/app/notification-icon.png' }],
    [
      'expo-splash-screen',
      { image: './platformAssets/app/splash-icon.png', backgroundColor: BACKGROUND },
    ],
    'expo-screen-orientation',
    'expo-video',
    'expo-asset',
    'expo-image',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

const receiverAppId = process.env.CAST_RECEIVER_ID;
if (receiverAppId) {
  const options = {
    receiverAppId,
    expandedController: false,
    // It would wait for a tap on Google's own button, which the player has none of.
    iosStartDiscoveryAfterFirstTapOnCastButton: false,
  };
  config.plugins?.push(['react-native-google-cast', options]);
  withCastRule(config);
}

const canalPlusScheme = process.env.EXPO_PUBLIC_CANALPLUS_SCHEME;

export default withPauseWithoutHeadphones(
  withRoomyStore(
    withPartnerApps(config, [
      ...PARTNER_APP_SCHEMES,
      ...(canalPlusScheme ? [canalPlusScheme] : []),
    ]),
  ),
);
