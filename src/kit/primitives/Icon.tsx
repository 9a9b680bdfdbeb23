import { findIconFont } from '../runtime/fonts';
import type { GlyphProps } from '../runtime/iconFonts';

export interface ZindarsIconProps extends GlyphProps {
  /** Key of a registered icon font; an unknown font or glyph draws nothing. */
  font: string;
}

const NO_STYLE = {};

export function ZindarsIcon({
  font,
  name,
  color = '#000',
  size,
  style = NO_STYLE,
  testID = '',
}: ZindarsIconProps) {
  const Glyph = findIconFont(font);
  if (!Glyph || Glyph.hasIcon?.(name) === false) {
    return null;
  }
  return <Glyph style={style} name={name} size={size} color={color} testID={testID} />;
}
