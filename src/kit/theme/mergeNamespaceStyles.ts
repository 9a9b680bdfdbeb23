import type { KitTheme, StyleMap } from './kitTheme';
import { getSizeBucket } from './layoutWidth';
import { StyleSheet } from './styleSheet';
import { createThemeCache } from './themeCache';

export type StylesInput = StyleMap | StyleMap[];

/** Distinct combinations of component, caller's styles and width bucket kept for a theme. */
const MERGE_CACHE_LIMIT = 300;
/** Texts of style inputs that outlive a draw, so that a constant sheet is written out once. */
const textOfInput = new WeakMap<StylesInput, string>();

function serialise(styles: StylesInput | undefined): string {
  if (!styles) {
    return '';
  }
  let text = textOfInput.get(styles);
  if (text === undefined) {
    text = JSON.stringify(styles);
    textOfInput.set(styles, text);
  }
  return text;
}

export function flattenAndCreateStyleSheet(styles: StyleMap): StyleMap {
  return Object.fromEntries(
    Object.entries(styles).map(([slot, style]) => [slot, StyleSheet.flatten(style as never)]),
  );
}

function createStyleSheet(styles: StylesInput): StyleMap {
  return flattenAndCreateStyleSheet(Array.isArray(styles) ? Object.assign({}, ...styles) : styles);
}

export function createFlatArray(...styles: unknown[]): unknown[] {
  return styles.flat();
}

function merge(
  themeStyles: StyleMap | undefined,
  inputStyles: StylesInput | undefined,
): StyleMap | undefined {
  if (!themeStyles || !inputStyles) {
    const only = themeStyles ?? inputStyles;
    return only && createStyleSheet(only);
  }
  const fromTheme = createStyleSheet(themeStyles);
  const fromInput = createStyleSheet(inputStyles);
  return Object.fromEntries(
    Object.entries(fromTheme).map(([slot, style]) => [
      slot,
      slot in fromInput ? createFlatArray(style, fromInput[slot]) : createFlatArray(style),
    ]),
  );
}

const cachedStyles = createThemeCache<StyleMap | undefined>(MERGE_CACHE_LIMIT);

/**
 * A component's styles from the theme with those of its user over them, slot by slot.
 * Equal inputs get the identical result until theme or width bucket change.
 */
export function mergeNamespaceStyles(
  theme: KitTheme | undefined,
  inputStyles: StylesInput | undefined,
  namespace: string,
  sizeBucket: string = getSizeBucket(),
): StyleMap | undefined {
  const themeStyles = theme?.components?.[namespace];
  if (!themeStyles && !inputStyles) {
    return undefined;
  }
  const key = [namespace, sizeBucket, serialise(inputStyles)].join('\n');
  return cachedStyles(theme, key, () => merge(themeStyles, inputStyles));
}
