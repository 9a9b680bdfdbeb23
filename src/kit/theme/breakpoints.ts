/**
 * Finds the named size bucket of a width. The default buckets are listed and sorted by upper edge
 * once at load, and the search takes the first that fits, so the order decides the result. Each
 * check also sees the next bucket, because the last one has no successor to end it.
 */
export interface WidthBucket {
  minWidth?: number;
  maxWidth?: number;
}

export interface NamedBucket {
  key: string;
  value: WidthBucket;
}

export const DEFAULT_BREAKPOINTS = {
  small: { maxWidth: 800 },
  medium: { minWidth: 801, maxWidth: 1200 },
  large: { minWidth: 1201, maxWidth: 1600 },
  xl: { minWidth: 1601 },
} satisfies Record<string, WidthBucket>;

export function isEmptyString(value: unknown): boolean {
  return typeof value !== 'string' || value === '';
}

export function transformToArray(buckets: Record<string, WidthBucket>): NamedBucket[] {
  return Object.entries(buckets).map(([key, value]) => ({ key, value }));
}

/**
 * A bucket without a maximum sorts by its minimum: xl counts as 1601 and follows large at 1600.
 */
const upperEdge = ({ value }: NamedBucket) => value.maxWidth || value.minWidth || 0;

/** Sorts in place and returns the list. */
export function sortSizeBuckets(buckets: NamedBucket[]): NamedBucket[] {
  return buckets.sort((a, b) => upperEdge(a) - upperEdge(b));
}

export function isInCorrectBucket(
  width: number,
  bucket: WidthBucket,
  nextBucket?: WidthBucket,
): boolean {
  // The last bucket takes whatever the earlier ones refused, so 1700 ends in xl without a look at
  // its bounds.
  if (!nextBucket) {
    return true;
  }
  const { minWidth, maxWidth } = bucket;
  if (minWidth && maxWidth) {
    return minWidth <= width && width <= maxWidth;
  }
  if (maxWidth) {
    return width <= maxWidth;
  }
  if (minWidth) {
    return width >= minWidth && (!nextBucket.minWidth || width < nextBucket.minWidth);
  }
  throw new Error('missing either "minWidth" or "maxWidth"');
}

const ORDERED_BUCKETS = sortSizeBuckets(transformToArray(DEFAULT_BREAKPOINTS));

export function bucketOfWidth(width: number): string {
  const found = ORDERED_BUCKETS.find(({ value }, index) =>
    isInCorrectBucket(width, value, ORDERED_BUCKETS[index + 1]?.value),
  );
  return found?.key ?? 'default';
}
