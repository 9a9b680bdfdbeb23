/*
 * Describes the icons of a theme: groups by area of the application, and single icons whose keys
 * join a surface and a name. Lists of names are turned into guard members, so a new icon needs
 * only its name in a list. The groups and the single icons are then merged into one guard, beside
 * a looser one that takes icons under any names.
 */
import * as t from 'io-ts';
import { createGuard } from './guardKit';
import { SURFACE_ICONS } from './surfaceIcons';

/**
 * Required in an icon, while the members of look may be missing.
 */
const glyph = { iconFont: t.string, iconName: t.string };
const look = { width: t.number, height: t.number, iconImage: t.string };

const IconPropsGuard = createGuard('IconPropsGuard', glyph, look);
export type IconProps = t.TypeOf<typeof IconPropsGuard>;

export const IconGuard = createGuard('Icon', glyph, look);

export const IconMapIconGuard = createGuard('IconMapIcon', { name: t.string, font: t.string });
export type IconMapIcon = t.TypeOf<typeof IconMapIconGuard>;

/**
 * Told from an icon of the map by its members: this one needs a uri, the other a name and a font.
 */
export const IconMapImageGuard = createGuard(
  'IconMapImage',
  { uri: t.string },
  {
    color: t.string,
    /** The picture of the chosen entry. */
    activeUri: t.string,
    size: createGuard('IconMapImageSize', { width: t.number, height: t.number }),
  },
);

/** A packaged picture or the address of one. */
const EpgIcon = createGuard('EpgIconMapItem', { iconImage: t.union([t.number, t.string]) });

/**
 * Turns ['more', 'back'] into { more: IconPropsGuard, back: IconPropsGuard }. Object.fromEntries
 * forgets which keys it was given, so the cast puts them back; without it the static type of a
 * theme would lose the names of its icons.
 */
const toIcons = <Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, IconPropsGuard])) as Record<
    Name,
    typeof IconPropsGuard
  >;

type Surfaces = typeof SURFACE_ICONS;
/**
 * Builds a union of keys: a surface 'a' with the names 'x' and 'y' gives 'a-x' | 'a-y'. The lookup
 * by keyof at the end flattens the unions of the surfaces into one.
 */
type SurfaceIcon = {
  [Surface in keyof Surfaces]: `${Surface}-${Surfaces[Surface][number]}`;
}[keyof Surfaces];

/**
 * The same keys as values, for use at run time. The pattern must stay equal to that of
 * SurfaceIcon, since the cast hides a difference from the compiler.
 */
const surfaceIcons = Object.entries(SURFACE_ICONS).flatMap(([surface, names]) =>
  names.map((name) => `${surface}-${name}` as SurfaceIcon),
);

/**
 * The names stand in the required part of each group, so a theme that lacks a single icon is
 * refused. Adding a name here therefore refuses themes made before it. Only iconsMap is open: it
 * takes any keys, each with an icon or an image.
 */
const iconGroups = {
  menu: createGuard('Menu', {
    navbarFont: t.string,
    iconsMap: t.record(t.string, t.union([IconMapIconGuard, IconMapImageGuard])),
    ...toIcons(['more', 'forward', 'back']),
  }),
  player: createGuard(
    'Player',
    toIcons([
      'play',
      'pause',
      'cast',
      'settings',
      'seekForward',
      'seekBackward',
      'pictureInPicture',
      'fullSchedule',
      'fullscreen',
      'audioAndSubs',
      'moreEpisodes',
      'previousEpisode',
      'nextEpisode',
      'otherChannels',
      'record',
      'startOver',
      'volumeUp',
      'volumeDown',
      'volumeOff',
    ]),
  ),
  settings: createGuard(
    'Settings',
    toIcons([
      'back',
      'checkmark',
      'chevronRight',
      'check',
      'close',
      'iphone',
      'ipad',
      'laptop',
      'language',
      'info',
      'appTheme',
      'service',
    ]),
  ),
  search: createGuard('Search', toIcons(['dropdownItem', 'input', 'clear', 'cancel'])),
  details: createGuard(
    'Details',
    toIcons([
      'addToList',
      'removeFromList',
      'record',
      'share',
      'play',
      'remind',
      'unrated',
      'rated',
      'startOver',
      'purchase',
      'rent',
      'geoBlocked',
      'cancelRecording',
      'deleteRecording',
      'setReminder',
      'reminderIsSet',
    ]),
  ),
  myContent: createGuard(
    'MyContent',
    toIcons([
      'myList',
      'downloads',
      'recordings',
      'purchases',
      'reminders',
      'recentlyWatched',
      'pencil',
      'trash',
    ]),
  ),
  auth: createGuard('Auth', toIcons(['incorrect'])),
  packshot: createGuard('Packshot', toIcons(['moreInfo', 'play', 'check', 'delete', 'cancel'])),
  epg: createGuard('Epg', {
    ...toIcons(['chevronRight', 'filter', 'calendar']),
    portraitChannelView: EpgIcon,
    portraitTimeView: EpgIcon,
  }),
  common: createGuard('Common', toIcons(['modalClose', 'dropdownExpand', 'arrowUp', 'arrowDown'])),
  about: createGuard('About', toIcons(['buttonIcon'])),
  pinControl: createGuard('PinControl', toIcons(['checkmark', 'backspace'])),
  account: createGuard('Account', toIcons(['user', 'subscriptions', 'parentalControl', 'signin'])),
  chromecast: createGuard(
    'Chromecast',
    toIcons([
      'tv',
      'volumeUp',
      'volumeOff',
      'volumeDown',
      'castConnected',
      'skipPrev',
      'related',
      'subtitles',
      'seekForward',
      'seekBackward',
    ]),
  ),
};

/**
 * Groups and single icons lie side by side on one level, as menu and 'a-x' would. The later spread
 * would win over an equal key, but the names of the groups have no hyphen and the joined keys do,
 * so none is lost.
 */
export const MergedDefaultIconsGuard = createGuard('', {
  ...iconGroups,
  ...toIcons(surfaceIcons),
});
/**
 * Takes any names, and also an empty record.
 */
export const OtherIconsGuard = t.record(t.string, IconGuard);
/**
 * A set that lacks some of the default icons can still pass by the second guard, if each of its
 * entries is an icon. Passing this union therefore doesn't promise that a given group is there.
 */
export const IconsGuard = t.union([MergedDefaultIconsGuard, OtherIconsGuard]);
