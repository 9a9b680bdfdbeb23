/**
 * Collects the English texts that belong to the app as a whole: TV provider sign-in, page titles,
 * leaving and starting the app, dates, the footer, the on-screen keyboard, onboarding and sharing.
 * Nearly all are fixed strings that are looked up by path and shown as they are. A few take ICU
 * arguments: {assetTitle} and {rowTitle} in page titles, {appName} in the exit question and
 * {count} in the date words.
 */
export const adobePrimetime = {
  signInWithTVProvider: 'Sign in with your TV provider',
  searchTVProvider: 'Search for your TV provider',
  seeAllProviders: 'See all providers',
  seeMainProviders: 'See main providers',
  secondScreenTitle: 'Sign in with another device',
};

/** Titles under which pages are counted; browsers show them on their tabs as well. */
export const analytics = {
  documentTitle: {
    account: 'Account',
    accountDetails: 'Account details',
    accountParentalControls: 'Parental controls',
    accountSubscription: 'Subscription',
    addSubscription: 'Add subscription',
    deleteAccount: 'Delete account',
    deleteAccountSuccess: 'Account deleted',
    detail: 'Detail: {assetTitle}',
    enterPin: 'Enter PIN',
    fallback: 'Lumbra',
    genre: 'Genre',
    landingPage: 'Welcome',
    manageDevices: 'Manage devices',
    manageProfiles: 'Manage profiles',
    modal: 'Dialog',
    more: 'More',
    mvpdSignIn: 'Sign in with your TV provider',
    myContent: 'My content',
    myList: 'My list',
    myPurchases: 'My purchases',
    mySubscription: 'My subscription',
    page: 'Page',
    paymentHistory: 'Payment history',
    paymentMethod: 'Payment method',
    paymentResult: 'Payment result',
    player: 'Player: {assetTitle}',
    playlist: 'Playlist',
    purchase: {
      step1: 'Purchase, step 1',
      step2: 'Purchase, step 2',
      step3: 'Purchase, step 3',
      step4: 'Purchase, step 4',
    },
    purchaseSubscription: 'Buy subscription',
    recentlyWatched: 'Recently watched',
    recordings: 'Recordings',
    search: 'Search',
    secondScreenActivation: 'Connect your TV',
    seeAll: 'See All: {rowTitle}',
    selectLanguage: 'Language',
    service: 'Service',
    settings: 'Settings',
    signInAdobe: 'Choose your TV provider',
    signUpQr: 'Register with your phone',
    signUpSuccess: 'Registration complete',
    streaming: 'Streaming',
    subscriptionsList: 'Subscriptions',
    technicalInfo: 'Technical information',
    termsAndConditions: 'Terms and conditions',
    textPage: 'Information',
    theme: 'Theme',
    tvGuide: 'TV guide',
    welcome: 'Welcome',
    whoIsWatching: 'Who’s watching?',
  },
};

/**
 * The app's name is passed in here, while the fallback page title and the footer have a name
 * written out. The two restart labels must stay clearly different: error A05 tells users that
 * clearing the data signs them out and resets their settings.
 */
export const appExit = {
  title: 'Do you want to exit {appName}?',
  description: 'If something isn’t working, a restart may help.',
  exitButton: 'Exit',
  restartButton: 'Restart',
  restartClearButton: 'Clear data and restart',
};

export const appStart = {
  landing: {
    title: 'Your TV, wherever you are',
    description: 'Watch live channels, movies and series on all your devices.',
    lookAround: 'Look around first',
  },
};

/**
 * Month and weekday keys are full names, but their values are the short forms. The messages days
 * and months return only the word, so the caller adds the number: 1 gives "day", 3 gives "days".
 * The units min and h do not change with the number.
 */
export const date = {
  january: 'Jan',
  february: 'Feb',
  march: 'Mar',
  april: 'Apr',
  may: 'May',
  june: 'Jun',
  july: 'Jul',
  august: 'Aug',
  september: 'Sep',
  october: 'Oct',
  november: 'Nov',
  december: 'Dec',
  monday: 'Mon',
  tuesday: 'Tue',
  wednesday: 'Wed',
  thursday: 'Thu',
  friday: 'Fri',
  saturday: 'Sat',
  sunday: 'Sun',
  yesterday: 'Yesterday',
  today: 'Today',
  tomorrow: 'Tomorrow',
  now: 'Now',
  endOfDay: 'End of day',
  min: 'min',
  h: 'h',
  days: '{count, plural, one {day} few {days} other {days}}',
  months: '{count, plural, one {month} few {months} other {months}}',
  monthly: 'Monthly',
  yearly: 'Yearly',
};

/**
 * The year and the name are part of the text, so neither follows the clock or a setting.
 */
export const footer = {
  cookieConsentTool: 'Cookie consent tool',
  disclaimer: '© 2026 Lumbra. All rights reserved. This site may contain mature content.',
};

export const home = { title: 'Home' };

export const keyboard = {
  abc: 'ABC',
  clear: 'Clear',
  continue: 'Continue',
  domain: '.com',
  space: 'Space',
};

export const notifications = { title: 'Notifications' };

/**
 * A first start and an update have separate introductions. The svod group here is not the
 * top-level svod: onboarding.svod.add.title invites the user to choose, while svod.add.title is
 * the heading "Subscriptions".
 */
export const onboarding = {
  infoFirstTime: { title: 'Welcome', description: 'Here is what you can do with the app.' },
  infoUpdate: { title: 'What’s new', description: 'Here is what has changed in the app.' },
  skipButton: 'Skip',
  svod: {
    add: {
      title: 'Choose a subscription',
      description: 'Subscribe now, or have a look around first.',
    },
  },
};

/**
 * Sharing is worded as copying a link, so success fits only once the clipboard has accepted it;
 * the other text covers a refusal.
 */
export const socialSharing = {
  success: 'Link copied.',
  noAccessToClipboard: 'The link could not be copied. Please allow access to the clipboard.',
};
