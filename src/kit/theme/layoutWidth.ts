import { createContext, useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { bucketOfWidth } from './breakpoints';

let layoutWidth = Dimensions.get('window').width;

/** The window's width as it was on entering the present size bucket: styles change at breakpoints only. */
export function getLayoutWidth(): number {
  const { width } = Dimensions.get('window');
  if (bucketOfWidth(width) !== bucketOfWidth(layoutWidth)) {
    layoutWidth = width;
  }
  return layoutWidth;
}

export function getSizeBucket(): string {
  return bucketOfWidth(Dimensions.get('window').width);
}

function subscribe(onChange: () => void): () => void {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

export function useLayoutWidth(): number {
  return useSyncExternalStore(subscribe, getLayoutWidth, getLayoutWidth);
}

/**
 * Set by the kit theme provider, so that whatever draws media entries redraws at the next breakpoint
 * without a subscription of its own. Null without a provider.
 */
export const LayoutWidthContext = createContext<number | null>(null);
