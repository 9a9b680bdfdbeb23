import { BRAND } from '../drawing/brand.ts';
import type { Drawing } from '../drawing/render.ts';
import type { IconPlan } from './iconPlan.ts';
import { glyphBody, ICON_FIELD } from './iconSet.ts';
import { OWN_ICONS } from './ownIcons.ts';

/** Three pixels for each point at the usual size of 32 points. */
const USUAL_PIXELS = 96;
const LARGE_PIXELS = 288;

export function drawIcon(plan: IconPlan): Drawing {
  const { glyph, own, colour = BRAND.white, zoom = 1, isMirrored, isLarge } = plan;
  const art = own ? OWN_ICONS[own] : glyphBody(glyph ?? '');
  const middle = ICON_FIELD / 2;
  const scale = `scale(${isMirrored ? -zoom : zoom} ${zoom})`;
  return {
    width: ICON_FIELD,
    height: ICON_FIELD,
    body: `<g color="${colour}" transform="translate(${middle} ${middle}) ${scale} translate(${-middle} ${-middle})">${art}</g>`,
    usualWidth: isLarge ? LARGE_PIXELS : USUAL_PIXELS,
    isTransparent: true,
  };
}
