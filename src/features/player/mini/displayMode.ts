import { createStore, useStore } from 'zustand';

interface DisplayMode {
  isMini: boolean;
}

/**
 * Whether the player fills the screen or lies small at its lower edge. No control of the player
 * makes it small; the page that starts one item of each kind does.
 */
const mode = createStore<DisplayMode>()(() => ({ isMini: false }));

export const setMiniPlayer = (isMini: boolean): void => mode.setState({ isMini });

export const useMiniPlayer = (): boolean => useStore(mode, ({ isMini }) => isMini);
