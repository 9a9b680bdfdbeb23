import {
  type ComponentRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';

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

interface TextFieldProps extends TextInputProps {
  ref?: Ref<ComponentRef<typeof TextInput>>;
}

/** The white box for a line of text. */
export function TextField({ ref, style, autoFocus = false, ...rest }: TextFieldProps) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useImperativeHandle(ref, () => field.current as ComponentRef<typeof TextInput>, []);

  // In browsers the platform's field puts its caret back to the beginning once it is set up. A letter
  // that is typed before would end up behind those that follow, so the focus comes after that.
  const [isFocusedHere] = useState(isWebBased && autoFocus);
  useEffect(() => {
    if (isFocusedHere) field.current?.focus();
  }, [isFocusedHere]);
  return (
    <TextInput
      accessibilityLabel={rest.placeholder}
      placeholderTextColor={Theme.placeholderTextColor}
      {...rest}
      ref={field}
      autoFocus={autoFocus && !isFocusedHere}
      style={[styles.field, style]}
    />
  );
}
