import { StyleSheet, type ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

/** Only browsers know a mouse. */
const brighten = (factor: number) =>
  (isWebBased ? { filter: `brightness(${factor})` } : {}) as ViewStyle;

export const hoverStyles = StyleSheet.create({
  /** For rows and icons without a background of their own. */
  row: { backgroundColor: 'rgba(255, 255, 255, 0.08)' },
  /** The same on a light ground. */
  lightRow: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  picture: brighten(1.15),
  /** For grey texts. */
  text: brighten(1.5),
});
