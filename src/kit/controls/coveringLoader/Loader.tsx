import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '../../primitives/ActivityIndicator';
import { View } from '../../primitives/View';

export interface LoaderProps {
  size?: 'small' | 'large';
  color?: string;
  styles?: { container?: StyleProp<ViewStyle> };
  additionalStyles?: StyleProp<ViewStyle>;
  /** Of the page beneath. It is not drawn here, but leaves the place of the spinner to the page. */
  backgroundImage?: string;
  disableImageBackground?: boolean;
}

const loaderStyles = StyleSheet.create({
  above: { flex: 1, zIndex: 9999 },
  container: { flex: 1, justifyContent: 'center', alignItems: 'center' },
});

/** Fills its parent, above all that the parent holds. */
export const Loader = ({
  size = 'large',
  color = '#FFFFFF',
  styles = loaderStyles,
  additionalStyles,
  backgroundImage,
  disableImageBackground = false,
}: LoaderProps) => (
  <View
    style={[
      loaderStyles.above,
      (!backgroundImage || disableImageBackground) && styles.container,
      additionalStyles,
    ]}
  >
    <ActivityIndicator size={size} color={color} />
  </View>
);
