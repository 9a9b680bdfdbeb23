/*
 * Shows a spinner on a background taken from the theme. The platform picks the holder: on the web
 * a box of full height, elsewhere a layer that fills the parent and lies above its siblings.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '../../primitives/ActivityIndicator';
import { View } from '../../primitives/View';
import { isPlatformWeb } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles, type StyleFunction } from '../../theme/createThemedStyles';
import { useTheme } from '../../theme/ThemeContext';

interface LoaderSheet {
  container?: ViewStyle;
  webIndicatorContainer?: ViewStyle;
}

interface LoaderProps {
  styles?: StyleFunction<LoaderSheet>;
  additionalStyles?: StyleProp<ViewStyle>;
  size?: 'small' | 'large' | number;
  color?: string;
}

const ABOVE_SIBLINGS = 9999;

const baseStyles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: ABOVE_SIBLINGS },
});

export const getLoaderStyles = createThemedStyles<LoaderSheet>(({ color }) => ({
  container: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.background1,
  },
  webIndicatorContainer: { backgroundColor: color.background1, height: '100%' },
}));

function LoaderView({
  styles = getLoaderStyles,
  additionalStyles,
  size = 'large',
  color = '#FFFFFF',
}: LoaderProps) {
  const sheet = styles(useTheme().theme);
  // Off the web the cover comes first, so a caller's sheet without a `container` still fills the
  // parent at zIndex 9999, and one with it can override both. On the web the cover is left out,
  // and the sheet and `additionalStyles` alone decide.
  const holder = isPlatformWeb ? sheet.webIndicatorContainer : [baseStyles.cover, sheet.container];
  return (
    <View style={[holder, additionalStyles]}>
      <ActivityIndicator size={size} color={color} testID="loader-indicator" />
    </View>
  );
}

export const Loader = overridable(LoaderView, 'Loader');
