import type { ReactNode } from 'react';

export interface FadedEdgesProps {
  /** Height of a faded edge. */
  size: number;
  /** Only their opacities count: where the fade begins, and at the edge. */
  colors: readonly [string, string];
  hasStartFade: boolean;
  hasEndFade: boolean;
  children?: ReactNode;
}
