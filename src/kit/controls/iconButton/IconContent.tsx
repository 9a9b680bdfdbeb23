/*
 * Draws the icon of a button: a picture if there is one, otherwise a glyph, otherwise nothing.
 * Container style, icon style and colours reach only the glyph; a picture is sized here or by the
 * style in its own record.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ZindarsIcon } from '../../primitives/Icon';
import { Image } from '../../primitives/Image';
import { View } from '../../primitives/View';
import { isFactorTv } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import { Ratio } from '../../theme/ratio';
import type { ButtonIcon } from './types';

export const NO_ICON: ButtonIcon = { iconFont: 'materialIcons' };

/**
 * For a size left out. A size of 0 gets past it and falls to the two below: without the TV flag,
 * 24 for a picture and 40 for a glyph.
 */
const DEFAULT_SIZE = Ratio(80);
const PICTURE_SIZE = isFactorTv ? Ratio(40) : 24;
const GLYPH_SIZE = isFactorTv ? Ratio(80) : 40;

interface IconContentProps {
  icon?: ButtonIcon;
  iconSize?: number;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  iconFocusedColor?: string;
  isFocused?: boolean;
  /** False hides a glyph; a picture stays. */
  isSelected?: boolean;
}

function IconContentView({
  icon = NO_ICON,
  iconSize = DEFAULT_SIZE,
  iconContainerStyle,
  iconStyle,
  iconColor,
  iconFocusedColor,
  isFocused = false,
  isSelected = true,
}: IconContentProps) {
  if (icon.iconImage) {
    // `icon.iconStyle` replaces the square instead of adding to it, so a style given there has to
    // bring the measures.
    const side = iconSize || PICTURE_SIZE;
    return (
      <Image
        source={icon.iconImage}
        resizeMode="contain"
        style={icon.iconStyle ?? { width: side, height: side }}
      />
    );
  }
  if (!icon.iconName || !isSelected) {
    return null;
  }
  return (
    <View style={iconContainerStyle}>
      <ZindarsIcon
        font={icon.iconFont ?? ''}
        name={icon.iconName}
        size={iconSize || GLYPH_SIZE}
        color={isFocused ? iconFocusedColor : iconColor}
        style={iconStyle}
      />
    </View>
  );
}

export const IconContent = overridable(IconContentView, 'IconContent');
