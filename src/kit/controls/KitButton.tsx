/*
 * Draws a pill-shaped button whose one colour serves border and label, and the ground as well
 * while it has the focus. Focus is kept here and reported to the caller, whereas isActive comes
 * from outside. Both feed one style list, in which the order settles conflicts.
 */
import { useState } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { Interactable } from '../primitives/Interactable';
import { Text } from '../primitives/Text';
import { overridable } from '../runtime/overridable';
import type { StyleFunction } from '../theme/createThemedStyles';
import { useTheme } from '../theme/ThemeContext';
import { markChosen } from './markChosen';

export interface KitButtonSheet {
  container?: ViewStyle;
  containerFocused?: ViewStyle;
  textStyle?: TextStyle;
  active?: ViewStyle;
  textStyleFocused?: TextStyle;
}

export interface KitButtonProps {
  title?: string;
  onPress?: () => void;
  /** Of border and label; fills the button while it has the focus. */
  color?: string;
  isActive?: boolean;
  testID?: string;
  styles?: StyleFunction<KitButtonSheet>;
  onFocus?: () => void;
  onBlur?: () => void;
}

const SHEET: KitButtonSheet = {
  container: { borderRadius: 50, borderWidth: 1, backgroundColor: 'transparent' },
  containerFocused: {},
  textStyle: {
    textAlign: 'center',
    fontSize: 20,
    lineHeight: 60,
    height: 60,
    fontWeight: '700',
  },
  active: { backgroundColor: 'rgba(100,100,170, 0.5)' },
  textStyleFocused: { color: 'white' },
};

/**
 * Takes no notice of the theme and returns the same object each time.
 */
export const defaultStyles: StyleFunction<KitButtonSheet> = () => SHEET;

function KitButtonView({
  title = '',
  onPress = () => {},
  color = '#20486c',
  isActive = false,
  testID = '',
  styles = defaultStyles,
  onFocus,
  onBlur,
}: KitButtonProps) {
  const sheet = styles(useTheme().theme);
  const [isFocused, setFocused] = useState(false);

  // The caller hears of the change before the state is set, so a handler that throws leaves the
  // look as it was.
  const changeFocus = (next: boolean, tell?: () => void) => {
    tell?.();
    setFocused(next);
  };
  // Later styles win. With focus and isActive together, the ground is that of `active`, not
  // `color`, yet the label still takes the focused style. The border colour comes last, so no
  // sheet can change it.
  return (
    <Interactable
      {...markChosen(isActive)}
      activeOpacity={1}
      onPress={onPress}
      onFocus={() => changeFocus(true, onFocus)}
      onBlur={() => changeFocus(false, onBlur)}
      testID={testID}
      style={[
        sheet.container,
        isFocused && [sheet.containerFocused, { backgroundColor: color }],
        isActive && sheet.active,
        { borderColor: color },
      ]}
    >
      <Text style={[sheet.textStyle, { color }, isFocused && sheet.textStyleFocused]}>{title}</Text>
    </Interactable>
  );
}

/**
 * Overrides go by the name 'Button', not by the component's own name.
 */
export const KitButton = overridable(KitButtonView, 'Button');
