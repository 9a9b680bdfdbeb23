/*
 * Gathers plain values that controls share, and derives the two lists of half hours from one
 * builder, so that a position means the same time in both.
 */
import { MINUTE, SECOND } from '@/base/time/units';
import { ANDROID, ANDROID_TV, FIRE_TV, IOS, TVOS, WEB } from './platformConstants';

export { MINUTE, MINUTE as MINUTE_IN_MS };

export const BLOCK_TV_FOCUS = 'BLOCK';
export const EVENT_TV_UPDATE_FOCUS = 'focusableItemNeedsFocusUpdate';

/** Width over height, and back from each ratio to its name. */
export const PACKSHOT_ASPECT_RATIOS = {
  LANDSCAPE: 1.77,
  PORTRAIT: 0.7555,
  1.77: 'LANDSCAPE',
  0.7555: 'PORTRAIT',
} as const;

export const ORIENTATIONS = { LANDSCAPE: 'landscape', PORTRAIT: 'portrait' } as const;
export const DVR_POINTS = { START: 'start', END: 'end' } as const;
export const TV_REMOTE_CONTROLLER_DIRECTIONS = {
  LEFT: 'left',
  RIGHT: 'right',
  UP: 'up',
  DOWN: 'down',
} as const;

const HALF_HOURS = 48;

/** Midnight has no text: its place stands for "no time chosen". */
const listHalfHours = (write: (hour: number, minutes: string) => string): readonly string[] =>
  Array.from({ length: HALF_HOURS }, (_, index) =>
    index === 0 ? '' : write(Math.floor(index / 2), index % 2 ? '30' : '00'),
  );

/**
 * Place 3 gives hour 1 and an odd index, hence '01:30'.
 */
export const TIME_24H_30_MIN_INTERVALS = listHalfHours(
  (hour, minutes) => `${String(hour).padStart(2, '0')}:${minutes}`,
);
/**
 * The remainder is 0 at hours 0 and 12, and `|| 12` turns it into 12: place 1 reads '12:30 AM',
 * place 24 '12:00 PM'.
 */
export const TIME_12H_30_MIN_INTERVALS = listHalfHours(
  (hour, minutes) => `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`,
);

export const NUMBER_OF_PIN_INPUTS = 4;
export const RESET_TIME = -1;
export const THIRTY_SECONDS = 30 * SECOND;
export const CLEENG_OPERATION_BUFFER_TIME = 3 * MINUTE;
/**
 * The global flag makes test() and exec() remember a position between calls on this shared object;
 * replace() starts anew each time.
 */
export const allExceptNumbersRegex = /\D+/g;

export const Platform = {
  generic: 'generic',
  ios: IOS,
  tvos: TVOS,
  android: ANDROID,
  androidtv: ANDROID_TV,
  firetv: FIRE_TV,
  web: WEB,
} as const;
