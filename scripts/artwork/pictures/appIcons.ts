import { rect } from '../../../demo/media/art/svg.ts';
import { COLOURS, mark } from '../brand.ts';
import type { Picture } from '../writePicture.ts';
import { glow, placed, shaded } from './parts.ts';
import { tile } from './screens.ts';

const SIZE = 1024;

const ground = shaded(
  [
    [0, COLOURS.accentLight],
    [0.5, COLOURS.accent],
    [1, '#A80057'],
  ],
  (fill) => rect(0, 0, SIZE, SIZE, fill),
  [0, 0, 0.7, 1],
);

/** `share`: how much of the width the sign's field takes. */
const sign = (share: number, size = SIZE) =>
  placed(
    mark(COLOURS.white),
    (size * (1 - share)) / 2,
    (size * (1 - share)) / 2,
    (size * share) / 100,
  );

const square = (file: string, size: number, body: string, more?: Partial<Picture>): Picture => ({
  file: `app/${file}`,
  width: size,
  height: size,
  body,
  ...more,
});

/** Android cuts its icons down to the middle two thirds. */
const ADAPTIVE_SHARE = 0.46;

export const APP_ICONS: Picture[] = [
  square('icon.png', SIZE, ground + glow(280, 160, 700, '#ffffff', 0.16) + sign(0.66), {
    isOpaque: true,
    colours: 256,
  }),
  square('adaptive-foreground.png', SIZE, sign(ADAPTIVE_SHARE), { colours: 32 }),
  square('adaptive-background.png', SIZE, ground, { isOpaque: true, colours: 256 }),
  square('notification-icon.png', 96, sign(0.92, 96), { colours: 32 }),
  square('favicon.png', 192, tile(96, 96, 188), { colours: 128 }),
  square('splash-icon.png', 512, tile(256, 256, 380), { colours: 128 }),
];
