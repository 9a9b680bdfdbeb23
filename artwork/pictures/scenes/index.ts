/*
 * Ties the name of a scene to the function that draws it and to the colour grades listed for it.
 * The functions are stored, not called: a caller looks up an entry and hands its `draw` a canvas.
 * Nothing in the table checks that the canvas carries one of the listed grades; that match is up
 * to the caller.
 */
import type { Canvas } from '../canvas.ts';
import type { GradeName } from '../grades.ts';
import { balloons } from './balloons.ts';
import { skyline, street } from './city.ts';
import { castle, road } from './country.ts';
import { basketball, handball, iceHockey, tennis } from './courts.ts';
import { contours, space, village } from './fantasy.ts';
import { kitchen } from './kitchen.ts';
import { forest, lake, mountains } from './nature.ts';
import { pop, portrait, record } from './portrait.ts';
import { track } from './runners.ts';
import { quiz, stage } from './show.ts';
import { peloton, slope } from './sport.ts';
import { stadium } from './stadium.ts';
import { armchairs, newsroom } from './studio.ts';
import { feast } from './table.ts';
import { desert, garden, savannah } from './warmLands.ts';
import { harbour, lighthouse, pier, sailing } from './water.ts';

export interface Scene {
  draw: (canvas: Canvas) => string;
  /**
   * Grade names, not grades. Being readonly here, a list reached through this type cannot be
   * changed by the code that reads it.
   */
  grades: readonly GradeName[];
}

/**
 * The annotation is needed: without it the array would be typed as string[], and the table below
 * would reject it. Several scenes share this one array, so a change to it reaches all of them.
 */
const LANDSCAPE: GradeName[] = [
  'golden',
  'dawn',
  'dusk',
  'ember',
  'teal',
  'arctic',
  'mist',
  'midnight',
  'violet',
];
const SEA: GradeName[] = ['golden', 'dawn', 'dusk', 'ember', 'teal', 'arctic', 'midnight', 'peach'];
/**
 * Used as it stands by `street` and copied by `skyline`, which adds three more for ten in all. The
 * copy leaves this list unchanged.
 */
const NIGHT: GradeName[] = ['midnight', 'violet', 'noir', 'emerald', 'dusk', 'ember', 'teal'];

/**
 * Shared by the four scenes that are set in a sports hall.
 */
const HALL: GradeName[] = ['midnight', 'arctic', 'dusk', 'teal', 'violet'];

/**
 * `satisfies` checks the entries without widening the type of the table. A misspelt grade or a
 * draw function with the wrong signature fails to compile, and the keys are still known one by
 * one. Declared as Record<string, Scene> instead, the table would accept any string as a name.
 */
export const SCENES = {
  mountains: { draw: mountains, grades: LANDSCAPE },
  lake: { draw: lake, grades: LANDSCAPE },
  forest: {
    draw: forest,
    grades: ['golden', 'mist', 'teal', 'emerald', 'ember', 'meadow', 'noir'],
  },
  desert: { draw: desert, grades: ['sand', 'golden', 'ember', 'dusk', 'peach'] },
  savannah: { draw: savannah, grades: ['golden', 'ember', 'dusk', 'sand', 'peach'] },
  garden: { draw: garden, grades: ['meadow', 'dawn', 'candy', 'golden'] },
  lighthouse: { draw: lighthouse, grades: SEA },
  sailing: { draw: sailing, grades: SEA },
  harbour: {
    draw: harbour,
    grades: ['dawn', 'dusk', 'teal', 'mist', 'midnight', 'ember', 'golden'],
  },
  pier: { draw: pier, grades: SEA },
  skyline: { draw: skyline, grades: [...NIGHT, 'golden', 'dawn', 'arctic'] },
  street: { draw: street, grades: NIGHT },
  road: { draw: road, grades: ['golden', 'dusk', 'ember', 'sand', 'peach', 'teal', 'violet'] },
  castle: {
    draw: castle,
    grades: ['mist', 'dusk', 'golden', 'midnight', 'ember', 'teal', 'violet'],
  },
  stage: { draw: stage, grades: ['violet', 'midnight', 'dusk', 'ember', 'teal'] },
  newsroom: { draw: newsroom, grades: ['midnight', 'arctic', 'teal', 'violet', 'noir', 'dusk'] },
  armchairs: { draw: armchairs, grades: ['dusk', 'midnight', 'teal', 'golden', 'violet'] },
  quiz: { draw: quiz, grades: ['violet', 'midnight', 'dusk', 'teal', 'ember'] },
  stadium: { draw: stadium, grades: ['midnight', 'arctic', 'teal', 'dusk', 'violet'] },
  track: { draw: track, grades: ['golden', 'dawn', 'dusk', 'arctic', 'midnight'] },
  slope: { draw: slope, grades: ['arctic', 'dawn', 'dusk', 'golden', 'midnight'] },
  peloton: { draw: peloton, grades: ['golden', 'dawn', 'ember', 'meadow', 'peach', 'sand'] },
  feast: { draw: feast, grades: ['golden', 'dawn', 'meadow', 'peach', 'arctic', 'teal'] },
  tennis: { draw: tennis, grades: HALL },
  basketball: { draw: basketball, grades: HALL },
  iceHockey: { draw: iceHockey, grades: HALL },
  handball: { draw: handball, grades: HALL },
  kitchen: { draw: kitchen, grades: ['golden', 'dawn', 'meadow', 'peach', 'mist', 'sand'] },
  space: { draw: space, grades: ['violet', 'midnight', 'teal', 'dusk', 'ember', 'emerald'] },
  contours: {
    draw: contours,
    grades: ['teal', 'dusk', 'ember', 'golden', 'arctic', 'midnight', 'mist'],
  },
  balloons: { draw: balloons, grades: ['candy', 'meadow', 'peach'] },
  village: { draw: village, grades: ['midnight', 'violet', 'emerald', 'dusk'] },
  portrait: { draw: portrait, grades: LANDSCAPE },
  pop: { draw: pop, grades: ['candy', 'peach', 'meadow', 'sand', 'golden', 'dawn'] },
  record: { draw: record, grades: ['dusk', 'violet', 'peach', 'teal', 'golden', 'ember'] },
} satisfies Record<string, Scene>;

/**
 * Follows from the keys, so a new entry extends it, and removing one makes the code that still
 * uses the name fail to compile.
 */
export type SceneName = keyof typeof SCENES;
