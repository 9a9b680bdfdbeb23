import { View, type ViewStyle } from 'react-native';
import type { LinearGradientProps } from './types';

const DOWNWARDS = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

const getDirection = ({ start = DOWNWARDS.start, end = DOWNWARDS.end }: LinearGradientProps) => {
  if (start.y !== end.y) return start.y < end.y ? 'bottom' : 'top';
  return start.x < end.x ? 'right' : 'left';
};

/** The package's own measures its box and is drawn a second time, which tells in rails of many tiles. */
export function LinearGradient(props: LinearGradientProps) {
  const { colors, locations, start: _start, end: _end, style, ...rest } = props;
  const stops = colors.map((color, index) =>
    locations ? `${color} ${(locations[index] ?? 1) * 100}%` : color,
  );
  const backgroundImage = `linear-gradient(to ${getDirection(props)}, ${stops.join(', ')})`;
  return <View {...rest} style={[style, { backgroundImage } as ViewStyle]} />;
}
