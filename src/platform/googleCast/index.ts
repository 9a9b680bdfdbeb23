import { NativeModules } from 'react-native';
import { createNativeCast } from './nativeCast';
import type { GoogleCastClient } from './types';

/** Only builds that name a receiver contain Google's client. */
export const googleCast: GoogleCastClient | undefined = NativeModules.RNGCCastContext
  ? // The package fails while it loads where its native side is missing.
    createNativeCast(
      require('react-native-google-cast') as typeof import('react-native-google-cast'),
    )
  : undefined;
