import { type GlyphComponent, ICON_FONTS } from './iconFonts';

const fonts = new Map<string, GlyphComponent>(Object.entries(ICON_FONTS));

export function registerIconFont(key: string, component: GlyphComponent): void {
  fonts.set(key, component);
}

export function findIconFont(key: string): GlyphComponent | undefined {
  return fonts.get(key);
}
