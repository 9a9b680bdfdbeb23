import { unloadAsync } from 'expo-font';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import type { ColorValue, StyleProp, TextProps, TextStyle } from 'react-native';
import { whenOnline } from '@/base/device';
import { isWebBased } from './buildValues';

export interface GlyphProps {
  name: string;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** Draws the glyphs of one icon font. */
export interface GlyphComponent {
  (props: GlyphProps): ReactNode;
  /** For fonts that know it at once; the others draw nothing for a name that they lack. */
  hasIcon?: (name: string) => boolean;
}

type IconSet = ComponentType<GlyphProps & TextProps> & {
  glyphMap: object;
  getFontFamily: () => string;
  loadFont: () => Promise<void>;
};

// A glyph is a letter of a private alphabet: a screen reader must not try to say it.
const SILENT: TextProps = isWebBased
  ? { 'aria-hidden': true }
  : { accessible: false, importantForAccessibility: 'no' };

/** Themes in the field name some glyphs as earlier editions of the fonts did. */
type EarlierName = (name: string) => string | undefined;

const sameName: EarlierName = () => undefined;

/** A font's table of names is large, so it comes with the first glyph that is drawn. */
class IconFont {
  iconSet: IconSet | undefined;
  private readonly importSet: () => Promise<{ default: unknown }>;
  private readonly earlierName: EarlierName;

  constructor(importSet: () => Promise<{ default: unknown }>, earlierName = sameName) {
    this.importSet = importSet;
    this.earlierName = earlierName;
  }

  async load(): Promise<IconSet> {
    if (this.iconSet) return this.iconSet;
    const iconSet = (await this.importSet()).default as IconSet;
    try {
      await iconSet.loadFont();
    } catch (error) {
      // Browsers keep a font that failed, and would not ask for it again.
      await unloadAsync(iconSet.getFontFamily());
      throw error;
    }
    this.iconSet = iconSet;
    return iconSet;
  }

  findGlyph({ glyphMap }: IconSet, name: string): string | undefined {
    return [name, this.earlierName(name)].find(
      (candidate) => candidate && Object.hasOwn(glyphMap, candidate),
    );
  }
}

function Glyph({ font, name, ...props }: GlyphProps & { font: IconFont }) {
  const [IconSet, setIconSet] = useState(() => font.iconSet);
  useEffect(() => {
    if (IconSet) return undefined;
    let isWanted = true;
    async function load() {
      while (isWanted) {
        try {
          const iconSet = await font.load();
          setIconSet(() => iconSet);
          return;
        } catch (error) {
          console.warn('An icon font could not be loaded', error);
          await whenOnline();
        }
      }
    }
    void load();
    return () => {
      isWanted = false;
    };
  }, [font, IconSet]);

  const glyph = IconSet && font.findGlyph(IconSet, name);
  return glyph ? <IconSet {...SILENT} {...props} name={glyph} /> : null;
}

const ionicon: EarlierName = (name) => {
  const bare = name.replace(/^(ios|md)-/, '');
  return name.startsWith('ios-') ? bare.replace(/^arrow-/, 'chevron-') : bare;
};

const antDesign: EarlierName = (name) =>
  name.replace(
    /^(exclamation|close|check|plus|minus|question|info|play|pause|up|down|left|right)(circle|square)/,
    '$1-$2',
  );

const materialCommunity: EarlierName = (name) => name.replace(/^tablet-(ipad|android)$/, 'tablet');

const FONTS = {
  fontAwesome: new IconFont(() => import('@expo/vector-icons/FontAwesome')),
  feather: new IconFont(() => import('@expo/vector-icons/Feather')),
  antDesign: new IconFont(() => import('@expo/vector-icons/AntDesign'), antDesign),
  entypo: new IconFont(() => import('@expo/vector-icons/Entypo')),
  evilIcons: new IconFont(() => import('@expo/vector-icons/EvilIcons')),
  foundation: new IconFont(() => import('@expo/vector-icons/Foundation')),
  ionicons: new IconFont(() => import('@expo/vector-icons/Ionicons'), ionicon),
  materialCommunityIcons: new IconFont(
    () => import('@expo/vector-icons/MaterialCommunityIcons'),
    materialCommunity,
  ),
  materialIcons: new IconFont(() => import('@expo/vector-icons/MaterialIcons')),
  octicons: new IconFont(() => import('@expo/vector-icons/Octicons')),
  simpleLineIcons: new IconFont(() => import('@expo/vector-icons/SimpleLineIcons')),
  zocial: new IconFont(() => import('@expo/vector-icons/Zocial')),
};

export type IconFontKey = keyof typeof FONTS;

export const ICON_FONTS = Object.fromEntries(
  Object.entries(FONTS).map(([key, font]) => [
    key,
    (props: GlyphProps) => <Glyph font={font} {...props} />,
  ]),
) as Record<IconFontKey, GlyphComponent>;

/** Whether a font of this list has a glyph. */
export async function hasGlyph(key: IconFontKey, name: string): Promise<boolean> {
  return FONTS[key].findGlyph(await FONTS[key].load(), name) !== undefined;
}
