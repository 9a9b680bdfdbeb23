import { BRAND } from '../drawing/brand.ts';
import type { OWN_ICONS } from './ownIcons.ts';

export interface IconPlan {
  /** Name in the icon set. */
  glyph?: string;
  own?: keyof typeof OWN_ICONS;
  colour?: string;
  /** Enlarges a glyph that leaves much of its field empty. */
  zoom?: number;
  isMirrored?: boolean;
  /** Drawn large on some page, so it needs more pixels. */
  isLarge?: boolean;
}

const { accent, dim, gold, green, grey, link, red } = BRAND;

/** Packaged file below the folder of the packaged pictures, with what it shows. */
export const ICON_PLANS: Readonly<Record<string, IconPlan>> = {
  'icons/menu': { glyph: 'menu-rounded' },
  'icons/menu-close': { glyph: 'menu-open-rounded' },
  'icons/logo': { own: 'mark', colour: accent, isLarge: true },
  'icons/search': { glyph: 'search-rounded' },
  'icons/nav_account': { glyph: 'account-circle-outline' },
  'icons/nav_home': { glyph: 'home-outline-rounded' },
  'icons/nav_logo': { own: 'mark', colour: accent },
  'icons/nav_mycontent': { glyph: 'video-library-outline-rounded' },
  'icons/nav_settings': { glyph: 'settings-outline-rounded' },
  'icons/nav_tvguide': { glyph: 'live-tv-outline-rounded' },
  'icons/nav_videostore': { glyph: 'movie-outline-rounded' },
  'icons/filter': { glyph: 'tune-rounded' },
  'icons/icons-epg': { glyph: 'view-timeline-outline-rounded' },
  'icons/arrow_left': { glyph: 'arrow-back-ios-new-rounded' },
  'icons/arrow_right': { glyph: 'arrow-back-ios-new-rounded', isMirrored: true },
  'icons/close': { glyph: 'close-rounded' },
  'icons/play_circle': { glyph: 'play-circle-outline-rounded' },
  'icons/play_arrow_player': { glyph: 'play-arrow-rounded', zoom: 1.3, isLarge: true },
  'icons/play_arrow': { glyph: 'play-arrow-rounded', zoom: 1.15 },
  'icons/download': { glyph: 'download-rounded' },
  'icons/rent': { glyph: 'shopping-bag-outline' },
  'icons/star': { glyph: 'star-rounded', colour: gold, zoom: 1.15 },
  'icons/star_off': { glyph: 'star-rounded', colour: dim, zoom: 1.15 },
  'icons/favorite_on': { glyph: 'favorite-rounded', colour: accent },
  'icons/favorite_on_grey': { glyph: 'favorite-rounded', colour: grey },
  'icons/favorite_off': { glyph: 'favorite-outline-rounded' },
  'icons/player_record': { own: 'record' },
  'icons/player_record_on': { own: 'recordOn' },
  'icons/record_series': { own: 'recordSeries' },
  // Lies on white panels as well as on dark pages.
  'icons/delete': { glyph: 'delete-outline-rounded', colour: accent },
  'icons/delete_blue': { glyph: 'delete-outline-rounded', colour: link },
  'icons/archive': { glyph: 'history-rounded' },
  'icons/pin': { glyph: 'dialpad-rounded' },
  'icons/checkmark': { glyph: 'check-rounded' },
  'icons/confirm': { glyph: 'check-rounded', colour: accent },
  'icons/icons-info': { glyph: 'info-outline-rounded' },
  'icons/info_circle': { glyph: 'info-outline-rounded' },
  'icons/info_circle_filled': { glyph: 'info-rounded', isLarge: true },
  'icons/miniplayer': { glyph: 'picture-in-picture-alt-outline-rounded' },
  'icons/icons-lng': { glyph: 'subtitles-outline-rounded' },
  'icons/player_pause': { glyph: 'pause-rounded', zoom: 1.3, isLarge: true },
  'icons/player_play': { glyph: 'play-arrow-rounded', zoom: 1.3, isLarge: true },
  'icons/player_next': { glyph: 'skip-next-rounded', zoom: 1.2, isLarge: true },
  'icons/player_previous': { glyph: 'skip-previous-rounded', zoom: 1.2, isLarge: true },
  'icons/player_rewind_30sec': { glyph: 'replay-30-rounded', isLarge: true },
  'icons/player_forward_30sec': { glyph: 'forward-30-rounded', isLarge: true },
  'icons/push_to_tv': { own: 'pushToTv' },
  'icons/cast_chrome': { glyph: 'cast-outline-rounded' },
  'icons/cast_appletv': { glyph: 'airplay-outline-rounded', isLarge: true },
  'icons/dropdown': { glyph: 'keyboard-arrow-down-rounded', zoom: 1.2 },
  'icons/success': { glyph: 'check-circle-rounded', colour: green, isLarge: true },
  'icons/warning-yellow-transparent': {
    glyph: 'warning-outline-rounded',
    colour: gold,
    isLarge: true,
  },
  'icons/warning-yellow-black': { own: 'warningWithBlack', isLarge: true },
  'icons/error_red': { glyph: 'error-rounded', colour: red, isLarge: true },
  'icons/alarm_system': { glyph: 'alarm-outline-rounded' },
  'icons/visible': { glyph: 'visibility-outline-rounded' },
  'icons/invisible': { glyph: 'visibility-off-outline-rounded' },
  'icons/cancel': { glyph: 'cancel-rounded' },
  'icons/close_grey': { glyph: 'close-rounded', colour: grey },
  'icons/logged_in': { glyph: 'person-check-outline-rounded' },
  'icons/logged_out': { glyph: 'person-off-outline-rounded' },
  'icons/volume': { glyph: 'volume-up-outline-rounded' },
  'icons/volume_mute': { glyph: 'volume-off-outline-rounded' },
  'icons/edit': { glyph: 'edit-outline-rounded' },
  'icons/lock': { glyph: 'lock-outline' },
  'icons/drag_handle': { glyph: 'drag-handle-rounded' },
  'icons/copy_solid': { glyph: 'content-copy-rounded' },
  'icons/reset': { glyph: 'restart-alt-rounded' },
  'icons/reset_solid': { glyph: 'reset-settings-rounded' },
  'icons/device_smartphone': { glyph: 'phone-android-outline-rounded' },
  'icons/device_tablet': { glyph: 'tablet-outline-rounded' },
  'icons/laptop': { glyph: 'computer-outline-rounded' },
  'icons/tv': { glyph: 'tv-outline-rounded' },
  'icons/device-stb': { own: 'setTopBox' },
  'icons/devices': { glyph: 'devices-outline-rounded' },
  'icons/mobile_tablet_devices': { own: 'phoneAndTablet' },
  'icons/rotate_left': { glyph: 'replay-rounded' },
  'icons/rotate_right': { glyph: 'replay-rounded', isMirrored: true },
  'icons/fullscreen_enter': { glyph: 'fullscreen-rounded', zoom: 1.15 },
  'icons/fullscreen_exit': { glyph: 'fullscreen-exit-rounded', zoom: 1.15 },
  'icons/logo_VOYO': { own: 'voyo', isLarge: true },
  'icons/ornika': { own: 'operator', isLarge: true },
  'icons/store': { glyph: 'storefront-outline-rounded', isLarge: true },
  'icons/phoneNumber': { glyph: 'call-outline-rounded', isLarge: true },
  'icons/unlimited': { glyph: 'all-inclusive-rounded' },
  'icons/icons-live': { glyph: 'sensors-rounded' },
  'icons/blue_chevron_right': { glyph: 'chevron-right-rounded', colour: link, zoom: 1.25 },
  'images/tavelo-cinema-logo': { own: 'cinema', isLarge: true },
  'images/tavelo-kino-logo': { own: 'kino', isLarge: true },
};
