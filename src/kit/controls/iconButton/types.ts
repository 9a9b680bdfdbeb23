import type { Ref } from 'react';
import type {
  ImageStyle,
  StyleProp,
  TextStyle,
  TouchableOpacityInstance,
  ViewStyle,
} from 'react-native';
import type { StyleFunction } from '../../theme/createThemedStyles';

/** An icon of the theme or one made up by the caller. */
export interface ButtonIcon {
  iconFont?: string;
  iconName?: string;
  /** A packaged picture or an image address, drawn instead of the glyph. */
  iconImage?: number | string;
  iconStyle?: StyleProp<ImageStyle>;
}

export interface ButtonSheet {
  holder?: ViewStyle;
  holderWithoutIcon?: ViewStyle;
  holderSelected?: ViewStyle;
  holderDisabled?: ViewStyle;
  iconSelectedContainer?: ViewStyle;
  iconContainer?: ViewStyle;
  icon?: TextStyle;
  innerHolder?: ViewStyle;
  text?: TextStyle;
  /** Takes back what the text leaves free for the icon. */
  textWithoutIcon?: TextStyle;
  textSelected?: TextStyle;
  subtitle?: TextStyle;
  // For callers that draw a focus of their own; the buttons here have none.
  holderFocused?: ViewStyle;
  textFocused?: TextStyle;
}

interface Point {
  x: number;
  y: number;
}

export interface GradientParams {
  colors: readonly [string, string, ...string[]];
  start?: Point;
  end?: Point;
  locations?: readonly [number, number, ...number[]];
}

export interface IconButtonProps {
  icon?: ButtonIcon;
  iconSize?: number;
  title?: string;
  subtitle?: string;
  titleNumberOfLines?: number;
  subtitleNumberOfLines?: number;
  /** Colour of icon, title and subtitle. */
  color?: string;
  styles?: StyleFunction<ButtonSheet | undefined>;
  isSelected?: boolean;
  isOptionSelected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  activeOpacity?: number;
  tvParallaxProperties?: object;
  gradientParams?: GradientParams;
  buttonRef?: Ref<TouchableOpacityInstance>;
  testID?: string;
  /** Name for screen readers; a button with a title has it already. */
  accessibilityLabel?: string;
  additionalContainerStyles?: StyleProp<ViewStyle>;
  additionalGradientContainerStyles?: StyleProp<ViewStyle>;
  additionalIconStyles?: StyleProp<TextStyle>;
  additionalTextStyles?: StyleProp<TextStyle>;
  additionalTextContainerStyles?: StyleProp<ViewStyle>;
  additionalSubtitleStyles?: StyleProp<TextStyle>;
}
