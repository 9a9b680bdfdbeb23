import { type GlyphComponent, ICON_FONTS } from './iconFonts';

const fonts = new Map<string, GlyphComponent>();

export function registerIconFont(key: string, component: GlyphComponent): void {
  fonts.set(key, component);
}

export function findIconFont(key: string): GlyphComponent | undefined {
  return fonts.get(key);
}

/** The fonts that the kit brings; the app draws them without having started the kit. */
export function registerIconFonts(): void {
  for (const [key, component] of Object.entries(ICON_FONTS)) registerIconFont(key, component);
}
registerIconFonts();
