/*
 * Draws a text field in a row, with an optional switch beside it that hides and shows the text.
 * Input keeps the hidden state itself and gives it to both the field and renderVisibilitySwitch,
 * so the two can't disagree. Styles come from a function of the current theme, and the caller's
 * additional styles follow them and win.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Interactable } from '../primitives/Interactable';
import { TextInput, type TextInputProps } from '../primitives/TextInput';
import { View, type ViewProps } from '../primitives/View';
import { createThemedStyles, type StyleFunction } from '../theme/createThemedStyles';
import { getFont } from '../theme/getFont';
import { useTheme } from '../theme/ThemeContext';

const HEIGHT = 55;

interface InputSheet {
  container?: ViewStyle;
  input?: TextStyle;
  visibilitySwitchContainer?: ViewStyle;
}

export interface InputProps extends Omit<TextInputProps, 'ref' | 'style'> {
  /** Reaches the box around the field. */
  ref?: ViewProps['ref'];
  styles?: StyleFunction<InputSheet>;
  additionalContainerStyle?: StyleProp<ViewStyle>;
  additionalInputStyle?: StyleProp<TextStyle>;
  /** What the switch shows that hides and shows the text; without it there is no switch. */
  renderVisibilitySwitch?: (isHidden: boolean) => ReactNode;
}

/**
 * The font is spread first, so the colour and line height below it win over the theme's. The line
 * height equals the height of the field. With a switch, the row splits 8 to 2.
 */
export const getInputStyles = createThemedStyles<InputSheet>(({ color }, theme) => ({
  container: { flexDirection: 'row', height: HEIGHT, paddingTop: 4, borderRadius: 5 },
  input: {
    ...getFont(theme, 'body1'),
    flex: 8,
    color: color.lighter3,
    height: HEIGHT,
    lineHeight: HEIGHT,
    paddingHorizontal: 12,
  },
  visibilitySwitchContainer: { flex: 2, height: '100%' },
}));

export function Input({
  ref,
  styles = getInputStyles,
  additionalContainerStyle,
  additionalInputStyle,
  renderVisibilitySwitch,
  secureTextEntry = false,
  ...rest
}: InputProps) {
  const sheet = styles(useTheme().theme);
  // The prop counts at the first render only; afterwards the switch alone decides, and a later
  // change of secureTextEntry has no effect.
  const [isHidden, setHidden] = useState(secureTextEntry);
  return (
    <View ref={ref} style={[sheet.container, additionalContainerStyle]}>
      <TextInput {...rest} style={[sheet.input, additionalInputStyle]} secureTextEntry={isHidden} />
      {typeof renderVisibilitySwitch === 'function' ? (
        <Interactable style={sheet.visibilitySwitchContainer} onPress={() => setHidden(!isHidden)}>
          {renderVisibilitySwitch(isHidden)}
        </Interactable>
      ) : null}
    </View>
  );
}

Input.displayName = 'Input';
