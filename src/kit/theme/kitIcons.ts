export interface ThemeIconSpec {
  /** Key of a registered icon font. */
  iconFont: string;
  iconName: string;
  /** A packaged image or an image address, drawn instead of the glyph. */
  iconImage?: number | string;
  width?: number;
  height?: number;
}

export interface MenuIconGlyph {
  name: string;
  font: string;
}

export interface MenuIconImage {
  uri: string;
  color?: string;
  /** Image of the selected state. */
  activeUri?: string;
  size?: { width: number; height: number };
}

interface ImageIcon {
  iconImage: number | string;
}

type Icons<Name extends string, Optional extends string = never> = Record<Name, ThemeIconSpec> &
  Partial<Record<Optional, ThemeIconSpec>>;

export interface IconGroups {
  menu: { navbarFont: string; iconsMap: Record<string, MenuIconGlyph | MenuIconImage> } & Icons<
    'more' | 'forward' | 'back',
    'menuScrollUp' | 'menuScrollDown'
  >;
  player: Icons<
    | 'play'
    | 'pause'
    | 'cast'
    | 'settings'
    | 'seekForward'
    | 'seekBackward'
    | 'pictureInPicture'
    | 'fullSchedule'
    | 'fullscreen'
    | 'audioAndSubs'
    | 'moreEpisodes'
    | 'previousEpisode'
    | 'nextEpisode'
    | 'otherChannels'
    | 'record'
    | 'startOver'
    | 'volumeUp'
    | 'volumeDown'
    | 'volumeOff'
  >;
  settings: Icons<
    | 'back'
    | 'checkmark'
    | 'chevronRight'
    | 'check'
    | 'close'
    | 'iphone'
    | 'ipad'
    | 'laptop'
    | 'language'
    | 'info'
    | 'appTheme'
    | 'service',
    'android' | 'tabletAndroid'
  >;
  search: Icons<'dropdownItem' | 'input' | 'clear' | 'cancel'>;
  details: Icons<
    | 'addToList'
    | 'removeFromList'
    | 'record'
    | 'share'
    | 'play'
    | 'remind'
    | 'unrated'
    | 'rated'
    | 'startOver'
    | 'geoBlocked'
    | 'cancelRecording'
    | 'deleteRecording'
    | 'setReminder'
    | 'reminderIsSet',
    'purchase' | 'rent'
  >;
  myContent: Icons<
    | 'myList'
    | 'downloads'
    | 'recordings'
    | 'purchases'
    | 'reminders'
    | 'recentlyWatched'
    | 'pencil'
    | 'trash'
  >;
  auth: Icons<'incorrect'>;
  about: Icons<'buttonIcon'>;
  pinControl: Icons<'checkmark' | 'backspace'>;
  packshot: Icons<'moreInfo' | 'play' | 'check' | 'delete' | 'cancel'>;
  epg: Icons<'chevronRight' | 'filter' | 'calendar'> &
    Record<'portraitChannelView' | 'portraitTimeView', ImageIcon>;
  common: Icons<'modalClose' | 'dropdownExpand' | 'arrowUp' | 'arrowDown'>;
  account: Icons<'user' | 'subscriptions' | 'parentalControl' | 'signin'>;
  chromecast: Icons<
    | 'tv'
    | 'volumeUp'
    | 'volumeOff'
    | 'volumeDown'
    | 'castConnected'
    | 'skipPrev'
    | 'related'
    | 'subtitles'
    | 'seekForward'
    | 'seekBackward'
  >;
}
