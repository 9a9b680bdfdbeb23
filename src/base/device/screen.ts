import { keepAwake } from '@/platform/keepAwake';
import { systemBars } from '@/platform/systemBars';

/** Status bar and navigation bar of Android. */
export const { hide: hideBars, show: showBars } = systemBars;
export const { activate: keepScreenOn, deactivate: allowScreenOff } = keepAwake;
