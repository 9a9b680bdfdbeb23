/*
 * Maps names of screens to functions that build a web link and give the route for other platforms.
 * `createFixed` serves screens whose pattern and address are the same text, `createEntry` those
 * with a link function of their own, and entries without a route are written out with
 * `refuseScreen`. Values reach an address through the `write` tag, which encodes them, while
 * `query` hands them to the page unchanged.
 */
import { OfferType } from './modelEnums';
import { VEBO_DEFAULT_SCREENS as SCREEN, VEBO_HOME_ROUTE } from './screens';

export interface ScreenLink {
  /** The pattern that the web router goes by. */
  href: string;
  /** What the address bar shows. */
  as: string;
  /** What the page reads. */
  query?: object;
}

/** A screen with its address in browsers and its route on other platforms. */
export interface ScreenEntry<Inputs extends unknown[] = []> {
  /**
   * The tuple `Inputs` types the arguments for each entry: `Home.getLink()` takes none, while
   * `Playback.getLink()` without its object doesn't compile.
   */
  getLink: (...inputs: Inputs) => ScreenLink;
  /**
   * The entries of this table ignore `params`. Those without a route throw here, so code that
   * walks the whole table must catch.
   */
  getScreen: (params?: unknown) => string;
  uniqueWebId?: string;
}

/**
 * What `write` accepts between the fixed texts of an address. Its `reduce` has no start value, so
 * the first text opens the address and at index 1 `values[0]` goes in before the second text:
 * `movie` and `7?x` give `/player/movie/7%3Fx`. Null and undefined become empty text without an
 * error, whereas 0 is kept.
 */
type Value = string | number | null | undefined;

/** An address whose values can't reach beyond their own places. */
const write = (texts: TemplateStringsArray, ...values: Value[]): string =>
  texts.reduce(
    (address, text, index) => address + encodeURIComponent(values[index - 1] ?? '') + text,
  );

/**
 * The return type `never` fits where `getScreen` owes a string. It throws when called and not
 * while the table is built, so `getLink` of the same entry still works.
 */
function refuseScreen(): never {
  throw new Error('not implemented');
}

/**
 * The path goes into `href` and `as` without encoding, so it must be constant text with no values
 * in it.
 */
const createFixed = (path: string, screen: string): ScreenEntry => ({
  getLink: () => ({ href: path, as: path }),
  getScreen: () => screen,
});

/**
 * `Inputs` is inferred from the parameters of `getLink`, which gives each entry its own signature
 * without naming the type.
 */
const createEntry = <Inputs extends unknown[]>(
  screen: string,
  getLink: (...inputs: Inputs) => ScreenLink,
): ScreenEntry<Inputs> => ({ getLink, getScreen: () => screen });

interface Id {
  id: Value;
}

interface TypeAndId extends Id {
  type: Value;
}

interface Slug {
  slug: Value;
}

/**
 * Each field may be left out, but the object itself must be passed, because the entry destructures
 * it without a default. Missing fields become the subscription type or empty text, in the address
 * and in `query` alike.
 */
interface PaymentResult {
  offerType?: string;
  onContinueUrl?: string;
  onCancelUrl?: string;
  onTryAgainUrl?: string;
}

/**
 * Missing fields turn into empty text, so `{}` gives
 * `/subscriptions-list?referralAssetType=&referralAssetId=`.
 */
interface Referral {
  referralAssetType?: string;
  referralAssetId?: string;
}

/**
 * Routes are not unique here: `CreateProfile` and `ProfileEdit` share one, as do `MvpdSignIn` and
 * `SecondScreenActivation`, so a route can't be turned back into a single entry. The names of
 * entries without a route are listed in the tests and must be kept in step.
 */
