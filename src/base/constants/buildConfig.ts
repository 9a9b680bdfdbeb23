import { BUILD_SETTINGS } from './buildSettings';
import { THEME_COLORS } from './themeColors';

/** The operator's record: edition, links, and colours laid over the app theme. */
export const APP_CONFIG = {
  theme: THEME_COLORS,
  meta: {
    vendorName: 'Ornika',
    webHeaderName: 'Tavelo TV',
    appstoreUrl: BUILD_SETTINGS.appstoreUrl,
    googleplayUrl: BUILD_SETTINGS.googleplayUrl,
    impressumUrl: BUILD_SETTINGS.impressumUrl,
    contactUrl: BUILD_SETTINGS.contactUrl,
    termsUrl: BUILD_SETTINGS.termsUrl,
    facebookUrl: BUILD_SETTINGS.facebookUrl,
    twitterUrl: BUILD_SETTINGS.twitterUrl,
    registerUrl: BUILD_SETTINGS.registerUrl,
  },
};

export const APP_BUILD_CONFIG = { version: '4.0.9', hideRegistrationButton: false };

/** One CMS service with an application for each platform. */
export const CORVANE_PLATFORM_IDS = {
  web: { corvaneServiceId: BUILD_SETTINGS.corvaneServiceId, appId: BUILD_SETTINGS.corvaneAppIdWeb },
  ios: { corvaneServiceId: BUILD_SETTINGS.corvaneServiceId, appId: BUILD_SETTINGS.corvaneAppIdIos },
  android: {
    corvaneServiceId: BUILD_SETTINGS.corvaneServiceId,
    appId: BUILD_SETTINGS.corvaneAppIdAndroid,
  },
};

export const VERSION_BANNER = [
  '░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░',
  '░█▌░░▐█░████▌░████▄░▐████░██░░▄███▄░░█▌░░▐█░░░░░░',
  '░█▌░░▐█░█▌░░░░█▌░▐█░█▌░░░░██░▐█░░░█▌░██▌░▐█░░░░░░',
  '░█▌░░▐█░█▌░░░░█▌░▐█░█▌░░░░██░▐█░░░█▌░███░▐█░░░░░░',
  '░█▌░░▐█░████░░████▀░▐███▌░██░▐█░░░█▌░█▌█▌▐█░░░░░░',
  '░▐█░░█▌░█▌░░░░█▌▐█░░░░░▐█░██░▐█░░░█▌░█▌▐█▐█░░░░░░',
  '░▐█░░█▌░█▌░░░░█▌░█▌░░░░▐█░██░▐█░░░█▌░█▌░███░░░░░░',
  '░░█▌▐█░░█▌░░░░█▌░▐█░░░░▐█░██░▐█░░░█▌░█▌░▐██░░░░░░',
  '░░░██░░░████▌░█▌░▐█░████▌░██░░▀███▀░░█▌░░▐█░░░░░░',
  '░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░░',
].join('\n');
