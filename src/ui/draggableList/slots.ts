/** A row on its way: taken from one place, over another. */
export interface Lift {
  from: number;
  to: number;
}

/** Where a row stands while another one is on its way. */
export function findSlot(index: number, lift: Lift | undefined): number {
  if (!lift) return index;
  const { from, to } = lift;
  if (index === from) return to;
  if (from < index && index <= to) return index - 1;
  if (to <= index && index < from) return index + 1;
  return index;
}

export const clamp = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(value, most));

/** A row this near to an edge (part of the list's height) makes the list scroll. */
const EDGE = 0.05;
/** Points in a second for a row at the edge; one that is pulled beyond it scrolls faster. */
const SCROLL_SPEED = 400;
const MOST_HASTE = 5;

/** How fast the list scrolls for the row that is dragged, up below 0. */
export function findScrollSpeed(top: number, rowHeight: number, listHeight: number): number {
  const edge = listHeight * EDGE;
  const above = edge - top;
  const below = top + rowHeight - (listHeight - edge);
  const depth = Math.max(above, below);
  if (depth <= 0 || edge === 0) return 0;
  const haste = Math.min(0.5 + depth / rowHeight, MOST_HASTE);
  return (above > below ? -1 : 1) * SCROLL_SPEED * haste;
}
