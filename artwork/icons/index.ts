// Draws every icon of the plan into platformAssets: `npm run icons`.
import { join } from 'node:path';
import { toPixels } from '../drawing/render.ts';
import { drawIcon } from './drawIcon.ts';
import { ICON_PLANS } from './iconPlan.ts';

const TARGET = join(import.meta.dirname, '../../platformAssets/runtime');
/** Few colours make small files, and an icon needs no more. */
const PALETTE = { palette: true, colours: 64, effort: 10, dither: 1 };

for (const [name, plan] of Object.entries(ICON_PLANS)) {
  const drawing = drawIcon(plan);
  await toPixels(drawing, drawing.usualWidth, drawing.usualWidth)
    .png(PALETTE)
    .toFile(join(TARGET, `${name}.png`));
}
