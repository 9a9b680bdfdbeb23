import type { ComponentProps } from 'react';
import {
  ActivityIndicator as PlatformSpinner,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { schemaFromDefaultStyles } from '../theme/schema';
import { View } from './View';

const defaultHolder = StyleSheet.create({
  holder: { justifyContent: 'center', alignItems: 'center' },
}).holder;

export interface ActivityIndicatorProps extends ComponentProps<typeof PlatformSpinner> {
  /** Replaces the centring style of the holder whole, also when null. */
  holderStyles?: StyleProp<ViewStyle>;
}

export function ActivityIndicator({
  holderStyles = defaultHolder,
  size = 'small',
  color = '#0000ff',
  animating = true,
  hidesWhenStopped = true,
  ...rest
}: ActivityIndicatorProps) {
  return (
    <View style={holderStyles}>
      <PlatformSpinner
        {...rest}
        size={size}
        color={color}
        animating={animating}
        hidesWhenStopped={hidesWhenStopped}
      />
    </View>
  );
}

ActivityIndicator.displayName = 'ActivityIndicator_Zindars';
ActivityIndicator.styles = schemaFromDefaultStyles(defaultHolder);

export default ActivityIndicator;
