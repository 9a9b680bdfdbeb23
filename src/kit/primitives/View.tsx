import type { ComponentProps } from 'react';
import { View as PlatformView, type ViewStyle } from 'react-native';
import { useMediaStyle } from '../theme/mediaQueries';

export type ViewProps = ComponentProps<typeof PlatformView>;

export function View(props: ViewProps) {
  const style = useMediaStyle<ViewStyle>(props.style);
  return <PlatformView {...props} style={style} />;
}

View.displayName = 'View_Zindars';
