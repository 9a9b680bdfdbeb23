import type { StyleProp, ViewStyle } from 'react-native';

/** Pages name their footer; this operator has nothing to say there. */
export const Footer = (_props: { style?: StyleProp<ViewStyle> }) => null;
