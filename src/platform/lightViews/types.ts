import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface LightViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Text of one line. */
export interface LightTextProps {
  style?: StyleProp<TextStyle>;
  children: string;
}

export interface LightPressAreaProps extends LightViewProps {
  id: string;
  label: string;
  /** Its place in a grid, which is where browsers' keyboard reaches it. */
  role: 'gridcell';
  onPress: () => void;
  hoverStyle?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
}
