import type { ViewStyle } from 'react-native';
import type { MenuSide } from '../../utilities/menuArrow';

export interface ButtonDimensions {
  /** In the picker's parent. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** In the window. */
  pageX: number;
  pageY: number;
  /** The part of the window that the system's bars leave free. */
  pageWidth: number;
  pageTop?: number;
  pageHeight: number;
}

export interface MenuDimensions {
  width: number;
  height: number;
}

export interface MenuPosition extends MenuSide {
  top?: number;
  left?: number;
  transform?: Exclude<ViewStyle['transform'], string>;
}

interface Measurements {
  buttonDimensions?: ButtonDimensions;
  menuDimensions?: MenuDimensions;
}

/** Below the button and along its left edge; on the other side where the window would cut the menu. */
export function getPosition({ buttonDimensions, menuDimensions }: Measurements): MenuPosition {
  if (!buttonDimensions || !menuDimensions) return {};
  const { width, height, pageX, pageY, pageWidth, pageHeight } = buttonDimensions;
  const isAbove = pageY + height + menuDimensions.height > pageHeight;
  const isAlongRightEdge = pageX + menuDimensions.width > pageWidth;
  const transform = [
    ...(isAbove ? [{ translateY: -(height + menuDimensions.height) }] : []),
    ...(isAlongRightEdge ? [{ translateX: -(menuDimensions.width - width) }] : []),
  ];
  return {
    top: pageY + height,
    left: pageX,
    horizontal: isAlongRightEdge ? 'right' : 'left',
    vertical: isAbove ? 'bottom' : 'top',
    ...(transform.length > 0 && { transform }),
  };
}

/** The longer of the two sides holds any menu; what has no room there is scrolled to. */
export const getRoomForMenu = (button: ButtonDimensions): number => {
  const { pageY, height, pageTop = 0, pageHeight } = button;
  return Math.max(pageY - pageTop, pageHeight - pageY - height);
};
