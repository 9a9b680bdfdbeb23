import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { View } from '@/kit/primitives/View';
import { DRAWINGS } from './drawings';
import { IconName } from './IconName';

export { IconName };

export interface IconProps {
  name: IconName;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const styles = StyleSheet.create({
  // A press goes to the button around the icon.
  box: { pointerEvents: 'none' },
  usual: { position: 'relative', width: 24, height: 24 },
});

/** Fills the box that `style` gives it. */
export function Icon({ name, color = 'white', style, testID }: IconProps) {
  const drawing = DRAWINGS[name];
  return (
    <View style={[style, styles.box]} testID={testID}>
      {drawing ? (
        <Svg width="100%" height="100%" viewBox={drawing.frame} fill={color}>
          <Path d={drawing.path} fill={drawing.isWhite ? 'white' : color} />
        </Svg>
      ) : null}
    </View>
  );
}

/** 24 by 24 unless the caller says otherwise. */
export const StyledIcon = ({ style, ...rest }: IconProps) => (
  <Icon {...rest} style={[styles.usual, style]} />
);

StyledIcon.displayName = 'StyledIcon';
