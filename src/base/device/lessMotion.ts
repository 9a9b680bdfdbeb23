import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

const listeners = new Set<() => void>();
let isAskedFor = false;

function update(isReduced: boolean) {
  isAskedFor = isReduced;
  for (const listener of listeners) listener();
}

// Until the system has answered, things move.
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the viewer has asked the system for less motion. */
export const useLessMotion = (): boolean => useSyncExternalStore(subscribe, () => isAskedFor);
