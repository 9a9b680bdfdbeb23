import { StyleSheet } from 'react-native';
import { View, type ViewProps } from '@/kit/primitives/View';

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', zIndex: 4 },
});

/** The frame of a modal over the whole player. */
export const ModalContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.cover, style]} />
);
