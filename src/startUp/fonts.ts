import { loadAsync } from 'expo-font';
import { FONTS } from '@/base/constants/fonts';

let loading: Promise<void> | undefined;

/** Begins with the first call. The splash is a picture, so only the pages with texts wait. */
export function loadFonts(): Promise<void> {
  loading ??= loadAsync(FONTS).catch((error) => {
    console.warn('The fonts could not be loaded', error);
  });
  return loading;
}
