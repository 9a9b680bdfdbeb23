/*
 * Puts the standard button's frame around whatever children the caller passes, centred, and hands
 * the other press properties through.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressArea, type PressAreaProps } from '../pressArea/PressArea';
import { buttonFrame } from './Button';

interface ButtonWithChildrenProps extends Omit<PressAreaProps, 'style' | 'disabled'> {
  isSecondary?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ content: { alignItems: 'center', justifyContent: 'center' } });

/** The frame of a button around any content. */
export function ButtonWithChildren({
  isSecondary = false,
  isDisabled = false,
  style,
  ...rest
}: ButtonWithChildrenProps) {
  // `rest` comes first, so the frame's own hover style and `isDisabled` win over it; the dimming
  // comes last and outlasts the caller's style.
  return (
    <PressArea
      {...rest}
      disabled={isDisabled}
      hoverStyle={buttonFrame.hovered}
      style={[
        buttonFrame.primary,
        styles.content,
        isSecondary && buttonFrame.secondary,
        style,
        isDisabled && buttonFrame.disabled,
      ]}
    />
  );
}
