import type { ComponentProps } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import { useMediaStyle } from '../theme/mediaQueries';

export type TextProps = ComponentProps<typeof PlatformText>;

export function Text(props: TextProps) {
  const style = useMediaStyle<TextStyle>(props.style);
  return <PlatformText {...props} style={style} />;
}

Text.displayName = 'Text_Zindars';
