import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface LightViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Between small pictures and the text after them. */
export const PICTURE_GAP = 4;

/** A line of text. */
export interface LightTextProps {
  style?: StyleProp<TextStyle>;
  /** Small pictures before the text. */
  pictures?: ReactNode;
  children?: string | null;
}

export interface LightPressAreaProps extends LightViewProps {
  id: string;
  label: string;
  /** Its place in a grid, which is where browsers' keyboard reaches it. */
  role: 'gridcell';
  onPress: () => void;
  hoverStyle?: StyleProp<ViewStyle>;
  /** Told as a mouse comes and goes. */
  onHover?: (isHovered: boolean) => void;
  pressedStyle?: StyleProp<ViewStyle>;
}
