import { type ComponentRef, useEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  type KeyUpEvent,
  StyleSheet,
  View,
} from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';
import { Icon } from '../icon/Icon';

/** What a row's handle tells the list. */
export interface RowDrag {
  /** The row is on its way, by pointer or by keyboard. */
  isLifted: boolean;
  lift: (pageY: number) => void;
  follow: (pageY: number) => void;
  /** Gives true where the key was meant for the row. */
  pressKey: (key: string) => boolean;
  drop: () => void;
  cancel: () => void;
}

interface DragHandleProps {
  drag: RowDrag;
  label: string;
  testID?: string;
}

const LONG_PRESS = 300;
/** A finger that has moved this far scrolls the list. */
const TOUCH_SLOP = 8;

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'stretch',
    width: 56,
    alignItems: 'center',
    justifyContent: 'center',
    outlineColor: Theme.primaryTextColor,
    outlineOffset: -2,
  },
  icon: { width: 24, height: 24 },
});

const stopEvent = (event: Event) => event.stopPropagation();
const preventEvent = (event: Event) => event.preventDefault();

/** Browsers would scroll, mark text, drag the picture or open a menu in the middle of a drag. */
function keepFromBrowser(handle: HTMLElement, isDragging: () => boolean) {
  const keepFromScrolling = (event: Event) => {
    if (isDragging()) event.preventDefault();
  };
  const listeners: [string, (event: Event) => void][] = [
    ['pointerdown', stopEvent],
    ['mousedown', preventEvent],
    ['dragstart', preventEvent],
    ['contextmenu', preventEvent],
    ['touchmove', keepFromScrolling],
  ];
  for (const [name, listen] of listeners) handle.addEventListener(name, listen, { passive: false });
  return () => {
    for (const [name, listen] of listeners) handle.removeEventListener(name, listen);
  };
}

const isMouse = ({ nativeEvent }: GestureResponderEvent) =>
  (nativeEvent as { type?: string }).type === 'mousedown';

/** Drags its row: a mouse from its first move, a finger after a long press, and the keyboard. */
export function DragHandle({ drag, label, testID }: DragHandleProps) {
  const area = useRef<ComponentRef<typeof View>>(null);
  const press = useRef({ pageY: 0, isMouse: false, isDragging: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const endWaiting = () => clearTimeout(timer.current);
    if (!isWebBased) return endWaiting;
    const release = keepFromBrowser(
      area.current as unknown as HTMLElement,
      () => press.current.isDragging,
    );
    return () => {
      endWaiting();
      release();
    };
  }, []);

  const begin = (pageY: number) => {
    press.current.isDragging = true;
    drag.lift(pageY);
  };
  const end = (finish: () => void) => {
    clearTimeout(timer.current);
    if (press.current.isDragging) finish();
    press.current.isDragging = false;
  };
  const handleKey = (event: KeyDownEvent) => {
    if (!drag.pressKey(event.nativeEvent.key)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // The phone in the browser takes this key for its back key when it is released.
  const keepEscape = (event: KeyUpEvent) => {
    if (event.nativeEvent.key === 'Escape') event.stopPropagation();
  };

  return (
    <View
      ref={area}
      testID={testID}
      accessible
      accessibilityRole="button"
      aria-label={label}
      {...(isWebBased ? { tabIndex: 0, 'aria-pressed': drag.isLifted } : null)}
      onKeyDown={isWebBased ? handleKey : undefined}
      onKeyUp={isWebBased ? keepEscape : undefined}
      onBlur={isWebBased ? drag.cancel : undefined}
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => {
        const { pageY } = event.nativeEvent;
        press.current = { pageY, isMouse: isMouse(event), isDragging: false };
        if (!press.current.isMouse) timer.current = setTimeout(() => begin(pageY), LONG_PRESS);
      }}
      onResponderMove={({ nativeEvent: { pageY } }) => {
        const { isDragging, isMouse, pageY: first } = press.current;
        if (isDragging) drag.follow(pageY);
        else if (isMouse) begin(first);
        else if (Math.abs(pageY - first) > TOUCH_SLOP) clearTimeout(timer.current);
      }}
      // A finger that has not waited scrolls the list.
      onResponderTerminationRequest={() => !press.current.isDragging}
      onResponderRelease={() => end(drag.drop)}
      onResponderTerminate={() => end(drag.cancel)}
      style={styles.handle}
    >
      <Icon name="drag_handle" style={styles.icon} />
    </View>
  );
}
