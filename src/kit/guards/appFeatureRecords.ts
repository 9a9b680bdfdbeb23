// The records of the single features; `AppSettingsFeaturesGuard` lists them by key.
import * as t from 'io-ts';
import { PinProtectionScopes } from '../constants/modelEnums';
import { ANDROID, ANDROID_TV, FIRE_TV, IOS, WEB } from '../constants/platformConstants';
import { CORVANE_SERVICE_PROVIDERS } from '../constants/primetime';
import { CleengSettingsGuard } from './cleengSettings';
import { ASSET_TYPE_GUARD, RATING_SYSTEM_GUARD } from './enumGuards';
import { createEnum, createGuard, extendGuard, nullable, oneOf } from './guardKit';

/**
 * Fields built from these shorthands go through nullable, unlike those with a bare t.string or
 * t.number. Swapping one for the other changes which settings are accepted.
 */
const text = nullable(t.string);
const number = nullable(t.number);
/**
 * Nothing is converted: 12 and "12" both pass and arrive as they were sent, so a reader must
 * handle both.
 */
const textOrNumber = nullable(t.union([t.string, t.number]));

/**
 * Makes the smallest record, a single switch. t.boolean does not accept "true" or 1. A field added
 * here reaches all the switches below and, through Feature, InAppPurchases as well.
 */
const createSwitch = (name: string) => createGuard(name, null, { enabled: t.boolean });

export const Feature = createSwitch('Feature');
export const DetailsTab = createSwitch('detailsTab');
export const MoreLikeThis = createSwitch('moreLikeThis');
export const TrailersExtrasTab = createSwitch('trailersExtrasTab');
export const SignIn = createSwitch('SignInFeatureFeature');

/**
 * The days to request are a plain number, while the past and future days of the picker go through
 * nullable.
 */
export const BasicEpg = createGuard('BasicEpg', null, {
  daysToRequest: t.number,
  dayPicker: createGuard('DayPicker', null, {
    availableDays: createGuard('AvailableDays', null, { past: number, future: number }),
    primetime: text,
  }),
});

export const Menus = createGuard('Menus', null, { main: text, footer: text, user: text });

/**
 * t.UnknownArray checks just that there is an array; its entries stay unknown and need a check of
 * their own before use.
 */
export const Details = createGuard('Details', null, {
  others: createGuard('Other', null, { metadata_row: t.UnknownArray }),
  series: createGuard('Series', null, { metadata_row: t.UnknownArray }),
});

export const DeepLinking = createGuard('DeepLinking', null, {
  FQDN: t.array(t.string),
  storeUrls: createGuard('storeUrls', null, { android: t.string, ios: t.string }),
  enabled: t.boolean,
});

/**
 * The limit is text: "20" passes and the number 20 does not, so whoever counts with it has to
 * parse it.
 */
export const SeeAll = createGuard('SeeAll', null, {
  enabled: t.boolean,
  assetLimit: text,
  supportedRows: text,
});

/**
 * Despite the similar names, login_at_startup is text and login_at_content_play is a boolean.
 */
export const Accounts = createGuard('Accounts', null, {
  management: t.boolean,
  login_option: t.array(text),
  select_profiles: t.boolean,
  login_at_startup: text,
  profile_switch_code: text,
  login_at_content_play: t.boolean,
});

/**
 * The entries of deny and allow are not checked, only that both are arrays. The blocked flag
 * belongs to the global rule and is separate from includeBlocked.
 */
export const Geoblock = createGuard('Geoblock', null, {
  enabled: t.boolean,
  includeBlocked: t.boolean,
  global: createGuard('Global', null, {
    deny: t.UnknownArray,
    allow: t.UnknownArray,
    blocked: t.boolean,
  }),
});

export const Analytics = createGuard('Analytics', null, {
  id: text,
  name: text,
  enabled: t.boolean,
});

/**
 * Has the fields of Analytics and a plan besides; the two are separate records, so a change to one
 * does not reach the other.
 */
export const Monitoring = createGuard('Monitoring', null, {
  id: text,
  name: text,
  plan: text,
  enabled: t.boolean,
});

/**
 * t.number sets no range, so 0 or a negative interval passes the guard.
 */
export const MonitoringPlayback = createGuard('monitoringPlayback', null, {
  heartbeatIntervalMs: t.number,
});

export const Geolocation = createGuard('Geolocation', null, { country: text });

/**
 * Here and in AccountRegistration the switch goes through nullable, so readers have a third case
 * besides true and false.
 */
export const IdentityProvider = createGuard('IdentityProvider', null, {
  enabled: nullable(t.boolean),
  provider: text,
  registrationURL: text,
});

export const AccountRegistration = createGuard('AccountRegistration', null, {
  enabled: nullable(t.boolean),
});

export const Advertisement = createGuard('Advertisement', null, {
  enabled: t.boolean,
  defaultAdvertisementStrategyId: text,
});

/**
 * Both times are free text; their format and order are not checked.
 */
export const LivePlaylist = createGuard('LivePlaylist', null, {
  primetime_to: text,
  primetime_from: text,
});

/**
 * One entry of the wrong shape makes the whole array fail. That startsAt lies before endsAt is not
 * checked.
 */
export const WelcomeScreens = createGuard('WelcomeScreens', null, {
  enabled: t.boolean,
  screens: t.array(
    createGuard('Screens', null, { startsAt: number, welcomeScreenId: text, endsAt: number }),
  ),
});

/**
 * These are texts and not switches, so true or false would not match.
 */
