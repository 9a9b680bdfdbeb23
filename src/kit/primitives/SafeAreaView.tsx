import { type ComponentProps, use } from 'react';
import { Dimensions, Platform, type ViewStyle } from 'react-native';
import {
  SafeAreaView as PlatformSafeAreaView,
  SafeAreaInsetsContext,
} from 'react-native-safe-area-context';
import { View } from './View';

export type SafeAreaViewProps = ComponentProps<typeof PlatformSafeAreaView>;

/** Television sets cut off the rim of the picture: this part of each side stays free. */
const TV_RIM_PERCENT = 5;

function rimOf(side: number): number {
  return Math.ceil((side / 100) * TV_RIM_PERCENT) / 2;
}

function edgeMargin(): ViewStyle | undefined {
  if (Platform.OS !== 'android' || !Platform.isTV) {
    return undefined;
  }
  const { width, height } = Dimensions.get('window');
  return { paddingVertical: rimOf(height), paddingHorizontal: rimOf(width) };
}

const EDGE_MARGIN = edgeMargin();

export function SafeAreaView({ style, ...props }: SafeAreaViewProps) {
  const hasInsets = use(SafeAreaInsetsContext) !== null;
  const styles = EDGE_MARGIN ? [EDGE_MARGIN, style] : style;
  if (!hasInsets) {
    // Drawn outside the app's own tree, where nobody has measured the screen.
    const { edges: _edges, mode: _mode, ref: _ref, ...viewProps } = props;
    return <View {...viewProps} style={styles} />;
  }
  return <PlatformSafeAreaView {...props} style={styles} />;
}

SafeAreaView.displayName = 'SafeAreaViewZindar';
