import type { PlayerEventName, PlayerInstance, PlayerTrack } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';

const EVENTS: PlayerEventName[] = [
  'loadedmetadata',
  'addtexttrack',
  'texttrackchanged',
  'audiotrackchanged',
];
const NO_TRACKS: PlayerTrack[] = [];

/** Entries that the engine puts among the subtitles so that they can be turned off. */
const OFF_TRACKS: readonly string[] = ['empty', 'text_off'];
export const isOffTrack = ({ id }: { id: string }): boolean => OFF_TRACKS.includes(id);

const readTracks = (player: PlayerInstance | null | undefined) => {
  const audioTracks = player?.audioTracks ?? NO_TRACKS;
  const textTracks = player?.textTracks ?? NO_TRACKS;
  return {
    audioTracks,
    textTracks,
    audioTrack: player?.audioTrack ?? null,
    textTrack: player?.textTrack ?? null,
    hasAudioChoice: audioTracks.length > 1,
    // One language of subtitles is a choice too: with them or without.
    hasTextChoice: textTracks.some((track) => !isOffTrack(track)),
  };
};

/** The languages that the stream offers, and those that it plays in. */
export const useTracks = (player: PlayerInstance | null | undefined) =>
  usePlayerSnapshot(player, EVENTS, readTracks);
