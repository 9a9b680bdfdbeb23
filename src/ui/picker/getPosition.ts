import type { ViewStyle } from 'react-native';
import { Device } from '@/base/device';

/** The layer that the menu lies in, and the trigger's place in it. */
export interface TriggerLayout {
  width: number;
  height: number;
  pageX: number;
  pageY: number;
  buttonWidth: number;
  buttonHeight: number;
}

export interface MenuPosition extends Pick<ViewStyle, 'left' | 'right' | 'top' | 'bottom'> {
  width: number;
  /** Ends before the window does; the entries beyond are scrolled to. */
  maxHeight: number;
  /** The side of the window that the trigger is on. */
  horizontal: 'left' | 'right';
  /** "top": the menu opens downward. */
  vertical: 'top' | 'bottom';
}

const MAX_MENU_HEIGHT = 300;
/** Between a menu and the edge of a low window; an arrow takes a part of it. */
const EDGE = 24;
// Hides the trigger's lower border, which Android would show between the two.
const ANDROID_OVERLAP = 2;

/**
 * Puts a menu next to its trigger, towards the middle of the window. `inPage`: in coordinates of
 * the window; otherwise in those of the trigger's own box.
 */
export function getPosition(layout: TriggerLayout, inPage: boolean): MenuPosition {
  const { width, height, pageX, pageY, buttonWidth, buttonHeight } = layout;
  const isOnLeft = pageX + buttonWidth / 2 <= width / 2;
  const isInUpperHalf = pageY + buttonHeight / 2 <= height / 2;
  const room = isInUpperHalf ? height - (pageY + buttonHeight) : pageY;
  const overlap = Device.isAndroid ? ANDROID_OVERLAP : 0;
  return {
    width: buttonWidth,
    maxHeight: Math.min(MAX_MENU_HEIGHT, room - EDGE),
    ...(isOnLeft
      ? { left: inPage ? pageX : 0, horizontal: 'left' }
      : { right: inPage ? width - (pageX + buttonWidth) : 0, horizontal: 'right' }),
    ...(isInUpperHalf
      ? { top: (inPage ? pageY + buttonHeight : buttonHeight) - overlap, vertical: 'top' }
      : {
          bottom: inPage ? height - pageY : buttonHeight,
          vertical: 'bottom',
        }),
  };
}
