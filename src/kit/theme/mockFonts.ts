/*
 * Expands a compact table into a full set of fonts for the four size buckets. A row describes one
 * variant, and each of its values is either shared by the buckets or given as a list of four.
 * `mockFonts` walks the buckets by index and picks the value at that position, filling in defaults
 * for what a row omits.
 */
import type { FontBucket, FontVariantName, KitFonts } from './kitTheme';

/**
 * The position here is the index into each list of four, so a reordering must change the lists
 * too.
 */
const BUCKETS: FontBucket[] = ['S', 'M', 'L', 'XL'];

/** One value for all size buckets, or one for each in the order S, M, L, XL. */
type PerBucket<Value> = Value | [Value, Value, Value, Value];

interface Row {
  size: PerBucket<number>;
  line: PerBucket<number>;
  weight: PerBucket<string>;
  transform?: PerBucket<string>;
  character?: PerBucket<number>;
  family?: PerBucket<string>;
}

const SANS = 'HK Grotesk';
const LAST_UPPERCASE: PerBucket<string> = ['none', 'none', 'none', 'uppercase'];
const BUTTON: Row = {
  size: [18, 18, 20, 32],
  line: [23, 23, 26, 40],
  weight: '700',
  transform: 'uppercase',
};

/**
 * Variants without a row are absent from the result, and `getFont` answers those with an empty
 * style.
 */
const ROWS: Partial<Record<FontVariantName, Row>> = {
  hero: { size: [34, 48, 64, 100], line: [40, 60, 79, 112], weight: '700' },
  h1: {
    size: [32, 32, 48, 80],
    line: [38, 38, 63, 104],
    weight: '700',
    family: ['Roboto', SANS, 'Roboto', SANS],
  },
  h2: { size: [24, 24, 32, 48], line: [32, 28, 42, 63], weight: '700' },
  h3: { size: [20, 20, 24, 39], line: [26, 26, 31, 51], weight: ['700', '700', '700', '600'] },
  h4: { size: [16, 16, 18, 30], line: [21, 21, 23, 39], weight: '700' },
  h5: {
    size: [13, 13, 15, 24],
    line: [17, 17, 20, 31],
    weight: '600',
    character: [-0.11, -0.11, -0.17, -0.21],
  },
  h6: { size: [12, 12, 13, 24], line: [16, 16, 17, 31], weight: '700', transform: 'uppercase' },
  body1: { size: [16, 16, 18, 28], line: [24, 24, 25, 40], weight: '500' },
  body2: { size: [15, 15, 16, 27], line: [20, 20, 23, 34], weight: '500' },
  primaryButton: BUTTON,
  secondaryButton: BUTTON,
  tertiaryButton: { size: [14, 14, 16, 24], line: [18, 18, 21, 30], weight: '600' },
  'menuItem-active': {
    size: [11, 13, 16, 32],
    line: [16, 16, 21, 42],
    weight: ['500', '500', '700', '700'],
    transform: LAST_UPPERCASE,
    character: [-0.3, 0, 0, 0],
  },
  'menuItem-inactive': {
    size: [11, 13, 16, 32],
    line: [16, 16, 21, 42],
    weight: ['500', '600', '600', '600'],
    transform: LAST_UPPERCASE,
  },
};

function pick<Value extends string | number>(value: PerBucket<Value>, bucket: number): Value {
  // For h5 in XL, index 3 picks size 24 from the list, while the plain weight '600' serves all
  // four buckets.
  return Array.isArray(value) ? (value[bucket] as Value) : value;
}

export function mockFonts(): KitFonts {
  // Built anew on each call, so a caller's changes don't reach the next set.
  const fonts: KitFonts = {};
  BUCKETS.forEach((bucket, index) => {
    fonts[bucket] = Object.fromEntries(
      Object.entries(ROWS).map(([variant, row]) => [
        variant,
        {
          family: pick(row.family ?? SANS, index),
          weight: pick(row.weight, index),
          style: 'normal',
          size: pick(row.size, index),
          character: pick(row.character ?? 0, index),
          line: pick(row.line, index),
          transform: pick(row.transform ?? 'none', index),
        },
      ]),
    );
  });
  return fonts;
}
