/*
 * Describes what the native player view accepts: the player's listeners, four optional view
 * callbacks, and the engine and source settings. The index signature lets further options through
 * as `unknown`, so whoever reads one has to narrow it first.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerListeners } from '../core/playerInstance';
import type { PlayerSource } from '../core/types';

export interface PlayerViewCallbacks {
  onCanPlay?: () => void;
  onWaiting?: () => void;
  onCastingStarted?: () => void;
  onCastingEnded?: () => void;
}

/** The members of the player's `listeners`, the options, and the engine's key. */
export interface PlayerNativeProps<Surface> extends PlayerListeners, PlayerViewCallbacks {
  ref?: Ref<Surface>;
  engine?: string;
  nativeUI?: boolean;
  source?: PlayerSource;
  style?: StyleProp<ViewStyle>;
  [option: string]: unknown;
}
