import type { Device } from './device.ts';

/** What it covers of the screen. */
const SHARE = 0.4;

/** ReactRootView.java, RCTKeyboardObserver.mm: only iPhones tell before it moves. */
export function tellKeyboard(
  { model, size: { width, height }, insets }: Device,
  emit: (name: string, event: object) => void,
  isOpen: boolean,
): void {
  const covered = Math.round(height * SHARE);
  const isIPhone = model.system === 'ios';
  const event = {
    duration: 0,
    easing: 'keyboard',
    endCoordinates: {
      screenX: 0,
      screenY: isOpen ? height - covered : height,
      width,
      // Android leaves its buttons out.
      height: isIPhone ? covered : isOpen ? covered - insets.bottom : 0,
    },
  };
  const change = isOpen ? 'Show' : 'Hide';
  if (isIPhone) emit(`keyboardWill${change}`, event);
  emit(`keyboardDid${change}`, event);
}
