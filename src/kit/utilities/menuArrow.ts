import type { ViewStyle } from 'react-native';

/** The side of its button that a menu is aligned with, and whether it hangs below ("top") or stands above. */
export interface MenuSide {
  horizontal?: 'left' | 'right';
  vertical?: 'top' | 'bottom';
}

const PLACES: Record<'left' | 'right', ViewStyle> = {
  left: { left: '10%' },
  right: { left: '80%' },
};

/** Where the arrow of a menu pokes out towards its button. */
export function getIconPosition({ horizontal, vertical }: MenuSide, size: number): ViewStyle {
  return {
    ...(horizontal && PLACES[horizontal]),
    ...(vertical === 'top' && { top: -(size - 1) }),
    ...(vertical === 'bottom' && { top: '100%', transform: [{ rotateX: '180deg' }] }),
  };
}
