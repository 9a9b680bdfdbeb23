import type { ViewStyle } from 'react-native';

/** The frame of the buttons that show an icon alone. */
export const roundHolder: ViewStyle = {
  width: 42,
  height: 42,
  borderRadius: 30,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
};
