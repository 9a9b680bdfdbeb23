export { getBorderRadius, getMargins } from './boxStyles';
export { DEFAULT_BREAKPOINTS } from './breakpoints';
export { getFont } from './getFont';
export type { FontVariantName, KitColors, KitTheme, StyleMap, ThemeIconSpec } from './kitTheme';
export { mockTheme } from './mockTheme';
export { Ratio } from './ratio';
export { readTheme, type ThemeReading } from './readTheme';
export { addToSchema, schemaFromDefaultStyles } from './schema';
export { initialize, StyleSheet } from './styleSheet';
export {
  KitThemeProvider,
  KitThemeProvider as Theme,
  ThemeContext,
  type ThemeContextValue,
  useTheme,
} from './ThemeContext';
export { withTheme } from './withTheme';
