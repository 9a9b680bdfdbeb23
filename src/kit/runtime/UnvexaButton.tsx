/*
 * Draws a button with an optional icon in front of an optional title. Props that are not taken out
 * here go on to the touchable.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity } from 'react-native';
import { getScaledValue } from './buildValues';
import { IconComponent } from './IconComponent';
import type { IconFontKey } from './iconFonts';

/**
 * `activeOpacity` is left out of the inherited props and declared again so that null is allowed
 * too.
 */
export interface UnvexaButtonProps
  extends Omit<ComponentProps<typeof TouchableOpacity>, 'activeOpacity'> {
  title?: string;
  iconFont?: IconFontKey;
  iconName?: string;
  iconColor?: string;
  iconSize?: number;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number | null;
}

/**
 * Stands in for null and undefined; an opacity of 0 is kept.
 */
const PRESSED_OPACITY = 0.2;
const ICON_MARGIN = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', opacity: 1, alignItems: 'center', justifyContent: 'center' },
});

export function UnvexaButton({
  title,
  iconFont = 'fontAwesome',
  iconName,
  iconColor,
  iconSize,
  style,
  textStyle,
  activeOpacity,
  ...rest
}: UnvexaButtonProps) {
  // The role comes before the spread props, so a caller can replace it. Opacity and style come
  // after them and are already merged with the caller's. The icon's margin is scaled for the
  // platform and drops to 0 without a title, which keeps a lone icon centred.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      activeOpacity={activeOpacity ?? PRESSED_OPACITY}
      style={[styles.row, style]}
    >
      {iconName ? (
        <IconComponent
          iconFont={iconFont}
          iconName={iconName}
          iconColor={iconColor}
          size={iconSize}
          style={{
            width: iconSize,
            height: iconSize,
            marginRight: title ? getScaledValue(ICON_MARGIN) : 0,
          }}
        />
      ) : null}
      {title ? <Text style={textStyle}>{title}</Text> : null}
    </TouchableOpacity>
  );
}
