import type { Arrow } from './types';

export type Box = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;

/** Up and down lead to the next row, however far its nearest tile lies to the side. */
const WEIGHT_ASIDE = 0.1;
/** Neighbours may touch, or overlap by their borders. */
const OVERLAP = 4;

/** The box with its sides named as if the arrow pointed to the right. */
function turn({ left, right, top, bottom }: Box, arrow: Arrow) {
  switch (arrow) {
    case 'right':
      return { near: left, far: right, from: top, to: bottom };
    case 'left':
      return { near: -right, far: -left, from: top, to: bottom };
    case 'down':
      return { near: top, far: bottom, from: left, to: right };
    case 'up':
      return { near: -bottom, far: -top, from: left, to: right };
  }
}

/** Where an arrow key of a remote control leads from a box. */
export function findNextPlace<Place extends { box: Box }>(
  current: Box,
  places: readonly Place[],
  arrow: Arrow,
): Place | undefined {
  const own = turn(current, arrow);
  let best: { place: Place; distance: number } | undefined;
  for (const place of places) {
    const { near, from, to } = turn(place.box, arrow);
    const ahead = near - own.far;
    if (ahead < -OVERLAP) continue;
    const aside = Math.max(0, from - own.to, own.from - to);
    // Sideways the focus never leaves its row.
    if (aside > 0 && (arrow === 'left' || arrow === 'right')) continue;
    const distance = ahead + WEIGHT_ASIDE * aside;
    if (!best || distance < best.distance) best = { place, distance };
  }
  return best?.place;
}
