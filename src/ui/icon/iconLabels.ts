import type { IconName } from '@/base/constants/icons';
import { TOLVA_SUPPORTED_LANGUAGES } from '@/base/constants/languages';
import { appI18n } from '@/base/translations';

/** In the order of `TOLVA_SUPPORTED_LANGUAGES`. */
type Names = readonly [english: string, slovak: string, czech: string];

const back: Names = ['Back', 'Späť', 'Zpět'];
const cancel: Names = ['Cancel', 'Zrušiť', 'Zrušit'];
const close: Names = ['Close', 'Zavrieť', 'Zavřít'];
const remove: Names = ['Delete', 'Vymazať', 'Smazat'];
const info: Names = ['Information', 'Informácie', 'Informace'];
const play: Names = ['Play', 'Prehrať', 'Přehrát'];
const record: Names = ['Record', 'Nahrať', 'Nahrát'];
const reset: Names = ['Reset', 'Obnoviť', 'Obnovit'];
const settings: Names = ['Settings', 'Nastavenia', 'Nastavení'];
const addFavourite: Names = ['Add to favourites', 'Pridať medzi obľúbené', 'Přidat mezi oblíbené'];
const removeFavourite: Names = [
  'Remove from favourites',
  'Odobrať z obľúbených',
  'Odebrat z oblíbených',
];
const showPassword: Names = ['Show password', 'Zobraziť heslo', 'Zobrazit heslo'];
const guide: Names = ['TV guide', 'TV program', 'TV program'];
const castToTv: Names = ['Play on a TV', 'Prehrať v televízore', 'Přehrát v televizoru'];

/**
 * What a press on an icon does, for screen readers. The back end has no texts for most of these, and
 * some icons stand on pages that open before its texts are there.
 */
const NAMES: Partial<Record<IconName | 'clear', Names>> = {
  alarm: ['Reminder', 'Pripomienka', 'Připomínka'],
  arrow_left: back,
  arrow_right: ['Next', 'Ďalej', 'Další'],
  cancel,
  cast: castToTv,
  cast_appletv: castToTv,
  /** A cross that empties its field. */
  clear: ['Clear', 'Vymazať', 'Vymazat'],
  close,
  close_grey: close,
  copy_solid: ['Copy', 'Kopírovať', 'Kopírovat'],
  delete: remove,
  delete_blue: remove,
  download: ['Download', 'Stiahnuť', 'Stáhnout'],
  drag_handle: ['Move', 'Presunúť', 'Přesunout'],
  dropdown: ['Choose', 'Vybrať', 'Vybrat'],
  edit: ['Edit', 'Upraviť', 'Upravit'],
  favorite_off: addFavourite,
  favorite_on: removeFavourite,
  favorite_on_grey: removeFavourite,
  filter: ['Filter', 'Filter', 'Filtr'],
  fullscreen_enter: ['Full screen', 'Na celú obrazovku', 'Na celou obrazovku'],
  fullscreen_exit: ['Leave full screen', 'Ukončiť celú obrazovku', 'Ukončit celou obrazovku'],
  info,
  info_circle: info,
  info_circle_filled: info,
  live_tv: ['Back to live', 'Späť na živé vysielanie', 'Zpět na živé vysílání'],
  lock: ['Unlock', 'Odomknúť', 'Odemknout'],
  menu: ['Menu', 'Menu', 'Menu'],
  menu_close: close,
  miniplayer: ['Small player', 'Malý prehrávač', 'Malý přehrávač'],
  nav_settings: settings,
  nav_tvguide: guide,
  password_invisible: showPassword,
  password_visible: showPassword,
  play_arrow: play,
  play_arrow_player: play,
  play_circle: play,
  player_forward_30: ['Forward 30 seconds', 'O 30 sekúnd dopredu', 'O 30 sekund vpřed'],
  player_next: ['Next', 'Ďalšie', 'Další'],
  player_pause: ['Pause', 'Pozastaviť', 'Pozastavit'],
  player_play: play,
  player_previous: ['Previous', 'Predchádzajúce', 'Předchozí'],
  player_record: record,
  player_record_on: ['Stop recording', 'Zastaviť nahrávanie', 'Zastavit nahrávání'],
  player_rewind_30: ['Back 30 seconds', 'O 30 sekúnd späť', 'O 30 sekund zpět'],
  push_to_tv: castToTv,
  record_delete: remove,
  record_series: ['Record series', 'Nahrať seriál', 'Nahrát seriál'],
  reset,
  reset_solid: reset,
  search: ['Search', 'Hľadať', 'Hledat'],
  subtitles: ['Audio and subtitles', 'Zvuk a titulky', 'Zvuk a titulky'],
  tv_guide: guide,
  volume: ['Louder', 'Hlasnejšie', 'Hlasněji'],
  volume_mute: ['Quieter', 'Tichšie', 'Tišeji'],
};

/** In the app's language. An icon without an action of its own is called by its name. */
export function getIconLabel(name: string): string {
  const names = Object.hasOwn(NAMES, name) ? NAMES[name as keyof typeof NAMES] : undefined;
  const column = Math.max(0, TOLVA_SUPPORTED_LANGUAGES.indexOf(appI18n.language));
  return names?.[column] ?? name.replaceAll('_', ' ');
}
