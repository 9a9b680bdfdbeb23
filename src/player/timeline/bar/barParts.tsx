/*
 * Holds the drawn pieces of the seek bar and the sizes they share. Two sizes, the bar's height and
 * the dot's diameter, are animated values that move between a resting and an active state. The
 * stretches of the bar are boxes placed in percent of its width, while the touch layer is a larger
 * box laid over all of them. Styles given by the caller come last in each piece and so win over
 * the built-in ones.
 */
import { type ComponentRef, type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Animated,
  type ColorValue,
  I18nManager,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { fade } from '@/platform/motion';
import { getSizeForDevice } from '../../overlayState/sizes';

const RESIZE_DURATION = 200;
/** The dot is small, so it keeps this much room around it, as the drag layer does. */
export const TOUCH_MARGIN = 20;

type Size = Animated.Value;

/**
 * Worked out once, when the module loads. The rest size holds while nothing is being sought, the
 * active one during a seek.
 */
const BAR_HEIGHT = { rest: getSizeForDevice(4, 6), active: getSizeForDevice(6, 6) };
const DOT_SIZE = { rest: getSizeForDevice(14, 0), active: getSizeForDevice(20, 0) };

function useAnimatedSize({ rest, active }: typeof BAR_HEIGHT, isActive: boolean): Size {
  // The initialiser runs once, so later drawings keep the same animated value. It starts at the
  // size for the current state, so a bar mounted while active does not grow into it.
  const [size] = useState(() => new Animated.Value(isActive ? active : rest));
  useEffect(() => {
    // The value sets width and height, which are layout properties that React Native's native
    // driver cannot animate, hence isLayout.
    const animation = fade(size, isActive ? active : rest, {
      duration: RESIZE_DURATION,
      isLayout: true,
    });
    animation.start();
    // A change in the middle of a resize stops the running animation, and the next one goes on
    // from the size reached so far. Unmounting stops it too.
    return () => animation.stop();
  }, [size, isActive, active, rest]);
  return size;
}

export const useBarHeight = (isActive: boolean) => useAnimatedSize(BAR_HEIGHT, isActive);

/**
 * React Native turns a row around in right-to-left layouts. Reversing it once more keeps the bar
 * running from left to right.
 */
const getRowDirection = () => (I18nManager.isRTL ? 'row-reverse' : 'row');

interface BoxProps extends Omit<ViewProps, 'style' | 'ref'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface BarPartProps extends BoxProps {
  height: Size;
}

export function Container({
  height,
  isHidden,
  style,
  ...rest
}: BarPartProps & { isHidden: boolean }) {
  // Opacity hides the bar without unmounting it, so its layout and the state of its children
  // survive.
  const box = { height, opacity: isHidden ? 0 : 1, flexDirection: getRowDirection() } as const;
  return <Animated.View {...rest} style={[{ position: 'relative' }, box, style]} />;
}

/** A stretch of the bar from `leftEdge` to `progress`, at most to `rightEdge`, in percent. */
export function AbsoluteContainer({
  height,
  leftEdge = 0,
  rightEdge = 100,
  progress = 100,
  color = 'white',
  style,
  ...rest
}: BarPartProps & {
  leftEdge?: number;
  rightEdge?: number;
  progress?: number;
  color?: ColorValue;
}) {
  // With edges 20 and 80, progress 50 gives a width of 30, progress 90 is held to 60, and progress
  // 10 would give -10 and becomes 0.
  const width = Math.max(0, Math.min(rightEdge - leftEdge, progress - leftEdge));
  const box = { left: `${leftEdge}%`, width: `${width}%`, backgroundColor: color } as const;
  return (
    <Animated.View
      {...rest}
      style={[{ position: 'absolute', height: '100%' }, { borderRadius: height }, box, style]}
    />
  );
}

export function DVRWindow({
  start,
  end,
  ...rest
}: BarPartProps & { start: number; end: number; color: ColorValue }) {
  // The window's end is passed as progress and the right edge stays at 100, so a window from 30 to
  // 70 is drawn at left 30 with width 40.
  return <AbsoluteContainer {...rest} leftEdge={start} progress={end} />;
}

export function ProgressDot({
  size,
  height,
  color = 'white',
  style,
  ...rest
}: BarPartProps & { size: Size; color?: ColorValue }) {
  return (
    <Animated.View
      {...rest}
      style={[
        { zIndex: 1, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
        { width: size, height: size, marginTop: height, backgroundColor: color },
        style,
      ]}
    />
  );
}

interface AnimatedProgressDotProps extends Omit<BoxProps, 'style'> {
  leftEdge: number;
  rightEdge: number;
  progress: number;
  isActive: boolean;
  containerHeight: Size;
  styles?: ViewStyle | null;
}

/** The dot on the position; touches go through it to the drag layer. */
export function AnimatedProgressDot({
  leftEdge,
  rightEdge,
  progress,
  isActive,
  containerHeight,
  styles,
  ...rest
}: AnimatedProgressDotProps) {
  const size = useAnimatedSize(DOT_SIZE, isActive);
  // Keeps the dot inside the edges: with a right edge of 40, progress 55 puts it at 40. Should the
  // edges cross, the left one wins.
  const left = Math.max(leftEdge, Math.min(rightEdge, progress));
  // This wrapper keeps the resting size while the dot inside it grows, and centres it, so the dot
  // swells around its place. The negative top and left margin make up for the padding.
  return (
    <View
      style={{
        position: 'absolute',
        zIndex: 1,
        width: DOT_SIZE.rest,
        height: DOT_SIZE.rest,
        left: `${left}%`,
        top: -TOUCH_MARGIN,
        padding: TOUCH_MARGIN,
        marginLeft: -TOUCH_MARGIN,
        alignItems: 'center',
        justifyContent: 'center',
        pointerEvents: 'none',
      }}
    >
      <ProgressDot
        {...rest}
        size={size}
        height={containerHeight}
        color={styles?.backgroundColor}
        style={styles}
      />
    </View>
  );
}

/** Browsers would scroll, go back a page or select texts with the same move. */
const OWN_GESTURE = { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle;

/** The drag layer: the whole bar and some room above and below. */
export function SeekingContainer({
  style,
  ...rest
}: BoxProps & { ref?: Ref<ComponentRef<typeof View>> }) {
  // With content-box the padding adds to the full height, and the negative margin moves the box up
  // by one padding: a bar 6 high takes touches over 46, with 20 above and 20 below. The sides get
  // no padding, so the measured width stays that of the bar.
  return (
    <View
      {...rest}
      style={[
        {
          position: 'absolute',
          zIndex: 2,
          width: '100%',
          height: '100%',
          boxSizing: 'content-box',
          paddingVertical: TOUCH_MARGIN,
          marginTop: -TOUCH_MARGIN,
        },
        isWebBased && OWN_GESTURE,
        style,
      ]}
    />
  );
}
