import type { FavoriteDevice } from '@/models/rules/favoriteDevices';

/** The back end knows phones and tablets as one category; only their names tell them apart. */
export function getDeviceIcon({ category, title }: Pick<FavoriteDevice, 'category' | 'title'>) {
  if (category === 'STB') return 'device_stb';
  if (category === 'WEB_BROWSER') return 'laptop';
  if (category !== 'MOBILE_TABLET') return 'devices';
  if (title.includes('iPhone')) return 'device_smartphone';
  return title.includes('iPad') ? 'device_tablet' : 'mobile_tablet_devices';
}
