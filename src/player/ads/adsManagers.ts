import type { CreateAdsManager } from '../core/streamAds';
import { MediaTailorSsaiManager } from './MediaTailorSsaiManager';
import { TimelineSsaiManager } from './TimelineSsaiManager';

/** Who can serve the advertisements of a stream; the first that can does. */
export const ADS_MANAGERS: CreateAdsManager[] = [
  (player) => new MediaTailorSsaiManager(player),
  (player) => new TimelineSsaiManager(player),
];
