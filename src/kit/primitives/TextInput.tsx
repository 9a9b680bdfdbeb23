import type { ComponentProps } from 'react';
import { TextInput as PlatformTextInput, type TextStyle } from 'react-native';
import { useMediaStyle } from '../theme/mediaQueries';

export type TextInputProps = ComponentProps<typeof PlatformTextInput>;

export function TextInput(props: TextInputProps) {
  const style = useMediaStyle<TextStyle>(props.style);
  return <PlatformTextInput {...props} style={style} testID={props.testID || 'text_input'} />;
}

TextInput.displayName = 'TextInput_Zindars';
