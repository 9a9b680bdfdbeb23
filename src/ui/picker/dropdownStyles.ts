import { StyleSheet } from 'react-native';

/** Size of the arrow that points from the menu to its trigger. */
export const ICON_SIZE = 10;

export const dropdownStyles = StyleSheet.create({
  content: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', zIndex: 999 },
  withArrow: { marginVertical: 10 },
  modal: { position: 'absolute' },
  icon: { width: ICON_SIZE, height: ICON_SIZE, position: 'absolute' },
});
