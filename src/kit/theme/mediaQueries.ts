import { use } from 'react';
import { Dimensions, type StyleProp } from 'react-native';
import { LayoutWidthContext } from './layoutWidth';

/** A style that may hold entries such as "@media (max-width: 800px)", whose styles win at that window width. */
export type MediaStyle<Style> = Style & { [query: `@media ${string}`]: Style };

const MEDIA_PREFIX = '@media';
const LIMIT = /(min|max)-?width:\s*(\d+)/gi;

interface Limits {
  min: number;
  max: number;
}

const limitsOfQuery = new Map<string, Limits>();

function parseQuery(query: string): Limits {
  let limits = limitsOfQuery.get(query);
  if (!limits) {
    limits = { min: 0, max: Number.POSITIVE_INFINITY };
    // Both spellings are in use: "max-width" as browsers write it, "maxWidth" as styles do.
    for (const [, side, value] of query.matchAll(LIMIT)) {
      limits[side?.toLowerCase() === 'min' ? 'min' : 'max'] = Number(value);
    }
    limitsOfQuery.set(query, limits);
  }
  return limits;
}

export function hasMediaEntries(style: unknown): boolean {
  if (Array.isArray(style)) {
    return style.some(hasMediaEntries);
  }
  if (typeof style !== 'object' || style === null) {
    return false;
  }
  for (const key in style) {
    if (key.startsWith(MEDIA_PREFIX)) {
      return true;
    }
  }
  return false;
}

type StyleRecord = Record<string, unknown>;

// Which entries apply depends on the width; a style keeps the answer for the last width it was asked for.
const resolved = new WeakMap<object, { width: number; style: StyleRecord }>();

function resolveRecord(style: StyleRecord, width: number): StyleRecord {
  const known = resolved.get(style);
  if (known?.width === width) {
    return known.style;
  }
  const plain: StyleRecord = {};
  const matching: unknown[] = [];
  for (const [key, value] of Object.entries(style)) {
    if (!key.startsWith(MEDIA_PREFIX)) {
      plain[key] = value;
      continue;
    }
    const { min, max } = parseQuery(key);
    if (min <= width && width <= max) {
      matching.push(value);
    }
  }
  const result = Object.assign(plain, ...matching);
  resolved.set(style, { width, style: result });
  return result;
}

/** The same style with its media entries laid over it or dropped, as the width asks. */
export function resolveMediaEntries<Style>(
  style: StyleProp<Style>,
  width: number,
): StyleProp<Style> {
  if (!hasMediaEntries(style)) {
    return style;
  }
  if (Array.isArray(style)) {
    return style.map((part) => resolveMediaEntries(part, width)) as StyleProp<Style>;
  }
  return resolveRecord(style as StyleRecord, width) as StyleProp<Style>;
}

/**
 * What the primitives draw with. Styles without media entries, nearly all of them, come back as they are
 * and cost neither a subscription nor a context read.
 */
export function useMediaStyle<Style>(style: StyleProp<Style>): StyleProp<Style> {
  if (!hasMediaEntries(style)) {
    return style;
  }
  // `use` may stand behind a condition.
  return resolveMediaEntries(style, use(LayoutWidthContext) ?? Dimensions.get('window').width);
}
