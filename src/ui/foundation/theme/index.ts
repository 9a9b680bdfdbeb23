export type { FontVariantName, KitColors, KitTheme, ThemeIconSpec } from './kitTheme';
export { mockTheme } from './mockTheme';
export { readTheme, type ThemeReading } from './readTheme';
export { KitThemeProvider, KitThemeProvider as Theme, ThemeContext, type ThemeContextValue, useTheme } from './ThemeContext';
