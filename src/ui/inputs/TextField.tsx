import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Theme } from '@/base/theme';

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    minHeight: 55,
    paddingHorizontal: 12,
    borderRadius: 3,
    backgroundColor: '#FFFFFF',
    fontFamily: Theme.regularFont,
    fontSize: 21,
    color: '#333333',
  },
});

/** The white box for a line of text. */
export const TextField = ({
  style,
  ...rest
}: TextInputProps & { ref?: Ref<ComponentRef<typeof TextInput>> }) => (
  <TextInput
    accessibilityLabel={rest.placeholder}
    placeholderTextColor={Theme.placeholderTextColor}
    {...rest}
    style={[styles.field, style]}
  />
);
