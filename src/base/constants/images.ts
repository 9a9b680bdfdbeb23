// The packaged pictures of the app.
export const VOD_PLACEHOLDER: number = require('@assets/runtime/images/vod-placeholder.png');
export const TV_PLACEHOLDER: number = require('@assets/runtime/images/tv-placeholder.png');
export const PROMO_CAROUSEL_MASK: number = require('@assets/runtime/images/mask.png');
export const SIMPLE_NOTIFICATION_PORTRAIT_BACKGROUND: number = require('@assets/runtime/simpleNotifications/notification_bcg_portrait.jpg');
export const SIMPLE_NOTIFICATION_LANDSCAPE_BACKGROUND: number = require('@assets/runtime/simpleNotifications/notification_bcg_landscape.jpg');

export const ONBOARDING_TABLET: readonly number[] = [
  require('@assets/runtime/images/onboarding-1-Tablet_image.png'),
  require('@assets/runtime/images/onboarding-2-Tablet_image.png'),
  require('@assets/runtime/images/onboarding-3-Tablet_image.png'),
  require('@assets/runtime/images/onboarding-4-Tablet_image.png'),
  require('@assets/runtime/images/onboarding-5-Tablet_image.png'),
];

export const ONBOARDING_PHONE: readonly number[] = [
  require('@assets/runtime/images/onboarding-Mobile_step1_image.png'),
  require('@assets/runtime/images/onboarding-Mobile_step2_image.png'),
  require('@assets/runtime/images/onboarding-Mobile_step3_image.png'),
  require('@assets/runtime/images/onboarding-Mobile_step4_image.png'),
  require('@assets/runtime/images/onboarding-Mobile_step5_image.png'),
];

export const PHONE_SPLASH: number = require('@assets/runtime/images/mobile-splash.png');
export const TABLET_SPLASH: number = require('@assets/runtime/images/tablet-splash.png');
/** Stands behind every page for which the service names no picture of its own. */
export const DEFAULT_BACKGROUND: number = require('@assets/runtime/images/background.jpg');
