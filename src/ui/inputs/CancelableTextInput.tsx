import { type ComponentRef, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';

export interface CancelableTextInputProps extends TextInputProps {
  displayCancelIcon?: boolean;
  /** Gets the text field, for `clear()`. */
  onCancel?: (input: ComponentRef<typeof TextInput> | null) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    fontFamily: Theme.regularFont,
    backgroundColor: '#FFFFFF',
    fontSize: 20,
    color: '#333333',
    padding: 10,
    minHeight: 44,
    borderRadius: 4,
  },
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
  placeholder,
  ...rest
}: CancelableTextInputProps) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <View style={containerStyle}>
      <View>
        <TextInput
          accessibilityLabel={placeholder}
          {...rest}
          ref={input}
          placeholder={placeholder}
          placeholderTextColor={Theme.placeholderTextColor}
          style={[styles.field, displayCancelIcon && styles.besideIcon, style]}
        />
        {displayCancelIcon ? (
          <View style={styles.iconHolder}>
            <Icon
              name="close_grey"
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
