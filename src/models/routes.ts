import type { OnboardingItem } from '@/base/translations';
import type { FailureRecord } from './failures/failureRecord';
import type { ItemModel } from './items';
import type { PartnerConsentsDefinition } from './records/account';
import type { PageRow } from './records/cms';

// Pages reach each other by route name only. A page that is opened with parameters has them here,
// so `navigate` is checked wherever it is called. Some of them are functions or items; the navigation
// library warns of that in development, because such a state can't be stored. This app stores none.

/** A type without parameters. */
type None = undefined;

/** Given by those who open a consent again; the page calls it when the viewer turns back. */
interface ConsentAgain {
  setShowConsentsAgain?: (isShown: boolean) => void;
}

/** The grid of one rail: of its items, or of its whole playlist. */
export type ViewAllParams = {
  title?: string;
  showMetadata?: boolean;
  /** Loaded page by page; `items` then counts for nothing. */
  playlistUrl?: string;
  items?: readonly ItemModel[];
  /** Only what this package offers; 0 is all. */
  packageId?: number;
};

export type RecordingsTab = 'myRecordings' | 'plannedRecordings' | 'iptvRecordings';

/** Pages that open inside the section the viewer is in. */
export type SectionRoutes = {
  Search:
    | {
        query?: string;
        queryScope?: string;
        showSearchBox?: boolean;
        /** What the viewer types. Browsers keep it in the address. */
        typed?: string;
      }
    | None;
  Player: None;
  Showtimes:
    | { seriesName?: string; channelId?: number | string; endTime?: number; programId?: unknown }
    | None;
  TvGuide: { routeName?: 'TvGuide'; filterActive?: boolean } | None;
  ViewAll: ViewAllParams;
  /** One playlist of the CMS as a list. */
  RecordingsDetails: { pageOptions: PageRow };
  RentalsBrowse: None;
  Details: {
    item?: ItemModel;
    parentItem?: ItemModel;
    fromSearch?: boolean;
    /** "TvGuide" when the guide opened the page. */
    parent?: string;
    headerTitle?: string;
    /** Written by the page for its header, where the clock of the device is wrong. */
    isOnAir?: boolean;
    /** The same, for an episode that was opened outside its series and passes for a film. */
    isEpisode?: boolean;
    navigationPickerHeaderIsToggled?: boolean;
    updateSeriesDetail?: (...values: never[]) => void;
  };
  Register: { fromLogin?: boolean } | None;
  /** The mark lets the viewer in once without the PIN. */
  SettingsParental: { isPinJustSet?: boolean } | None;
  DeviceManagement: { playerData?: unknown } | None;
  NetworkSettings: None;
  LanguageSettings: None;
  VideoQualitySettings: None;
  FavoriteSettings: None;
  /** The channels of one category; all of them when missing. */
  PackageFavorite: { activeCategory?: { title: string; channelIds: readonly number[] } } | None;
  RecordingsAll: { tab?: RecordingsTab } | None;
  RecordingsAllIPTV: { tab?: RecordingsTab } | None;
  AppInfo: None;
  ClearCache: None;
  AccountInfo: None;
  NativeConsents: ConsentAgain | None;
  CanalplusAboutService: None;
  CanalplusConsent: ConsentAgain & {
    definition: PartnerConsentsDefinition;
    /** The consents are saved. */
    onAccept: () => void;
  };
};

export type SectionRouteName = keyof SectionRoutes;

/** Where the viewer goes once a PIN was set. */
type ResetPinParams = { initialRoute?: string } & (
  | { nextRoute?: None }
  | { nextRoute: 'Details'; nextRouteParams: SectionRoutes['Details'] }
  | { nextRoute: 'SettingsParental' }
);

/** Full-screen pages above the sections. "Main" holds the sections. */
export type ModalRoutes = {
  Main: None;
  Logout: None;
  ErrorPage: { heading?: string; message?: string } | None;
  Login: { onLoginSuccessCallback?: () => void; onClose?: () => void } | None;
  PasswordManagement: { initialRoute?: string; backRoute?: 'Main' } | None;
  ResetPin: ResetPinParams | None;
  Filter: None;
  RecordPage: None;
  CopyFavorites: None;
  Onboarding: { customOnboardingItems?: readonly OnboardingItem[] } | None;
  InfoScene: None;
  SuspendScene: None;
  PreConsentScene: Record<string, unknown> | None;
  VoyoPromoScene: Record<string, unknown> | None;
  PackageInfoScene: Record<string, unknown> | None;
  ConsentsIntroPage: None;
  SimpleNotification: None;
};

export type ModalRouteName = keyof ModalRoutes;

/** Menu sections are routes too; the CMS names them. These are known to the app itself. */
export const HOME_SECTION = 'home';
export const WATCH_TV_SECTION = 'watch-tv';
const SETTINGS_SECTION = 'settings';

type KnownSection = typeof HOME_SECTION | typeof WATCH_TV_SECTION | typeof SETTINGS_SECTION;

/** Whatever `navigate` may open. For sections that only the CMS knows there is `goToSection`. */
export type AppRoutes = SectionRoutes &
  ModalRoutes &
  Record<KnownSection, None> & {
    AppEntry: { showSplash?: boolean; onLoadCallback?: () => void; failure?: FailureRecord } | None;
  };

declare global {
  namespace ReactNavigation {
    // What `useNavigation()` offers.
    interface RootParamList extends AppRoutes {}
  }
}
