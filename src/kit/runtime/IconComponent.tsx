/*
 * Draws one glyph of an icon font, as a plain view or, when `onPress` is given, as a button. The
 * glyph's size comes from `size` or else from the style.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ICON_FONTS, type IconFontKey } from './iconFonts';

export interface IconComponentProps {
  iconFont: IconFontKey;
  iconName: string;
  iconColor?: string;
  /** Without it the width of `style` counts, then its height, then the font's own size. */
  size?: number;
  /** Makes the icon pressable. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What a press does, for screen readers. */
  accessibilityLabel?: string;
}

/**
 * Reads plain style objects only; arrays give undefined. A side counts if it is a number, so a
 * width of "100%" with a height of 24 gives 24.
 */
function sizeFromStyle(style: StyleProp<ViewStyle>): number | undefined {
  if (!style || typeof style !== 'object' || Array.isArray(style)) {
    return undefined;
  }
  const { width, height } = style as ViewStyle;
  return [width, height].find((side) => typeof side === 'number');
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });

export function IconComponent({
  iconFont,
  iconName,
  iconColor,
  size,
  onPress,
  style,
  accessibilityLabel,
  ...rest
}: IconComponentProps) {
  // A font that the table does not hold leaves the box empty instead of throwing.
  const Glyph = ICON_FONTS[iconFont];
  const glyphStyle: TextStyle | undefined = iconColor ? { color: iconColor } : undefined;
  const glyph = Glyph ? (
    <Glyph name={iconName} size={size ?? sizeFromStyle(style)} style={glyphStyle} />
  ) : null;

  // Without a press handler there is no button role, no label and no centring.
  if (!onPress) {
    return (
      <View {...rest} style={style}>
        {glyph}
      </View>
    );
  }
  // The caller's style comes after the centring and can override it.
  return (
    <TouchableOpacity
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.centred, style]}
    >
      {glyph}
    </TouchableOpacity>
  );
}
