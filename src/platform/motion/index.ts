import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Animated, Easing, type EasingFunction, Platform } from 'react-native';
import { createListeners } from '../listeners';

const DEFAULT_DURATION = 180;
const EASE_OUT = Easing.out(Easing.quad);

const changes = createListeners<void>();
let isReduced = false;

function update(isWanted: boolean) {
  isReduced = isWanted;
  changes.emit();
}

// Until the system has answered, things move.
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

/** The viewer has asked the system for less motion. */
export const hasLessMotion = (): boolean => isReduced;

/** The same for what is drawn by it. */
export const useLessMotion = (): boolean => useSyncExternalStore(changes.add, hasLessMotion);

/** How long a movement of this length takes: none where the viewer wants less motion. */
export const getMotionTime = (duration: number): number => (isReduced ? 0 : duration);

interface FadeOptions {
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  easing?: EasingFunction;
  /** The value is a place or a size in the layout, which only JavaScript can change. */
  isLayout?: boolean;
}

/** Brings an opacity or a place to its next value; at once where the viewer wants less motion. */
export const fade = (
  value: Animated.Value,
  toValue: number,
  { duration = DEFAULT_DURATION, delay, easing = EASE_OUT, isLayout = false }: FadeOptions = {},
): Animated.CompositeAnimation =>
  Animated.timing(value, {
    toValue,
    duration: getMotionTime(duration),
    delay,
    easing,
    // Browsers have no native driver.
    useNativeDriver: !isLayout && Platform.OS !== 'web',
  });
