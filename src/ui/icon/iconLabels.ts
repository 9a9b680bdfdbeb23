import { t } from '@/base/translations';

/** What a press on an icon does, for screen readers. */
const LABEL_KEYS = new Map([
  ['arrow_left', 'COMMON.BACK'],
  ['cancel', 'COMMON.CANCEL'],
  ['close', 'COMMON.CLOSE'],
  ['close_grey', 'COMMON.CLOSE'],
  ['delete', 'COMMON.DELETE'],
  ['delete_blue', 'COMMON.DELETE'],
  ['edit', 'COMMON.EDIT'],
  ['filter', 'COMMON.FILTER'],
  ['info', 'COMMON.INFO'],
  ['info_circle', 'COMMON.INFO'],
  ['info_circle_filled', 'COMMON.INFO'],
  ['menu_close', 'COMMON.CLOSE'],
  ['play_arrow', 'COMMON.PLAY'],
  ['play_arrow_player', 'COMMON.PLAY'],
  ['play_circle', 'COMMON.PLAY'],
  ['player_play', 'COMMON.PLAY'],
  ['player_record', 'COMMON.RECORD'],
  ['record_delete', 'COMMON.DELETE'],
  ['subtitles', 'COMMON.SUBTITLES'],
]);

/** An icon without a text of its own is called by its name: "player pause". */
export function getIconLabel(name: string): string {
  const key = LABEL_KEYS.get(name);
  const text = key ? t(key) : '';
  return text && text !== key ? text : name.replaceAll('_', ' ');
}
