import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from './styleSheet';

/** The size of a text at the present width, as a number: browsers have it as "18px". */
export function readFontSize(style: StyleProp<TextStyle>): number | undefined {
  const size = Number.parseFloat(String(StyleSheet.flatten(style)?.fontSize));
  return Number.isNaN(size) ? undefined : size;
}
