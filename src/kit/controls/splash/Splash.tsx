import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type ImageStyle, StyleSheet, type ViewStyle } from 'react-native';
import { fade } from '@/platform/motion';
import { Image } from '../../primitives/Image';
import { isFactorTv } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles, type StyleFunction } from '../../theme/createThemedStyles';
import { useTheme } from '../../theme/ThemeContext';
import type { StaticSplashConfig } from './useSplashViewModel';

interface SplashSheet {
  holder?: ViewStyle;
  image?: ImageStyle;
}

interface SplashProps {
  styles?: StyleFunction<SplashSheet>;
  staticSplashConfig?: StaticSplashConfig;
  /** Called once the animation has run or was stopped. */
  onFinish?: () => void;
  testID?: string;
  /** Length of each of the two fades, in milliseconds. */
  animationDuration?: number;
}

const ABOVE_ALL = 99999;

export const getSplashScreenStyles = createThemedStyles<SplashSheet>(({ color }) => ({
  holder: {
    ...StyleSheet.absoluteFill,
    zIndex: ABOVE_ALL,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.background1,
  },
  image: { width: 166, height: 194, marginBottom: 20 },
}));

function SplashView({
  styles = getSplashScreenStyles,
  staticSplashConfig,
  onFinish,
  testID,
  animationDuration = 0,
}: SplashProps) {
  const { theme } = useTheme();
  const sheet = styles(theme);
  const [logoOpacity] = useState(() => new Animated.Value(0));
  const [viewOpacity] = useState(() => new Animated.Value(1));

  const animate = useEffectEvent(() => {
    const logoDelay = isFactorTv ? animationDuration / 2 : 1;
    const viewDelay = isFactorTv ? animationDuration * 1.5 : animationDuration;
    const sequence = Animated.sequence([
      fade(logoOpacity, 1, { duration: animationDuration, delay: logoDelay }),
      fade(viewOpacity, 0, { duration: animationDuration, delay: viewDelay }),
    ]);
    sequence.start(() => onFinish?.());
    return sequence;
  });
  useEffect(() => {
    const sequence = animate();
    return () => sequence.stop();
  }, []);

  const logo = theme?.logo || staticSplashConfig?.logo;
  const background = theme?.splashBackgroundImage || staticSplashConfig?.background;
  return (
    <Animated.View style={[sheet.holder, { opacity: viewOpacity }]} testID={testID}>
      {background ? <Image source={background} style={StyleSheet.absoluteFill} noFallback /> : null}
      {logo ? (
        <Animated.View style={[sheet.image as ViewStyle, { opacity: logoOpacity }]}>
          <Image source={logo} style={sheet.image} resizeMode="contain" noFallback />
        </Animated.View>
      ) : null}
    </Animated.View>
  );
}

export const Splash = overridable(SplashView, 'SplashScreen');
