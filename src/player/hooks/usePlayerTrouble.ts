import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerErrorRecord, PlayerEventName } from '../core/types';
import { usePlayerSnapshot } from './usePlayerSnapshot';

export interface PlayerTrouble {
  /** Playback has ended with this; the player's `play` tries again. */
  failure: PlayerErrorRecord | null;
  /** The picture stands still until the network is back; the player asks on by itself. */
  isWaitingForNetwork: boolean;
}

const EVENTS: PlayerEventName[] = ['troublechange'];

const readTrouble = (player: PlayerInstance | null | undefined): PlayerTrouble => ({
  failure: player?.failure ?? null,
  isWaitingForNetwork: player?.isWaitingForNetwork ?? false,
});

/** What keeps the viewer from watching, for the controls to say. */
export const usePlayerTrouble = (player: PlayerInstance | null | undefined): PlayerTrouble =>
  usePlayerSnapshot(player, EVENTS, readTrouble);
