/*
 * Holds the palettes that scenes paint with, and derives further colours from them. A scene
 * receives one Grade through its canvas, takes some colours directly and asks layerColour for
 * those of its layers. That function runs from a paler far colour through far to near, in two
 * halves that meet at depth 0.5: depths 0.25 and 0.75 both pass a share of 0.5 to mix, but between
 * different pairs. blendGrades makes a new palette out of two.
 */
import { mix } from '../drawing/colour.ts';

/** The colours of one light: the same scene looks like another place in another grade. */
export interface Grade {
  /**
   * Where the sky gradient of a street begins, at the top edge.
   */
  high: string;
  middle: string;
  /**
   * The glow near the horizon; layerColour also mixes it into the farthest layers, so they fade
   * into the haze.
   */
  low: string;
  /** Sun, moon, lamps. */
  light: string;
  /** What lies far away and what lies close. */
  far: string;
  /**
   * The darkest ground tone, which scenes often darken further for figures and foregrounds.
   */
  near: string;
  /**
   * For small things that should stand out, such as roofs, signs or a car.
   */
  accent: string;
  /**
   * Left out for day. Scenes read it to choose stars and to light more windows.
   */
  isNight?: boolean;
}

/**
 * Checking with satisfies makes sure that each entry is a full Grade, yet keeps the exact keys,
 * from which GradeName is built. An annotation of Record would widen that type to any string.
 */
export const GRADES = {
  golden: {
    high: '#3f6f94',
    middle: '#e3a86b',
    low: '#ffd98c',
    light: '#fff3cf',
    far: '#c98f6a',
    near: '#2a1f33',
    accent: '#e8553a',
  },
  dawn: {
    high: '#5a7fb5',
    middle: '#f0b7a4',
    low: '#ffe3c2',
    light: '#fffaf0',
    far: '#a8a4c4',
    near: '#27344f',
    accent: '#ef7d57',
  },
  dusk: {
    high: '#231f4f',
    middle: '#a1446f',
    low: '#ff9a66',
    light: '#ffe2b0',
    far: '#8a4a78',
    near: '#150f2b',
    accent: '#ffb347',
  },
  ember: {
    high: '#3a0f26',
    middle: '#b8352f',
    low: '#ff9440',
    light: '#ffe6a8',
    far: '#9a3a35',
    near: '#1d0a15',
    accent: '#ffd166',
  },
  teal: {
    high: '#06222e',
    middle: '#126a72',
    low: '#7cc6a9',
    light: '#f4f7d0',
    far: '#2f7f80',
    near: '#04161f',
    accent: '#ff8a4c',
  },
  meadow: {
    high: '#4fa3c7',
    middle: '#a6dbd0',
    low: '#f5f3c8',
    light: '#fffdf0',
    far: '#8fc2a0',
    near: '#1f5a48',
    accent: '#ff7a59',
  },
  arctic: {
    high: '#2a4d77',
    middle: '#8fb7d3',
    low: '#eaf3f5',
    light: '#ffffff',
    far: '#9fbcd2',
    near: '#16324f',
    accent: '#e4572e',
  },
  mist: {
    high: '#6e8a8c',
    middle: '#b3c2b5',
    low: '#ece6d2',
    light: '#fffbea',
    far: '#a3b3a8',
    near: '#1e2f2e',
    accent: '#c8553d',
  },
  midnight: {
    high: '#050a1f',
    middle: '#12264f',
    low: '#3c5d94',
    light: '#e8f0ff',
    far: '#2a4373',
    near: '#040815',
    accent: '#ffc857',
    isNight: true,
  },
  violet: {
    high: '#120a2e',
    middle: '#43207a',
    low: '#c65bb0',
    light: '#ffe3f7',
    far: '#5f3591',
    near: '#0c061f',
    accent: '#4fe0d2',
    isNight: true,
  },
  emerald: {
    high: '#03161a',
    middle: '#0d4a45',
    low: '#5fae7f',
    light: '#eaffd8',
    far: '#1d6257',
    near: '#021011',
    accent: '#ffd166',
    isNight: true,
  },
  noir: {
    high: '#0c1017',
    middle: '#27323f',
    low: '#73828c',
    light: '#f2ead8',
    far: '#3e4c59',
    near: '#07090d',
    accent: '#d9412f',
    isNight: true,
  },
  sand: {
    high: '#4a8fa8',
    middle: '#f2cf9b',
    low: '#fbe6bd',
    light: '#fffaf0',
    far: '#e0ab72',
    near: '#7a3b24',
    accent: '#c4432b',
  },
  candy: {
    high: '#5bb8e8',
    middle: '#a9e0f2',
    low: '#fff0c9',
    light: '#fff7b8',
    far: '#8fd19e',
    near: '#2c8f7b',
    accent: '#ff6b6b',
  },
  peach: {
    high: '#ff9e7d',
    middle: '#ffc9a3',
    low: '#fff0d4',
    light: '#fffdf5',
    far: '#f5a08a',
    near: '#7b3f61',
    accent: '#2fa8a0',
  },
} satisfies Record<string, Grade>;

export type GradeName = keyof typeof GRADES;

/** A small turn towards a neighbour, so that two pictures in one grade still differ. */
export function blendGrades(main: Grade, other: Grade, share: number): Grade {
  // The copy keeps the shared entry of GRADES unchanged. It also carries over isNight from the
  // main grade, since a flag cannot be mixed: night blended with a day grade stays night.
  const blended = { ...main };
  // A colour added to Grade must be added here too, or it would stay that of the main grade.
  for (const key of ['high', 'middle', 'low', 'light', 'far', 'near', 'accent'] as const) {
    blended[key] = mix(main[key], other[key], share);
  }
  return blended;
}

/** The colour of a layer: 0 far away, 1 right in front. */
export const layerColour = ({ low, far, near }: Grade, depth: number) =>
  depth < 0.5 ? mix(mix(far, low, 0.35), far, depth * 2) : mix(far, near, depth * 2 - 1);
