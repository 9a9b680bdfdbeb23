import type { PropsWithChildren } from 'react';
import type { ViewProps } from 'react-native';

/** In parts of the box, from its upper left corner. */
interface Point {
  x: number;
  y: number;
}

/** Runs downwards unless told otherwise, and along the edges of its box: its points share x or y. */
export interface LinearGradientProps extends PropsWithChildren<ViewProps> {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1. */
  locations?: readonly [number, number, ...number[]];
  start?: Point;
  end?: Point;
}
