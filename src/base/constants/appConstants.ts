import { Device, getActualWidth } from '../device';
import { DAY, HOUR, MINUTE } from '../time/units';
import { createOnboardingItem } from '../translations';
import { APP_BUILD_CONFIG, APP_CONFIG, CORVANE_PLATFORM_IDS, VERSION_BANNER } from './buildConfig';
import { BUILD_SETTINGS } from './buildSettings';
import * as images from './images';
import { DEFAULT_LANGUAGE, TOLVA_SUPPORTED_LANGUAGES } from './languages';
import type { ThemeColors } from './themeColors';

// Worked out once, when the root component loads: by then the device record is filled.

const MAX_CONTENT_WIDTH = 1280;

const { version } = APP_BUILD_CONFIG;

console.log(`${VERSION_BANNER} \n ${version}`);
// From here on nothing that the app logs reaches a console that others can read.
console.log = () => {};

const findCmsIds = () => {
  if (Device.isWeb) return CORVANE_PLATFORM_IDS.web;
  return Device.isIos ? CORVANE_PLATFORM_IDS.ios : CORVANE_PLATFORM_IDS.android;
};

const meta: Partial<typeof APP_CONFIG.meta> = APP_CONFIG.meta ?? {};
const theme: Partial<ThemeColors> = APP_CONFIG.theme ?? {};
const cmsIds = findCmsIds();
const firstLoad = Date.now();

const onboardingPictures = Device.isTablet ? images.ONBOARDING_TABLET : images.ONBOARDING_PHONE;

export const APP_CONSTANTS = {
  APP_VERSION: version,
  APP_THEME: theme,
  APP_METADATA: meta,
  HIDE_REGISTRATION_BUTTON: APP_BUILD_CONFIG.hideRegistrationButton ?? false,
  isTaveloEnv: meta.vendorName === 'Ornika',
  isPemvraEnv: meta.vendorName === 'Pemvra',

  TOLVA_URI: BUILD_SETTINGS.tolvaUri,
  CORVANE_URI: BUILD_SETTINGS.corvaneUri,
  CORVANE_ID: cmsIds.corvaneServiceId,
  CORVANE_APP_ID: cmsIds.appId,
  AD_PROVIDER_URI: BUILD_SETTINGS.adProviderUri,
  DEFAULT_LANGUAGE,
  TOLVA_SUPPORTED_LANGUAGES,

  ROTATION_WAIT_DURATION: Device.isIos ? 400 : 100,
  HIDE_PLAYER_UI_TIMEOUT: Device.isWeb ? 3000 : 6000,
  MAX_WEB_WIDTH: Math.min(getActualWidth(), MAX_CONTENT_WIDTH),

  PLAYER_FADE_IN_DURATION: 100,
  MAX_USED_RECORDING_SPACE: 90,
  TIMESHIFT_EPG_OFFSET_MILLIS: 10 * HOUR,
  MINIMUM_SEARCH_QUERY_LENGTH: 3,
  PIN_LENGTH: 4,
  MAX_PIN_TRIES: 3,
  PIN_BLOCKED_TIME: 2 * MINUTE,
  SHOWTIMES_END_TIME_OFFSET: 7 * DAY,
  RECORDING_BINGE_WATCHING_DAYS_LIMIT: 7,
  BINGE_WATCHING_LOADING_DURATION: 5000,
  DEFAULT_PLAYLIST_PARAMS: { fromMs: firstLoad, toMs: firstLoad + DAY },

  DEFAULT_PARENTAL_CONTROL_SETTINGS: {
    enabled: true,
    rating: '18',
    lockUnratedContent: false,
    hideAdultChannels: false,
    lockAdultContent: true,
    unlocked: false,
  },
  EPG_LIST_TYPES: { ALL: 'all', LIVE: 'live', FAVORITES: 'favorites' },
  DEFAULT_LIST_MODE: 'live',
  DEFAULT_MINI_EPG_LIST_MODE: 'live',

  STREAM_TYPE: Object.freeze({ LIVE: 'LIVE', ARCHIVE: 'ARCHIVE', VOD: 'VOD', DVR: 'DVR' }),
  PLATFORMS: Object.freeze({ VOYO: 'VOYO', CANALPLUS: 'CANALPLUS' }),
  PageItemTypeEnum: Object.freeze({
    SINGLE_ROW: 'single_row',
    SLIDER: 'slider',
    SINGLE_HIGHLIGHT: 'single_highlight',
    DOUBLE_ROW: 'double_row',
  }),
  RECORDINGS_TYPE: Object.freeze({
    MY_RECORDINGS: 'MY_RECORDINGS',
    PLANNED_RECORDINGS: 'PLANNED_RECORDINGS',
    IPTV_RECORDINGS: 'IPTV_RECORDINGS',
  }),

  VOD_PLACEHOLDER: images.VOD_PLACEHOLDER,
  TV_PLACEHOLDER: images.TV_PLACEHOLDER,
  PROMO_CAROUSEL_MASK: images.PROMO_CAROUSEL_MASK,
  SIMPLE_NOTIFICATION_PORTRAIT_BACKGROUND: images.SIMPLE_NOTIFICATION_PORTRAIT_BACKGROUND,
  SIMPLE_NOTIFICATION_LANDSCAPE_BACKGROUND: images.SIMPLE_NOTIFICATION_LANDSCAPE_BACKGROUND,

  /** Shown when the CMS gives no welcome screens. */
  ONBOARDING_CONFIG: {
    items: onboardingPictures.map((picture, index) =>
      createOnboardingItem(
        picture,
        `COMMON.ONBOARDING_TEXT${index + 1}`,
        index === onboardingPictures.length - 1 ? 'COMMON.ONBOARDING_BTN_EXPLORE' : '',
      ),
    ),
  },
} as const;
