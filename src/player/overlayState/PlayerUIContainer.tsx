/*
 * Keeps the reducer state of one overlay and hands it, together with `dispatch`, to everything
 * below through `PlayerUIContext`. Each mounted provider starts from `PlayerUIState` and has a
 * state of its own, so two overlays do not affect each other, and unmounting one drops its state.
 */
import { type ReactNode, useReducer } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from '@/kit/primitives/View';
import { PlayerUIContext, PlayerUIReducer, PlayerUIState } from './overlayState';

const styles = StyleSheet.create({
  box: { position: 'relative', flexDirection: 'column', flex: 1 },
  full: { width: '100%', height: '100%' },
});

export function PlayerUIContextProvider({ children }: { children?: ReactNode }) {
  const [state, dispatch] = useReducer(PlayerUIReducer, PlayerUIState);
  return <PlayerUIContext value={{ state, dispatch }}>{children}</PlayerUIContext>;
}

interface PlayerUIContainerProps {
  children?: ReactNode;
  /**
   * Takes the place of the full width and height instead of adding to them; `flex: 1` from the box
   * stays unless this overrides it.
   */
  style?: StyleProp<ViewStyle>;
}

/** The box of one player overlay, with the state that its controls share. */
export function PlayerUIContainer({ children, style = styles.full }: PlayerUIContainerProps) {
  return (
    <PlayerUIContextProvider>
      <View style={[styles.box, style]}>{children}</View>
    </PlayerUIContextProvider>
  );
}

PlayerUIContextProvider.displayName = 'PlayerUIContextProvider';
PlayerUIContainer.displayName = 'PlayerUIContainer';
