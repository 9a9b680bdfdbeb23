/*
 * Gathers what sets one build apart from another. Links and service identifiers are passed on from
 * BUILD_SETTINGS, while colours, names and the version are written here by hand. The three
 * platforms share one service identifier and differ only in their appId, so a change of service
 * reaches them together.
 */
import { BUILD_SETTINGS } from './buildSettings';

/** The operator's record: edition, links, and colours laid over the app theme. */
export const APP_CONFIG = {
  theme: {
    primaryBackgroundColor: '#000000',
    secondaryBackgroundColor: '#100E12',
    primaryTextColor: '#EBEBEB',
    secondaryTextColor: '#A4A4A4',
    lightThemeTextColor: '#4B4B4B',
    labelTextColor: '#7C7C7C',
    alertTextColor: '#262626',
    primaryButtonBackgroundColor: '#E20074',
    primaryButtonBorderColor: '#B2005C',
    primaryLinkColor: '#00A0DE',
    activeColor: '#00A0DE',
    primaryActiveColor: '#E20074',
    secondaryButtonBackgroundColor: '#262626',
    secondaryButtonBorderColor: '#6C6C6C',
    positiveColor: '#335a08',
    negativeColor: '#6d0001',
    placeholderTextColor: '#6C6C6C',
    switchTrueColor: '#6BB324',
    switchFalseColor: '#EDEDED',
  },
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

/**
 * Taken from the object itself, so a colour added there becomes a required key wherever this type
 * is used in full. The values widen to string, which lets another set of colours with the same
 * keys fit.
 */
export type ThemeColors = typeof APP_CONFIG.theme;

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

/**
 * The rows become one string with line breaks. A character added to or dropped from one row shifts
 * the rest of it against its neighbours in a fixed-width font.
 */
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
