/** Documents of the CMS. */

export interface PictureSize {
  width: number;
  height: number;
}

export interface SizedPicture {
  url: string;
  size: PictureSize;
}

export interface CorvaneAppConfig {
  api?: {
    corvane?: { externalServices?: { Tolva?: { baseURL?: string } } };
    externalMetadataIntegration?: boolean;
  };
  /** Background pictures, largest first, beside the members of the theme. */
  theming?: { background?: SizedPicture[]; [member: string]: unknown };
  features?: {
    geolocation?: { country: string };
    welcomeScreens?: { enabled: boolean; screens: WelcomeScreenEntry[] };
    identityProvider?: {
      registrationURL: string | null;
      provider: string | null;
      enabled: boolean;
    };
    data_privacy?: { gdpr: boolean; ccpa: boolean };
  };
  application?: unknown[];
  pinType?: string;
}

/** Times in seconds since 1970. */
interface WelcomeScreenEntry {
  welcomeScreenId: string;
  startsAt: number | null;
  endsAt: number | null;
}

/** Renditions of one picture. */
export interface WelcomeSlide {
  src: SizedPicture[];
}

export interface WelcomeScreen {
  /** A language code, such as "EN". */
  name: string;
  assets: {
    phonePortrait: WelcomeSlide[];
    phoneLandscape: WelcomeSlide[];
    tabletPortrait: WelcomeSlide[];
    tabletLandscape: WelcomeSlide[];
  };
}

type MenuItemType = 'page' | 'epg' | 'tabs' | 'textPage' | 'external';

export interface MenuItem {
  slug: string;
  label: string;
  icon: string;
  type: MenuItemType;
  /** A page id; for "external" a path. */
  reference: string | null;
  /** Filled only for "tabs". */
  items: MenuItem[];
}

export interface CmsMenu {
  id: string;
  type: 'menu';
  /** "MENU_MOBILES", "MENU_WEB" or "MENU_STV". */
  label: string;
  items: MenuItem[];
  /** Seconds since 1970, like the next. */
  createdAt: number;
  updatedAt: number;
}

/** One row of a page; `playlistId` is the middleware address that fills it. */
export interface PageRow {
  id?: string;
  playlistId: string;
  /** May hold {TIME}: the next prime-time hour. */
  label?: string;
  /** "slider", "single_row", "single_highlight" or "double_row"; others are not drawn. */
  type?: string;
  display?: 'still' | 'poster';
  actionForAllItems?: string;
  sorting?: { field: string; order: 'asc' | 'desc' } | null;
  computedPlaylist?: unknown;
  computedPlaylistParameters?: unknown;
  actions?: unknown;
  _links?: { href: string };
  pinnedItems?: unknown[];
  additionalItems?: unknown[] | null;
  metadata?: { show: boolean };
}
