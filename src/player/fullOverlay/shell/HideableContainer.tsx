/*
 * Draws the player's controls over a surface for taps and fades them in and out. Whether they show
 * is decided in useVisibility; taps, keys, mouse moves and focus only call its show, hide and
 * keep. The tap surface is drawn first and so lies behind the controls, whose layer lets touches
 * between the children fall through to it. Hidden children stay mounted, so they are also closed
 * to touch, focus and screen readers.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from '@/kit/primitives/SafeAreaView';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { Ratio } from '@/kit/theme/ratio';
import { useTheme } from '@/kit/theme/ThemeContext';
import { useInert } from '@/kit/utilities/useInert';
import { LinearGradient } from '@/platform/gradient';
import { fade } from '@/platform/motion';
import type { PlayerInstance } from '../../core/playerInstance';
import { TapArea } from './TapArea';
import { useMouse } from './useMouse';
import { useShowingKeys } from './useShowingKeys';
import { useVisibility, type VisibilityInputs } from './useVisibility';

interface HideableContainerProps extends VisibilityInputs {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The caller's own value, to let other views come and go with the controls. */
  opacityValue?: Animated.Value;
  /** Moved by double taps. */
  playerInstance?: PlayerInstance | null;
}

const FADE = { duration: 200, isLayout: true };
const DEFAULT_COLORS = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'];

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 3,
    overflow: 'hidden',
    flexDirection: 'column',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
  },
  // White icons stay readable over any picture.
  controls: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  safe: { width: '100%', height: '100%', pointerEvents: 'box-none' },
  gradient: { position: 'absolute', left: 0, width: '100%', pointerEvents: 'none' },
  top: { top: 0, height: Ratio(140) },
  bottom: { bottom: 0, height: isFactorTv ? '86%' : Ratio(180) },
});

function Gradients() {
  const { theme } = useTheme();
  // The default pair stands in only when the theme has no list at all; a colour lacking in a given
  // list becomes an empty string. The bottom gradient takes the pair in reverse.
  const [edge = '', middle = ''] = theme?.color?.gradient3?.colors ?? DEFAULT_COLORS;
  return (
    <>
      <LinearGradient colors={[edge, middle]} style={[styles.gradient, styles.top]} />
      <LinearGradient colors={[middle, edge]} style={[styles.gradient, styles.bottom]} />
    </>
  );
}

/** The layer of the controls: comes with a tap and goes by itself; a double tap moves the picture. */
export function HideableContainer({
  children,
  style,
  opacityValue,
  playerInstance,
  ...inputs
}: HideableContainerProps) {
  const { isShown, isBusy, show, hide, keep } = useVisibility(inputs);
  // The initializer makes one value for the life of the component. It starts at 1, so a layer that
  // is mounted hidden still fades out from full opacity.
  const [ownOpacity] = useState(() => new Animated.Value(1));
  const opacity = opacityValue ?? ownOpacity;
  const controls = useRef<ComponentRef<typeof Animated.View>>(null);
  // Opacity alone would leave invisible buttons within reach.
  useInert(controls, !isShown);
  useShowingKeys(isShown, show);
  // Since show does nothing while the controls are there, a moving mouse needs keep to restart
  // their timer.
  const followMouse = useMouse(isShown ? keep : show);

  // The cleanup stops a running fade before the next one starts. If the controls come back 100 ms
  // into the 200 ms of fading out, two animations would otherwise drive the same value in opposite
  // directions.
  useEffect(() => {
    const change = fade(opacity, isShown ? 1 : 0, FADE);
    change.start();
    return () => change.stop();
  }, [opacity, isShown]);

  return (
    <View onPointerMove={followMouse} style={[styles.layer, style]}>
      <TapArea
        isShown={isShown}
        isBusy={isBusy}
        onShow={show}
        onHide={hide}
        onBackward={(time) => playerInstance?.backward(time)}
        onForward={(time) => playerInstance?.forward(time)}
      />
      <Animated.View
        ref={controls}
        testID="player_controls"
        onFocus={keep}
        pointerEvents={isShown ? 'box-none' : 'none'}
        accessibilityElementsHidden={!isShown}
        importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
        style={[styles.controls, { opacity }]}
      >
        <Gradients />
        <SafeAreaView style={styles.safe}>{children}</SafeAreaView>
      </Animated.View>
    </View>
  );
}

HideableContainer.displayName = 'HideableContainer';
