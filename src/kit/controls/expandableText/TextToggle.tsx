/*
 * Draws the one-line control that opens and closes a cut text. Whether the text is open is the
 * parent's to keep: it comes in as a prop, and a press is only passed up. The one state held here
 * is the focus, which recolours the border.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text, type TextProps } from '../../primitives/Text';

export interface TextToggleProps {
  isExpanded: boolean;
  onPress: () => void;
  /** Of the text that is cut: the control looks like it. */
  textProps: Omit<TextProps, 'ref'>;
}

const styles = StyleSheet.create({
  control: { borderStyle: 'solid', borderWidth: 2, borderColor: '#000000' },
  focused: { borderColor: '#b91e2d' },
});

export function TextToggle({ isExpanded, onPress, textProps }: TextToggleProps) {
  const { t } = useTranslation();
  const [hasFocus, setFocus] = useState(false);
  // The label sets its limit before the spread, so one in `textProps` wins over 1, and clears
  // `testID` after it, so that an id handed over there does not name the label too.
  return (
    <Interactable
      onPress={onPress}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
      style={[styles.control, hasFocus && styles.focused]}
    >
      <Text numberOfLines={1} {...textProps} testID={undefined}>
        {t(isExpanded ? 'Show less' : 'Read more')}
      </Text>
    </Interactable>
  );
}
