import { Device } from '@/base/device';
import { ManageFavoritesLargeScreen } from './ManageFavoritesLargeScreen';
import { ManageFavoritesPhone } from './ManageFavoritesPhone';

/** Which channels are favourites. */
export const ManageFavorites = Device.isTabletOrWeb
  ? ManageFavoritesLargeScreen
  : ManageFavoritesPhone;
