/*
 * Wraps the shared text field so that an icon can be laid over its right end. Nothing is cleared
 * here: a press passes the field to the caller's `onCancel`, which decides what to do with it.
 * Other text input props go through to the field, and the icon is mounted only while
 * `displayCancelIcon` is set.
 */
import { type ComponentRef, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../icon/Icon';
import { getIconLabel } from '../icon/iconLabels';
import { TextField } from './TextField';

interface CancelableTextInputProps extends TextInputProps {
  displayCancelIcon?: boolean;
  /** Gets the text field, for `clear()`. */
  onCancel?: (input: ComponentRef<typeof TextInput> | null) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `besideIcon` keeps typed text from running under the icon, which is positioned absolutely and so
 * takes no room of its own.
 */
const styles = StyleSheet.create({
  field: { minHeight: 44, padding: 10, paddingHorizontal: 10, borderRadius: 4, fontSize: 20 },
  besideIcon: { paddingRight: 56 },
  iconHolder: {
    position: 'absolute',
    right: '3%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 20, height: 20 },
});

const EXTRA_PRESS_AREA = 12;

/** One line of text with an icon at its end that clears it. */
export function CancelableTextInput({
  displayCancelIcon = false,
  onCancel,
  containerStyle,
  style,
  ...rest
}: CancelableTextInputProps) {
  // Read at the moment of the press, not while rendering, because the field exists only once it is
  // mounted.
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <View style={containerStyle}>
      <View>
        <TextField
          {...rest}
          ref={input}
          style={[styles.field, displayCancelIcon && styles.besideIcon, style]}
        />
        {displayCancelIcon ? (
          <View style={styles.iconHolder}>
            <Icon
              name="close_grey"
              accessibilityLabel={getIconLabel('clear')}
              style={styles.icon}
              hitSlop={EXTRA_PRESS_AREA}
              onPress={() => onCancel?.(input.current)}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}
