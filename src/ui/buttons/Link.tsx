/*
 * Draws a text link centred in a pressable strip. One `style` prop serves two parts: the press
 * area takes it whole, while labelStyleOf copies its colour and size to the label, where they win
 * over the defaults.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { PressArea } from '../pressArea/PressArea';

interface LinkProps {
  label: string;
  onPress?: () => void;
  /** The colour and size of a plain record reach the label too. */
  style?: StyleProp<ViewStyle & Pick<TextStyle, 'color' | 'fontSize'>>;
  testID?: string;
}

const styles = StyleSheet.create({
  container: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
  },
  label: {
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryLinkColor,
    textAlign: 'center',
  },
});

function labelStyleOf(style: LinkProps['style']): TextStyle | undefined {
  // Fields are read from a plain record alone: `[{ color: 'green' }]` gives undefined, and the
  // label keeps its own look.
  if (!style || typeof style !== 'object' || Array.isArray(style)) return undefined;
  const { color, fontSize } = style as TextStyle;
  // An unset value adds no key, because a key holding undefined would override the default in the
  // label's style.
  return { ...(color ? { color } : null), ...(fontSize ? { fontSize } : null) };
}

export function Link({ label, onPress, style, testID }: LinkProps) {
  return (
    <PressArea
      accessibilityRole="link"
      onPress={() => onPress?.()}
      testID={testID}
      style={[styles.container, style as StyleProp<ViewStyle>]}
    >
      <Text style={[styles.label, labelStyleOf(style)]}>{label}</Text>
    </PressArea>
  );
}
