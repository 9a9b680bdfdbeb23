import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What lies beside an open dialog or menu. The keyboard and screen readers have the back key instead. */
export const Backdrop = ({ onPress, style = StyleSheet.absoluteFill }: BackdropProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={style} />
);
