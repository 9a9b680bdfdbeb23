import { View, type ViewStyle } from 'react-native';
import type { FadedEdgesProps } from './types';

/** The package for masks would draw the mask here, and not what lies beneath. */
export function FadedEdges({ size, colors, hasStartFade, hasEndFade, children }: FadedEdgesProps) {
  const [inner, edge] = colors;
  const stops = [
    `${hasStartFade ? edge : inner} 0`,
    `${inner} ${size}px`,
    `${inner} calc(100% - ${size}px)`,
    `${hasEndFade ? edge : inner} 100%`,
  ];
  const mask = { maskImage: `linear-gradient(${stops.join(', ')})` } as ViewStyle;
  return <View style={[{ flex: 1, flexDirection: 'row', height: '100%' }, mask]}>{children}</View>;
}
