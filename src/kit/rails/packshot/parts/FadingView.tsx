import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { fade } from '@/platform/motion';
import { View, type ViewProps } from '../../../primitives/View';
import { isFactorTv } from '../../../runtime/flags';
import { FADE_IN } from '../../fadeIn';

/** On televisions the texts of a tile come a moment after it; elsewhere they are there at once. */
export const FadingView = isFactorTv ? TvFadingView : View;

function TvFadingView({ style, ...rest }: ViewProps) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = fade(shown, 1, FADE_IN);
    animation.start();
    return () => animation.stop();
  }, [shown]);
  return (
    <Animated.View {...rest} style={[style, { opacity: shown, transform: [{ scaleY: shown }] }]} />
  );
}