export const CastingOptions = createGuard('CastingOptions', null, {
  airplay: text,
  chromecast: text,
  screen_mirroring: text,
});

export const ImageResizeTool = createGuard('ImageResizeTool', null, {
  enabled: t.boolean,
  endpoint: text,
});

export const Recommendations = createGuard('Recommendations', null, {
  vion: createGuard('Vion', null, { env: text, useId: text }),
  provider: text,
});

/**
 * Shared by all the asset types below, so a field added here is added to each of them.
 */
const RowAsset = createGuard('RowAsset', null, {
  title: text,
  subtitle_left: text,
  subtitle_right: text,
});

export const RowAssetTypes = createGuard('RowAssetTypes', null, {
  clip: RowAsset,
  movie: RowAsset,
  series: RowAsset,
  channel: RowAsset,
  episode: RowAsset,
  program: RowAsset,
  live_event: RowAsset,
});

/**
 * Part of the app's settings, unlike AgeClassificationGuard in ageClassification.ts, which carries
 * the same name but describes a rating with its indicators. Of the countries, the mapping
 * describes NL alone.
 */
export const AgeClassification = createGuard('AgeClassification', null, {
  default: textOrNumber,
  mapping: createGuard('Mapping', null, { NL: textOrNumber }),
});

export const DetailViewConfig = createGuard('DetailViewConfig', null, {
  type: text,
  background_image: t.boolean,
});

export const EpisodeTitleStyle = createGuard('EpisodeTitleStyle', null, { type: text });

/**
 * The count goes through nullable, so code that enforces the limit must also handle its absence.
 */
export const ProfileLimit = createGuard('ProfileLimit', null, { maxCount: number });

/**
 * The keys of scope are computed from PinProtectionScopes, so changing a value there changes which
 * key is read from the settings.
 */
export const PinProtection = createGuard('PinProtectionFeature', null, {
  enabled: t.boolean,
  /** For how many minutes a PIN stays valid. */
  scope: createGuard('ScopesGuard', null, {
    [PinProtectionScopes.profileManagement]: t.number,
    [PinProtectionScopes.adultControl]: t.number,
    [PinProtectionScopes.ageControl]: t.number,
  }),
});

export const PaymentsPinProtection = createGuard('PaymentPinProtectionFeatureGuard', null, {
  defaultValue: t.boolean,
  showToggle: t.boolean,
});

/**
 * System and asset types are checked against the enum guards; a new asset type has to be known
 * there before it can be listed here.
 */
export const Ratings = createGuard('RatingFeature', null, {
  enabled: t.boolean,
  system: RATING_SYSTEM_GUARD,
  rateableAssets: t.array(ASSET_TYPE_GUARD),
});

/**
 * The images are described in createGuard's second argument, whereas the outer record passes null
 * there and uses the third. Keep to the right position when adding a field.
 */
export const LandingScreen = createGuard('LandingScreen', null, {
  enabled: t.boolean,
  backgroundImage: createGuard('LandingImages', { landscape: t.string, portrait: t.string }),
});

/**
 * An empty list passes, and the thresholds need not be in ascending order as far as this guard is
 * concerned.
 */
export const ContentRatings = createGuard('ContentRatings', { thresholds: t.array(t.number) });

export const Reminders = createGuard('RemindersFeature', null, {
  enabled: t.boolean,
  showPushNotificationThumbnail: t.boolean,
});

/**
 * Takes over enabled from Feature and adds its own fields. The array fails as a whole if one entry
 * is not among the five platforms named, so a new platform must be added to oneOf first.
 */
export const InAppPurchases = extendGuard(
  'InAppPurchases',
  Feature,
  {},
  {
    disabledPlatforms: t.array(oneOf(ANDROID, IOS, WEB, ANDROID_TV, FIRE_TV)),
    debugMode: createGuard('InAppPurchasesDebugMode', null, {
      enabled: nullable(t.boolean),
      accountsId: nullable(t.array(t.string)),
    }),
  },
);

export const RecommendedRow = createGuard('RecommendedRowFeatureGuard', null, {
  pageSize: t.number,
});

export const GuestMode = createGuard('GuestModeFeatureFeature', null, {
  enabled: t.boolean,
  allowWatchContent: t.boolean,
});

export const DeveloperTools = createGuard('DeveloperToolsFeatureFeature', null, {
  showScrollInfo: t.boolean,
});

/**
 * The base address must be one of the values of CORVANE_SERVICE_PROVIDERS, while the other
 * addresses are accepted as any text.
 */
export const AdobePrimetime = createGuard('AdobePrimetime', null, {
  tierOneMvpdIds: t.array(t.string),
  baseUrl: createEnum(CORVANE_SERVICE_PROVIDERS, 'CORVANE_SERVICE_PROVIDER'),
  enabled: t.boolean,
  protectionLevel: t.string,
  providerJsonUrl: t.string,
  requestorId: t.string,
  secondScreenUrl: text,
});

/**
 * The literal name ties each provider to its settings: with the name "cleeng", settings that hold
 * just a dummySetting can't pass through the second member. A further provider needs a member with
 * its own literal. The types of t.union ask for at least two members, so removing one means giving
 * up the union.
 */
export const SubscriptionsProvider = t.union([
  createGuard('Cleeng', { name: t.literal('cleeng'), settings: CleengSettingsGuard }),
  createGuard('FutureProvider', {
    name: t.literal('placeholder_for_future_providers'),
    settings: createGuard('DummySettings', { dummySetting: t.number }),
  }),
]);
