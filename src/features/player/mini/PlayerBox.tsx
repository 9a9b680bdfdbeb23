import { type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { Device, hideBars, lockToLandscape, lockToPortrait, showBars } from '@/base/device';
import { Theme } from '@/base/theme';
import { setMiniPlayer } from './displayMode';
import type { useMiniBox } from './useMiniBox';

interface PlayerBoxProps {
  isMini: boolean;
  box: ReturnType<typeof useMiniBox>;
  children: ReactNode;
}

// A mouse that is drawn across the picture would mark the texts over it, which ends every gesture.
const NO_SELECTION = { userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  // Above the pages, below the dialogs of the app.
  full: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Theme.primaryBackgroundColor,
    zIndex: 1,
  },
  mini: {
    position: 'absolute',
    zIndex: 1,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    ...(Device.isPhone
      ? { left: 0, right: 0, bottom: 0, height: '14%' }
      : {
          right: '3%',
          bottom: '3%',
          width: '50%',
          maxWidth: 450,
          height: 120,
          borderWidth: 1,
          borderColor: Theme.secondaryTextColor,
        }),
  },
  collapsed: { width: 0, height: 0, minWidth: 0 },
});

export function openFullPlayer(): void {
  void lockToLandscape();
  setMiniPlayer(false);
  hideBars();
}

/** Where the player lies. The picture goes on whichever way that changes. */
export function PlayerBox({ isMini, box, children }: PlayerBoxProps) {
  useEffect(() => {
    if (!isMini) return;
    if (Device.isPhone) void lockToPortrait();
    showBars();
  }, [isMini]);

  return (
    <Animated.View
      testID={isMini ? 'miniplayer' : 'player'}
      style={[
        NO_SELECTION,
        isMini ? styles.mini : styles.full,
        isMini && { transform: [{ translateX: box.offset }] },
        box.isCollapsed && styles.collapsed,
      ]}
      {...(isMini ? box.panHandlers : null)}
    >
      {children}
    </Animated.View>
  );
}
