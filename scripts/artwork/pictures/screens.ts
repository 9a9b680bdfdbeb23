/*
 * Draws the app's single pictures: splash screens, a background, notification grounds,
 * placeholders, a mask and a pair of app signs. Helper functions scale one layout to the sizes
 * they are given, while pictures with one size are written out as constants. Their bodies are SVG
 * text that is put together as soon as the module is loaded, and `SCREENS` hands the finished list
 * to whoever writes the files.
 */
import { rect } from '../../../demo/media/art/svg.ts';
import { COLOURS, mark, wordmark, wordmarkWidth } from '../brand.ts';
import { OWN_ICONS } from '../ownIcons.ts';
import type { Picture } from '../writePicture.ts';
import { box, glow, icon, placed, shaded } from './parts.ts';
import { echoes, stage } from './stage.ts';

const VIOLET = '#5B2BB8';

/** Sign on its tile, as on the home screen of the device; x and y name its middle. */
export const tile = (x: number, y: number, size: number) =>
  shaded(
    [
      [0, COLOURS.accentLight],
      [0.5, COLOURS.accent],
      [1, '#A80057'],
    ],
    (fill) => box(x - size / 2, y - size / 2, size, size, size * 0.24, fill),
    [0, 0, 0.7, 1],
  ) + placed(mark(COLOURS.white), x - size * 0.34, y - size * 0.34, (size * 0.68) / 100);

function splash(file: string, width: number, height: number): Picture {
  // Measuring by the shorter side keeps the sign in proportion upright and lying: 900 by 1800
  // gives lettering of 112.5 and a tile of 225, 1600 by 1200 gives 150 and 300.
  const short = Math.min(width, height);
  const size = short * 0.125;
  // The point between tile and lettering, not the middle of either. On the 900 by 1800 splash y is
  // 846; the tile is centred above it at 744.75 and the wordmark is placed at 992.25.
  const [x, y] = [width / 2, height * 0.47];
  const body =
    stage(width, height, [
      { x: 0.5, y: 0.42, reach: 0.46, strength: 0.24 },
      { x: 0.95, y: 0.98, reach: 0.6, colour: VIOLET, strength: 0.22 },
    ]) +
    echoes(y - size * 0.7, Math.max(width * 1.25, height * 0.72), 0.3) +
    glow(x, y - size * 0.7, short * 0.34, COLOURS.accentLight, 0.3) +
    tile(x, y - size * 0.9, short * 0.25) +
    wordmark(size, x - wordmarkWidth(size) / 2, y + size * 1.3, COLOURS.accentLight);
  return { file, width, height, body, isOpaque: true };
}

const background: Picture = {
  file: 'runtime/images/background.jpg',
  width: 1600,
  height: 1600,
  body:
    stage(1600, 1600, [
      { x: 0.86, y: 0.05, reach: 0.62, strength: 0.2 },
      { x: 0.05, y: 0.95, reach: 0.6, colour: VIOLET, strength: 0.16 },
    ]) + echoes(420, 1750, 0.09),
};

/**
 * The planes reach past the right edge in both forms, since their length is at least 1.2 widths:
 * 1536 for 1080 by 1920, where the height decides, and 2304 for 1920 by 1200.
 */
function notice(file: string, width: number, height: number): Picture {
  const body =
    stage(width, height, [
      { x: 0.5, y: 0, reach: 0.62, strength: 0.34 },
      { x: 0.1, y: 1, reach: 0.5, colour: VIOLET, strength: 0.24 },
    ]) + echoes(height * 0.3, Math.max(width * 1.2, height * 0.8), 0.2);
  return { file, width, height, body };
}

/** Seen in tiles of other shapes too, so only the middle carries anything. */
function placeholder(file: string, width: number, height: number, glyph: string): Picture {
  // Glow and icon follow the shorter side, so they keep to the middle: at 640 by 360 the icon is
  // 93.6 large, at 480 by 720 it is 124.8.
  const short = Math.min(width, height);
  const body =
    shaded(
      [
        [0, '#2B2530'],
        [1, '#16121A'],
      ],
      (fill) => rect(0, 0, width, height, fill),
      [0, 0, 0.6, 1],
    ) +
    glow(width / 2, height / 2, short * 0.62, COLOURS.accent, 0.13) +
    icon(glyph, width / 2, height / 2, short * 0.26, '#6F6576');
  return { file, width, height, body, isOpaque: true, colours: 128 };
}

/** Laid over a slide whose picture fills the right 65%: the words stand on the dark left part. */
const mask: Picture = {
  file: 'runtime/images/mask.png',
  width: 1280,
  height: 40,
  body: shaded(
    [
      [0, '#000000', 1],
      [0.35, '#000000', 1],
      [0.42, '#000000', 0.86],
      [0.5, '#000000', 0.52],
      [0.58, '#000000', 0.22],
      [0.67, '#000000', 0.05],
      [0.74, '#000000', 0],
    ],
    (fill) => rect(0, 0, 1280, 40, fill),
    [0, 0, 1, 0],
  ),
};

/** The partner's app beside ours, for a line that tells where a film will open. */
const partnerApps: Picture = {
  file: 'runtime/images/Apps.png',
  width: 288,
  height: 120,
  body:
    tile(60, 60, 112) +
    icon('arrow-forward-rounded', 144, 60, 44, COLOURS.quiet) +
    `<g color="${COLOURS.white}">${placed(OWN_ICONS.voyo, 168, 0, 5)}</g>`,
  colours: 64,
};

/**
 * The sizes given here fix the layout as well as the pixels, because the helpers derive their
 * measures from them.
 */
export const SCREENS: Picture[] = [
  splash('runtime/images/mobile-splash.png', 900, 1800),
  splash('runtime/images/tablet-splash.png', 1600, 1200),
  background,
  notice('runtime/simpleNotifications/notification_bcg_portrait.jpg', 1080, 1920),
  notice('runtime/simpleNotifications/notification_bcg_landscape.jpg', 1920, 1200),
  placeholder('runtime/images/vod-placeholder.png', 480, 720, 'movie-outline-rounded'),
  placeholder('runtime/images/tv-placeholder.png', 640, 360, 'live-tv-outline-rounded'),
  mask,
  partnerApps,
];
