import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

function subscribe(onChange: () => void): () => void {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

function isLandscape(): boolean {
  const { width, height } = Dimensions.get('window');
  return width > height;
}

/** Redraws when the window turns, not at every change of its size. */
export function useDimensions(): { isLandscape: boolean } {
  return { isLandscape: useSyncExternalStore(subscribe, isLandscape, isLandscape) };
}
