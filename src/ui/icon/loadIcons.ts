import { Asset } from 'expo-asset';
import { Image } from 'expo-image';
import { ICONS } from '@/base/constants/icons';
import { isWebBased } from '@/kit/runtime/buildValues';

/**
 * Browsers ask for a picture when it is first drawn, and some are first drawn when there is no network.
 * Phones have them in the app.
 */
export async function loadIcons(): Promise<void> {
  if (!isWebBased) return;
  await Image.prefetch(Object.values(ICONS).map((icon) => Asset.fromModule(icon).uri));
}
