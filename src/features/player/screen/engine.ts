import { ADS_MANAGERS } from '@/player/ads/adsManagers';
import { NativePlayer } from '@/player/core';

/** One for the app; each mounted host gets a player of its own from it. */
export const ENGINE = new NativePlayer('main', { adsManagers: ADS_MANAGERS });
