/** From the first to behind the last index. */
export interface IndexRange {
  first: number;
  last: number;
}

/**
 * Items of one size that can be seen in a window, with `extra` more on each side. Their number stays
 * the same on the way, so that the first and the last change together and the list is drawn once.
 */
export function getItemsInWindow(
  offset: number,
  windowSize: number,
  itemSize: number,
  count: number,
  extra = 0,
): IndexRange {
  const top = Math.floor(offset / itemSize);
  const first = Math.min(Math.max(top - extra, 0), count);
  const last = Math.min(top + Math.ceil(windowSize / itemSize) + 1 + extra, count);
  return { first, last: Math.max(first, last) };
}