export const VEBO_SCREENS = {
  More: createFixed('/more', SCREEN.MORE),
  SignUp: createFixed('/register', SCREEN.SIGN_UP),
  SignUpSuccess: createFixed('/signup-success', SCREEN.SIGN_UP_SUCCESS),
  MyList: createFixed('/my-list', SCREEN.MY_LIST),
  SignIn: createFixed('/signin', SCREEN.SIGN_IN),
  MvpdSignIn: createFixed('/mvpd-signin', SCREEN.MVPD_SIGNIN),
  SignOut: createFixed('/signout', SCREEN.SIGN_OUT),
  MyPurchases: createFixed('/my-purchases', SCREEN.MY_PURCHASES),
  Search: createFixed('/search', SCREEN.SEARCH),
  Welcome: createFixed('/welcome', SCREEN.WELCOME),
  OnboardingIntro: createFixed('/onboarding-intro', SCREEN.ONBOARDING_INTRO),
  AdditionalInfo: createFixed('/additional-info', SCREEN.ADDITIONAL_INFO),
  TermsAndConditions: createFixed('/terms-conditions', SCREEN.TERMS_CONDITIONS),
  Landing: createFixed('/landing', SCREEN.LANDING),
  TvGuide: createFixed('/tvguide', SCREEN.TV_GUIDE),
  NotFound: {
    getLink: () => ({ href: '/404', as: '/404' }),
    getScreen: refuseScreen,
    uniqueWebId: 'not-found',
  } satisfies ScreenEntry,
  Settings: createFixed('/settings', SCREEN.SETTINGS),
  MyContent: createFixed('/my-content', SCREEN.MY_CONTENT),
  WhoIsWatching: createFixed('/profile', SCREEN.WHO_IS_WATCHING),
  CreateProfile: createFixed('/profile/create', SCREEN.UPSERT_PROFILE),
  ManageProfiles: createFixed('/profile/manage', SCREEN.MANAGE_PROFILES),
  ForgotPassword: createFixed('/forgotpassword', SCREEN.FORGOT_PASS),
  RecentlyWatched: createFixed('/recently-watched', SCREEN.RECENTLY_WATCHED),
  EnterPin: createFixed('/enterpin', SCREEN.ENTER_PIN),
  Language: createFixed('/language', SCREEN.LANGUAGE),
  ManageDevices: createFixed('/manage-devices', SCREEN.MANAGE_DEVICES),
  RemoveDevice: createFixed('/remove-device', SCREEN.REMOVE_DEVICE),
  PasswordReset: createFixed('/password-reset', SCREEN.PASSWORD_RESET),
  AddSubscription: createFixed('/add-subscription', SCREEN.ADD_SUBSCRIPTION),
  PaymentHistory: createFixed('/payment-history', SCREEN.PAYMENT_HISTORY),
  PaymentMethod: createFixed('/payment-method', SCREEN.PAYMENT_METHOD),
  CreatePin: createFixed('/create-pin', SCREEN.CREATE_PIN),
  AccountDetails: createFixed('/account-details', SCREEN.ACCOUNT_DETAILS),
  AccountSubscription: createFixed('/account-subscription', SCREEN.ACCOUNT_SUBSCRIPTION),
  AccountParentalControls: createFixed('/parental-controls', SCREEN.ACCOUNT_PARENTAL_CONTROLS),
  DeleteAccount: createFixed('/delete-account', SCREEN.DELETE_ACCOUNT),
  DeleteAccountSuccess: createFixed('/delete-account/success', SCREEN.DELETE_ACCOUNT_SUCCESS),
  MySubscriptions: createFixed('/my-subscriptions', SCREEN.MY_SUBSCRIPTIONS),
  FallbackPage: createFixed('/fallback-page', SCREEN.FALLBACK),
  TechnicalInfo: createFixed('/technicalInfo', SCREEN.TECHNICAL_INFO),
  Streaming: createFixed('/streaming', SCREEN.STREAMING),
  Theme: createFixed('/theme', SCREEN.THEME),
  Service: createFixed('/service', SCREEN.SERVICE),
  SecondScreenActivation: createFixed('/second-screen-activation', SCREEN.MVPD_SIGNIN),

  Home: createEntry(SCREEN.HOME, () => ({ href: '/[slug]', as: VEBO_HOME_ROUTE })),
  Genre: createEntry(SCREEN.GENRE, ({ genre, id, type }: TypeAndId & { genre: Value }) => ({
    href: '/genre/[genre]/[id]/[type]',
    as: write`/genre/${genre}/${id}/${type}`,
  })),
  Account: createEntry(SCREEN.ACCOUNT, (params?: { subScreen?: string }) =>
    params?.subScreen
      ? { href: '/account/[type]', as: write`/account/${params.subScreen}` }
      : { href: '/account', as: '/account' },
  ),
  Details: createEntry(
    SCREEN.DETAILS,
    ({ type, id, channelId }: TypeAndId & { channelId?: Value }) => ({
      href: '/details/[type]/[id]',
      as: write`/details/${type}/${id}?channelId=${channelId}`,
      query: { type, id, channelId },
    }),
  ),
  Dynarow: {
    // Shares its pattern with `Home`, so the two differ only in `as`. Encoding keeps a slug within
    // one segment: `a/b` gives `/a%2Fb`. The type of `slug` comes from the `satisfies` clause
    // below.
    getLink: ({ slug }) => ({ href: '/[slug]', as: write`/${slug}` }),
    getScreen: refuseScreen,
  } satisfies ScreenEntry<[Slug]>,
  Playback: createEntry(SCREEN.PLAYBACK, ({ type, id }: TypeAndId) => ({
    href: '/player/[type]/[id]',
    as: write`/player/${type}/${id}`,
  })),
  Page: createEntry(SCREEN.PAGE, ({ id }: Id) => ({ href: '/page/[id]', as: write`/page/${id}` })),
  Recordings: createEntry(SCREEN.RECORDINGS, (query?: object) => ({
    href: '/recordings',
    as: '/recordings',
    ...(query && { query }),
  })),
  Playlist: createEntry(SCREEN.PLAYLIST, ({ playlist }: { playlist: Value }) => ({
    href: '/playlists/[playlist]',
    as: write`/playlists/${playlist}`,
  })),
  ProfileEdit: createEntry(SCREEN.UPSERT_PROFILE, ({ profileId }: { profileId: Value }) => ({
    href: '/profile/[profileId]/edit',
    as: write`/profile/${profileId}/edit`,
  })),
  TextPage: createEntry(SCREEN.TEXT_PAGE, ({ id }: Id) => ({
    href: '/text-page/[id]',
    as: write`/text-page/${id}`,
    query: { id },
  })),
  SeeAll: createEntry(
    SCREEN.SEE_ALL,
    ({ pageId, sectionId }: { pageId: Value; sectionId: Value }) => ({
      href: '/see-all/[pageId]/[sectionId]',
      as: write`/see-all/${pageId}/${sectionId}`,
    }),
  ),
  PurchaseSubscription: createEntry(
    SCREEN.PURCHASE_SUBSCRIPTION,
    ({ offerId }: { offerId: Value }) => ({
      href: '/purchase-subscription/[offerId]',
      as: write`/purchase-subscription/${offerId}`,
      query: { offerId },
    }),
  ),
  PaymentResult: createEntry(
    SCREEN.PAYMENT_RESULT,
    ({
      offerType = OfferType.SUBSCRIPTION,
      onContinueUrl = '',
      onCancelUrl = '',
      onTryAgainUrl = '',
    }: PaymentResult) => ({
      href: '/payment-result',
      as: write`/payment-result?offerType=${offerType}&onContinueUrl=${onContinueUrl}&onCancelUrl=${onCancelUrl}&onTryAgainUrl=${onTryAgainUrl}`,
      query: { offerType, onContinueUrl, onCancelUrl, onTryAgainUrl },
    }),
  ),
  SubscriptionsList: createEntry(
    SCREEN.SUBSCRIPTIONS_LIST,
    ({ referralAssetType = '', referralAssetId = '' }: Referral) => ({
      href: '/subscriptions-list',
      as: write`/subscriptions-list?referralAssetType=${referralAssetType}&referralAssetId=${referralAssetId}`,
      query: { referralAssetType, referralAssetId },
    }),
  ),
  SubMenu: {
    // `query` carries the slug unencoded, while `as` holds the encoded form.
    getLink: ({ slug }) => ({
      href: '/sub-menu/[slug]',
      as: write`/sub-menu/${slug}`,
      query: { slug },
    }),
    getScreen: refuseScreen,
  } satisfies ScreenEntry<[Slug]>,
};

/**
 * A second name for the same object, so a change to an entry shows under both.
 */
export { VEBO_SCREENS as VEBO_DEFAULT_WEB_SCREENS };
