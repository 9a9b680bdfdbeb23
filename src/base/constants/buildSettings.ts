import { DEMO_BACK_END } from '@/platform/demoBackEnd';

// What differs from build to build. Each value is an environment variable of the bundler, which
// writes it into the bundle; docs/settings.md lists them. Without any, the app talks to the demo
// back end on this machine.
/** Both CMS ids are public: every request names them. */
const DEMO_SERVICE_ID = '5f0c1d52-7e5b-4a39-9d0e-3b1f6a2c8e10';

export const BUILD_SETTINGS = Object.freeze({
  tolvaUri: process.env.EXPO_PUBLIC_TOLVA_URI || `${DEMO_BACK_END}/middleware`,
  corvaneUri: process.env.EXPO_PUBLIC_CORVANE_URI || `${DEMO_BACK_END}/cms`,
  adProviderUri: process.env.EXPO_PUBLIC_AD_PROVIDER_URI || `${DEMO_BACK_END}/ads/`,
  /** End of the host names under which stream addresses lead to an advertisement session. */
  adSessionHost: process.env.EXPO_PUBLIC_AD_SESSION_HOST || '.amazonaws.com',
  deviceTypesUrl:
    process.env.EXPO_PUBLIC_DEVICE_TYPES_URL || `${DEMO_BACK_END}/devices/deviceTypes.json`,
  corvaneServiceId: process.env.EXPO_PUBLIC_CORVANE_SERVICE_ID || DEMO_SERVICE_ID,
  corvaneAppIdWeb:
    process.env.EXPO_PUBLIC_CORVANE_APP_ID_WEB || '0b8e3c5a-2d47-4f6e-8a91-c5d7e2f40b13',
  corvaneAppIdIos:
    process.env.EXPO_PUBLIC_CORVANE_APP_ID_IOS || '6a1f9d27-58c3-4be0-b7f4-19e8a3c60d52',
  corvaneAppIdAndroid:
    process.env.EXPO_PUBLIC_CORVANE_APP_ID_ANDROID || 'e47b20c8-913d-4a5f-86c2-f0a9d17b3e64',
  appstoreUrl: process.env.EXPO_PUBLIC_APPSTORE_URL || 'https://apps.example.com/ios/tavelo-go',
  googleplayUrl:
    process.env.EXPO_PUBLIC_GOOGLEPLAY_URL || 'https://apps.example.com/android/tavelo-go',
  impressumUrl: process.env.EXPO_PUBLIC_IMPRESSUM_URL || 'https://www.example.com/imprint',
  contactUrl: process.env.EXPO_PUBLIC_CONTACT_URL || 'https://www.example.com/contact',
  termsUrl: process.env.EXPO_PUBLIC_TERMS_URL || 'https://www.example.com/terms',
  facebookUrl: process.env.EXPO_PUBLIC_FACEBOOK_URL || 'https://social.example.com/tavelo',
  twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL || 'https://news.example.com/tavelo',
  consentDialogUrl: process.env.EXPO_PUBLIC_CONSENT_DIALOG_URL || '',
  productionHost: process.env.EXPO_PUBLIC_PRODUCTION_HOST || '',
  voyoAppStoreNameCz: process.env.EXPO_PUBLIC_VOYO_APPSTORE_NAME_CZ || '',
  voyoPlayStoreIdCz: process.env.EXPO_PUBLIC_VOYO_PLAYSTORE_ID_CZ || '',
  voyoPlayStoreIdSk: process.env.EXPO_PUBLIC_VOYO_PLAYSTORE_ID_SK || '',
  voyoPlayStoreIdRo: process.env.EXPO_PUBLIC_VOYO_PLAYSTORE_ID_RO || '',
  primetimeSoftwareStatement: process.env.EXPO_PUBLIC_PRIMETIME_SOFTWARE_STATEMENT || '',
  primetimeRedirectUrl: process.env.EXPO_PUBLIC_PRIMETIME_REDIRECT_URL || '',
  accessEnablerUrl:
    process.env.EXPO_PUBLIC_ACCESS_ENABLER_URL ||
    'https://entitlement.auth.adobe.com/entitlement/v4/AccessEnabler.js',
  registerUrl: process.env.EXPO_PUBLIC_REGISTER_URL || 'https://www.example.com/register',
});
