import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Theme } from '@/base/theme';

interface FormFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<ComponentRef<typeof TextInput>>;
}

const styles = StyleSheet.create({
  // As large as the password fields that stand below it.
  field: {
    alignSelf: 'stretch',
    height: 55,
    marginBottom: 14,
    paddingHorizontal: 12,
    borderRadius: 3,
    backgroundColor: '#FFFFFF',
    color: '#333333',
    fontFamily: Theme.regularFont,
    fontSize: 21,
  },
});

/** One line of text that is sent as it is typed: names and codes. */
export const FormField = (props: FormFieldProps) => (
  <TextInput
    accessibilityLabel={props.placeholder}
    placeholderTextColor={Theme.placeholderTextColor}
    autoCapitalize="none"
    autoCorrect={false}
    spellCheck={false}
    {...props}
    style={styles.field}
  />
);
