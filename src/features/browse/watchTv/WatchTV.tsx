import { Device } from '@/base/device';
import { WatchTVLargeScreen } from './WatchTVLargeScreen';
import { WatchTVPhone } from './WatchTVPhone';

/** What is on television now. */
export const WatchTV = Device.isTabletOrWeb ? WatchTVLargeScreen : WatchTVPhone;
