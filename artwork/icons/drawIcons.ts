import { COLOURS } from '../drawing/brand.ts';
import { ICON_PLANS, type IconPlan } from './iconPlan.ts';
import { glyphBody, ICON_FIELD } from './iconSet.ts';
import { OWN_ICONS } from './ownIcons.ts';
import { writePicture } from './writePicture.ts';

/** Three pixels for each point at the usual size of 32 points. */
const USUAL_PIXELS = 96;
const LARGE_PIXELS = 288;
const PALETTE = 64;

function iconBody({ glyph, own, colour = COLOURS.white, zoom = 1, isMirrored }: IconPlan): string {
  const art = own ? OWN_ICONS[own] : glyphBody(glyph ?? '');
  const middle = ICON_FIELD / 2;
  const scale = `scale(${isMirrored ? -zoom : zoom} ${zoom})`;
  return `<g color="${colour}" transform="translate(${middle} ${middle}) ${scale} translate(${-middle} ${-middle})">${art}</g>`;
}

export async function drawIcons(): Promise<void> {
  for (const [name, plan] of Object.entries(ICON_PLANS)) {
    const size = plan.isLarge ? LARGE_PIXELS : USUAL_PIXELS;
    await writePicture({
      file: `runtime/${name}.png`,
      width: size,
      height: size,
      field: [ICON_FIELD, ICON_FIELD],
      body: iconBody(plan),
      colours: PALETTE,
    });
  }
}
