import type { ExpoConfig } from 'expo/config';

const BACKGROUND = '#000000';

const config: ExpoConfig = {
  name: 'Tavelo GO',
  slug: 'tavelo-go',
  scheme: 'tavelogo',
  version: '4.0.9',
  orientation: 'default',
  userInterfaceStyle: 'dark',
  backgroundColor: BACKGROUND,
  ios: {
    bundleIdentifier: 'com.example.tavelogo',
    supportsTablet: true,
    // Without it an iPad refuses to lock the orientation.
    requireFullScreen: true,
  },
  android: { package: 'com.example.tavelogo' },
  web: { bundler: 'metro', output: 'single', name: 'Tavelo TV', backgroundColor: BACKGROUND },
  plugins: [
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    'expo-notifications',
    'expo-screen-orientation',
    'expo-video',
    'expo-asset',
    'expo-image',
  ],
  experiments: { reactCompiler: true },
};

export default config;
