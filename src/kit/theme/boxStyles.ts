/*
 * Builds React Native styles for side margins and corner radii. Margins carry media entries beside
 * a plain value, which holds where no entry matches. Radii are looked up in the theme by element
 * key and converted for the platform.
 */
import type { DimensionValue, ViewStyle } from 'react-native';
import { isFactorTv, isPlatformAndroidtv, isPlatformWeb } from '../runtime/flags';
import type { ElementKey, KitElements } from './kitTheme';
import { Ratio } from './ratio';

/** Side margins of the three narrower width buckets; above them the caller's value holds. */
const SIDE_MARGINS = [
  ['@media (max-width: 800px)', 20],
  ['@media (min-width: 801px) and (max-width: 1200px)', 32],
  ['@media (min-width: 1201px) and (max-width: 1600px)', 48],
] as const;

export function getMargins(
  property: 'margin' | 'padding' = 'margin',
  value: DimensionValue = '4%',
  noMedia = false,
): ViewStyle {
  const sides = (size: DimensionValue): ViewStyle => ({
    [`${property}Left`]: size,
    [`${property}Right`]: size,
  });
  // At a width of 1000 the second entry gives 32 a side; at 1700 none matches and '4%' stays.
  const entries = noMedia ? [] : SIDE_MARGINS.map(([query, size]) => [query, sides(size)]);
  return { ...Object.fromEntries(entries), ...sides(value) };
}

/**
 * One record shared by all calls without a usable radius, so callers must not write to it.
 */
const SQUARE: ViewStyle = {};

export function getBorderRadius(
  elements: KitElements | null | undefined,
  key: ElementKey | undefined,
): ViewStyle {
  const value = key && elements?.[key]?.value;
  if (!value) {
    return SQUARE;
  }
  // Browsers take the value with its unit; elsewhere "8px" has to become the number 8.
  if (isPlatformWeb) {
    return { borderRadius: value };
  }
  const radius = Number.parseInt(String(value), 10);
  if (Number.isNaN(radius)) {
    return SQUARE;
  }
  if (isPlatformAndroidtv) {
    const scaled = Ratio(radius);
    return {
      borderTopLeftRadius: scaled,
      borderTopRightRadius: scaled,
      borderBottomLeftRadius: scaled,
      borderBottomRightRadius: scaled,
    };
  }
  return { borderRadius: isFactorTv ? Ratio(radius) : radius };
}
