import type { PlayerInstance } from './playerInstance';

type Settings = Pick<
  PlayerInstance,
  | 'textTrack'
  | 'audioTrack'
  | 'videoTrack'
  | 'volume'
  | 'muted'
  | 'seekingRestrictions'
  | 'textInset'
>;

/** For components and hooks: React's compiler gives up on those that assign to what they were given. */
export function adjustPlayer(
  player: PlayerInstance | null | undefined,
  settings: Partial<Settings>,
): void {
  if (player) Object.assign(player, settings);
}
