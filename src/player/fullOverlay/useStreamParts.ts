import type { PlayerInstance } from '../core/playerInstance';
import { isSubtitlesOff } from '../core/trackLists';
import type { PlayerEventName } from '../core/types';
import { usePlayerSnapshot } from '../hooks/usePlayerSnapshot';

const EVENTS: PlayerEventName[] = [
  'loadedmetadata',
  'addtexttrack',
  'audiotrackchanged',
  'videotrackchanged',
];

const readParts = (player: PlayerInstance | null | undefined) => {
  const { textTracks = [], audioTracks = [], videoTracks = [] } = player ?? {};
  return {
    /** There is something to choose from; the entry that turns subtitles off is none. */
    hasTracks: audioTracks.length > 1 || textTracks.some((track) => !isSubtitlesOff(track)),
    hasVideoTracks: videoTracks.length > 0,
    hasMetadata: player?.isMetadataLoaded ?? false,
  };
};

/** What the stream offers to choose. */
export const useStreamParts = (player: PlayerInstance) =>
  usePlayerSnapshot(player, EVENTS, readParts);
