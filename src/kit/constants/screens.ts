// Native navigation registers the kit's screens under these names; only here are they spelled.

const nameScreen = <const Suffix extends string>(suffix: Suffix) =>
  `mirelka-screen-${suffix}` as const;

/**
 * The literal types survive nameScreen, so HOME has the type 'mirelka-screen-home' and not just
 * string. Key and suffix are independent: PLAYBACK gives 'mirelka-screen-player', WHO_IS_WATCHING
 * gives 'mirelka-screen-profile', and SETTINGS gives 'mirelka-screen-settings-page' while
 * SETTINGS_SCREEN holds 'mirelka-screen-settings'. A name therefore can't be derived from its key.
 * SECOND_SCREEN_ACTIVATION is spelled out in full, and a test for the prefix 'mirelka-screen-'
 * doesn't match it.
 */
export const VEBO_DEFAULT_SCREENS = {
  HOME: nameScreen('home'),
  INDEX: nameScreen('index'),
  GENRE: nameScreen('genre'),
  PLAYBACK: nameScreen('player'),
  SIGN_IN: nameScreen('signin'),
  SIGN_IN_ADOBE_PRIMETIME: nameScreen('signin-adobe-primetime'),
  SIGN_UP_QR: nameScreen('qr-register'),
  SIGN_UP: nameScreen('register'),
  SIGN_UP_SUCCESS: nameScreen('signup-success'),
  SEARCH: nameScreen('search'),
  FORGOT_PASS: nameScreen('forgotpassword'),
  MORE: nameScreen('more'),
  MANAGE_PROFILES: nameScreen('manageprofiles'),
  WHO_IS_WATCHING: nameScreen('profile'),
  DETAILS: nameScreen('details'),
  ACCOUNT: nameScreen('account'),
  MY_CONTENT: nameScreen('my-content'),
  MY_LIST: nameScreen('my-list'),
  MY_PURCHASES: nameScreen('my-purchases'),
  RECORDINGS: nameScreen('recordings'),
  RECENTLY_WATCHED: nameScreen('recently-watched'),
  LANDING: nameScreen('landing'),
  TV_GUIDE: nameScreen('tvguide'),
  SETTINGS: nameScreen('settings-page'),
  WELCOME: nameScreen('welcome'),
  SIGN_OUT: nameScreen('sign-out'),
  UPSERT_PROFILE: nameScreen('upsert-profile'),
  ENTER_PIN: nameScreen('enter-pin'),
  PLAYLIST: nameScreen('playlist'),
  PAGE: nameScreen('page'),
  TEXT_PAGE: nameScreen('text-page'),
  MANAGE_DEVICES: nameScreen('manage-devices'),
  REMOVE_DEVICE: nameScreen('remove-device'),
  PASSWORD_RESET: nameScreen('password-reset'),
  SEE_ALL: nameScreen('see-all'),
  CREATE_PIN: nameScreen('create-pin'),
  TERMS_CONDITIONS: nameScreen('terms-conditions'),
  ADD_SUBSCRIPTION: nameScreen('add-subscription'),
  PURCHASE_SUBSCRIPTION: nameScreen('purchase-subscription'),
  PAYMENT_METHOD: nameScreen('payment-method'),
  PAYMENT_HISTORY: nameScreen('payment-history'),
  PAYMENT_RESULT: nameScreen('payment-result'),
  SUBSCRIPTIONS_LIST: nameScreen('subscriptions-list'),
  ONBOARDING_INTRO: nameScreen('onboarding-intro'),
  ADDITIONAL_INFO: nameScreen('additional-info'),
  ACCOUNT_DETAILS: nameScreen('account-details'),
  DELETE_ACCOUNT: nameScreen('delete-account'),
  DELETE_ACCOUNT_SUCCESS: nameScreen('delete-account-success'),
  ACCOUNT_SUBSCRIPTION: nameScreen('account-subscription'),
  ACCOUNT_PARENTAL_CONTROLS: nameScreen('account-parental-controls'),
  MY_SUBSCRIPTIONS: nameScreen('my-subscriptions'),
  FALLBACK: nameScreen('fallback'),
  LANGUAGE: nameScreen('language'),
  TECHNICAL_INFO: nameScreen('technical-info'),
  THEME: nameScreen('theme'),
  STREAMING: nameScreen('streaming'),
  SERVICE: nameScreen('service'),
  MODAL: nameScreen('modal'),
  SETTINGS_SCREEN: nameScreen('settings'),
  MVPD_SIGNIN: nameScreen('mvpd-signin'),
  SECOND_SCREEN_ACTIVATION: 'mirelka-second-screen-activation',
} as const;

/** Screens outside the menu are reached through the second stack: its name, then the screen's. */
export const VEBO_DEFAULT_ROOT_SCREENS = {
  MENU_STACK_SCREEN: 'MenuStack',
  OTHER_SCREENS_STACK_SCREEN: 'OtherStack',
} as const;

/** How the CMS names screens. */
export const CORVANE_SCREENS = { SIGN_IN: 'sign-in' } as const;

/**
 * A path with its leading slash, unlike the screen names above: it can't be swapped with
 * VEBO_DEFAULT_SCREENS.HOME, which is 'mirelka-screen-home'.
 */
export const VEBO_HOME_ROUTE = '/home';
/**
 * Has no slash in front, so it can't equal a path such as VEBO_HOME_ROUTE.
 */
export const VEBO_HOME_FALLBACK_REFERENCE = '__home_fallback__';

/**
 * Typed as plain strings so that includes() takes any route name; with the literal types
 * TypeScript would refuse other strings. Entries match whole: 'mirelka-screen-details' is found,
 * 'details' is not. The last entry names a stack, not a screen, so 'MenuStack' is found here too,
 * while 'OtherStack' is not.
 */
export const SCREENS_WITH_CAST: readonly string[] = [
  VEBO_DEFAULT_SCREENS.DETAILS,
  VEBO_DEFAULT_SCREENS.HOME,
  VEBO_DEFAULT_SCREENS.TV_GUIDE,
  VEBO_DEFAULT_ROOT_SCREENS.MENU_STACK_SCREEN,
];

export const PROFILE_DROPDOWN = 'profileDropdown';
export const GUEST_DROPDOWN = 'guestDropdown';
