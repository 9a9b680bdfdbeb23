import type { ComponentRef, ReactNode, Ref } from 'react';
import {
  type Insets,
  type KeyDownEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';

export interface PressAreaProps extends Omit<PressableProps, 'style' | 'children'> {
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
  /** Laid over the looks of the press states, so its opacity or background wins. */
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  /** Laid over `style` while a mouse is above the area. */
  hoverStyle?: StyleProp<ViewStyle>;
}

/** Browsers tell about the mouse as well. */
interface PressState {
  pressed: boolean;
  hovered?: boolean;
}

const PRESSED_OPACITY = 0.4;

const styles = StyleSheet.create({
  // Browsers draw their focus ring in this colour, and only for those who use the keyboard.
  // The second press of a double one would mark the texts of the page that the first has opened.
  base: { outlineColor: Theme.primaryTextColor, outlineOffset: 2, userSelect: 'none' },
  pressed: { opacity: PRESSED_OPACITY },
  // Lies above the neighbours that its extra area covers.
  raised: { zIndex: 1 },
});

/** Browsers know no press area beyond a view's own box, so an invisible child makes up for it. */
function ExtraArea({ slop }: { slop: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return (
    <View
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
}

/** Browsers know no selected buttons; their screen readers tell the current one of a group. */
const asCurrent = (isSelected?: boolean) =>
  isWebBased && isSelected ? { 'aria-current': true } : null;

const ROLES_WITHOUT_SPACE = new Set([null, 'button', 'link']);

/**
 * Enter presses everything, the space key all but links. Browsers see to real buttons themselves.
 * Their touch layer takes Enter for the others, but leaves links to the browser, which knows only
 * those with an address; of the space key it leaves out check boxes, options, switches, tabs and
 * menu entries.
 */
function pressByKey(event: KeyDownEvent) {
  const { key, repeat, target, currentTarget } = event as unknown as KeyboardEvent;
  const area = currentTarget as HTMLElement;
  const role = area.getAttribute('role');
  const isLeftOut =
    key === 'Enter' ? role === 'link' : key === ' ' && !ROLES_WITHOUT_SPACE.has(role);
  if (target !== area || !isLeftOut) return;
  // Else the page scrolls.
  event.preventDefault();
  if (!repeat) area.click();
}

/** Whatever can be pressed in the app: looks for pressed, hover and focus, and a button by name. */
export function PressArea({
  children,
  style,
  activeOpacity = PRESSED_OPACITY,
  hoverStyle,
  hitSlop,
  ...rest
}: PressAreaProps) {
  const hasExtraArea = Boolean(hitSlop) && !rest.disabled;
  return (
    <Pressable
      accessibilityRole="button"
      {...(rest.role ? null : asCurrent(rest['aria-selected']))}
      onKeyDown={isWebBased ? pressByKey : undefined}
      {...rest}
      hitSlop={hitSlop}
      style={({ pressed, hovered }: PressState) => [
        styles.base,
        hasExtraArea && styles.raised,
        pressed &&
          (activeOpacity === PRESSED_OPACITY ? styles.pressed : { opacity: activeOpacity }),
        style,
        hovered && hoverStyle,
      ]}
    >
      {isWebBased && hasExtraArea && hitSlop ? <ExtraArea slop={hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
