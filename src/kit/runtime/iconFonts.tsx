import AntDesign from '@expo/vector-icons/AntDesign';
import Entypo from '@expo/vector-icons/Entypo';
import EvilIcons from '@expo/vector-icons/EvilIcons';
import Feather from '@expo/vector-icons/Feather';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import Foundation from '@expo/vector-icons/Foundation';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import Octicons from '@expo/vector-icons/Octicons';
import SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
import Zocial from '@expo/vector-icons/Zocial';
import type { ComponentType, ReactNode } from 'react';
import type { ColorValue, StyleProp, TextProps, TextStyle } from 'react-native';
import { isWebBased } from './buildValues';

export interface GlyphProps {
  name: string;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** Draws the glyphs of one icon font and tells which it has. */
export interface GlyphComponent {
  (props: GlyphProps): ReactNode;
  hasIcon: (name: string) => boolean;
}

interface IconSet {
  glyphMap: object;
}

// A glyph is a letter of a private alphabet: a screen reader must not try to say it.
const SILENT: TextProps = isWebBased
  ? { 'aria-hidden': true }
  : { accessible: false, importantForAccessibility: 'no' };

/** Themes in the field name some glyphs as earlier editions of the fonts did. */
type EarlierName = (name: string) => string | undefined;

function glyphComponent(
  iconSet: IconSet,
  earlierName: EarlierName = () => undefined,
): GlyphComponent {
  const { glyphMap } = iconSet;
  const Glyph = iconSet as unknown as ComponentType<GlyphProps & TextProps>;

  function nameInFont(name: string): string | undefined {
    return [name, earlierName(name)].find(
      (candidate) => candidate && Object.hasOwn(glyphMap, candidate),
    );
  }

  return Object.assign(
    ({ name, ...props }: GlyphProps) => (
      <Glyph {...SILENT} {...props} name={nameInFont(name) ?? ''} />
    ),
    { hasIcon: (name: string) => nameInFont(name) !== undefined },
  );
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

export const ICON_FONTS = {
  fontAwesome: glyphComponent(FontAwesome),
  feather: glyphComponent(Feather),
  antDesign: glyphComponent(AntDesign, antDesign),
  entypo: glyphComponent(Entypo),
  evilIcons: glyphComponent(EvilIcons),
  foundation: glyphComponent(Foundation),
  ionicons: glyphComponent(Ionicons, ionicon),
  materialCommunityIcons: glyphComponent(MaterialCommunityIcons, materialCommunity),
  materialIcons: glyphComponent(MaterialIcons),
  octicons: glyphComponent(Octicons),
  simpleLineIcons: glyphComponent(SimpleLineIcons),
  zocial: glyphComponent(Zocial),
};

export type IconFontKey = keyof typeof ICON_FONTS;
