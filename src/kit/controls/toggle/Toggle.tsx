import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Switch, type ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import { isWebBased } from '../../runtime/buildValues';

export type ToggleSize = 'S' | 'M' | 'L' | 'XL';

export interface ToggleProps extends Omit<ComponentProps<typeof Switch>, 'ref'> {
  size?: ToggleSize;
  styles?: (size: ToggleSize) => StyleProp<ViewStyle>;
}

const USUAL: ViewStyle = { transform: [{ scaleX: 0.77 }, { scaleY: 0.74 }] };

const sizes = StyleSheet.create({
  toggleStylesMobileSmall: USUAL,
  toggleStylesMobileMedium: USUAL,
  toggleStylesMobileLarge: USUAL,
  toggleStylesMobileExtraLarge: {
    transform: [{ scaleX: 1.47 }, { scaleY: 1.41 }],
    paddingLeft: 15,
    paddingRight: 15,
  },
});

const STYLE_OF_SIZE: Record<ToggleSize, ViewStyle> = {
  S: sizes.toggleStylesMobileSmall,
  M: sizes.toggleStylesMobileMedium,
  L: sizes.toggleStylesMobileLarge,
  XL: sizes.toggleStylesMobileExtraLarge,
};

export const getStyles = (size: ToggleSize): ViewStyle | undefined => STYLE_OF_SIZE[size];

/** Phones' switch has a size of its own; that of browsers is too small to touch. */
const BROWSER_SWITCH = isWebBased ? { style: { width: 52, height: 30 } } : null;

export const Toggle = ({ size = 'M', styles = getStyles, ...rest }: ToggleProps) => (
  <View style={styles(size)}>
    <Switch {...BROWSER_SWITCH} {...rest} />
  </View>
);
