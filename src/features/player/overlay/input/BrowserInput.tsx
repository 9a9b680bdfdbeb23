/*
 * Turns mouse and keyboard use into overlay actions. Pointer moves, clicks and focus bring up the
 * controls, two quick clicks switch full screen, and useKeys handles the keys. The last pointer
 * position and click time live in refs, since changing them needs no render.
 */
import { useRef } from 'react';
import { type PointerEvent, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKeys } from '@/ui';
import type { PlayerInputProps } from '../types';

const DOUBLE_CLICK = 300;

const styles = StyleSheet.create({
  area: { flex: 1 },
  // Phones know neither value.
  picture: { flex: 1, cursor: 'default' as ViewStyle['cursor'] },
  hiddenPointer: { cursor: 'none' as ViewStyle['cursor'] },
});

/** Mouse and keyboard. */
export function BrowserInput({
  disable,
  isShown,
  showUI,
  markActivity,
  isFullScreen,
  toggleFullScreen,
  onPlayPausePress,
  onSeekBackward,
  onSeekForward,
  onInfoPress,
  children,
}: PlayerInputProps) {
  const pointer = useRef({ x: 0, y: 0 });
  const lastClick = useRef(0);

  // When disabled, only i and the arrows drop out; f, Escape and space keep working.
  useKeys({
    f: toggleFullScreen,
    // The toggle would otherwise enter full screen from a window.
    Escape: () => {
      if (isFullScreen) toggleFullScreen();
    },
    ' ': () => {
      onPlayPausePress();
      showUI();
    },
    ...(disable ? null : { i: onInfoPress, ArrowLeft: onSeekBackward, ArrowRight: onSeekForward }),
  });

  const followPointer = ({ nativeEvent: { pageX: x, pageY: y } }: PointerEvent) => {
    // Browsers also tell of a pointer that rests while something moves under it.
    if (x === pointer.current.x && y === pointer.current.y) return;
    pointer.current = { x, y };
    if (isShown) markActivity();
    else showUI();
  };
  const click = () => {
    showUI();
    const now = Date.now();
    // The first click acts at once instead of waiting for a second. A double click leaves
    // lastClick alone: of clicks at 1000, 1200 and 1400 ms, the second toggles, and the third, 400
    // ms after the first, starts anew.
    if (now - lastClick.current < DOUBLE_CLICK) toggleFullScreen();
    else lastClick.current = now;
  };

  return (
    <View
      style={styles.area}
      onPointerMove={followPointer}
      // Controls that are reached by keyboard must be seen.
      onFocus={showUI}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={disable}
        onPress={click}
        style={[styles.picture, !isShown && !disable && styles.hiddenPointer]}
      >
        {children}
      </Pressable>
    </View>
  );
}
