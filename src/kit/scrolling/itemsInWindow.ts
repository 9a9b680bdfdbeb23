/** From the first to behind the last index. */
export interface IndexRange {
  first: number;
  last: number;
}

/** Items of one size that lie in a window, with `extra` more on each side. */
export function getItemsInWindow(
  offset: number,
  windowSize: number,
  itemSize: number,
  count: number,
  extra = 0,
): IndexRange {
  const first = Math.min(Math.max(Math.floor(offset / itemSize) - extra, 0), count);
  const last = Math.min(Math.ceil((offset + windowSize) / itemSize) + extra, count);
  return { first, last: Math.max(first, last) };
}
