import type { AudioTrack, SubtitleTrack, VideoPlayer, VideoTrack } from 'expo-video';
import { TrackKind, TrackType } from '../../constants';
import type { EngineTracks } from '../../engineDriver';
import type { PlayerTrack } from '../../types';

type Named = AudioTrack | SubtitleTrack;

// What the viewer chose once is looked for in later streams by its id, so the engine's own numbers
// won't do.
const idOf = ({ language, name, label }: Named) => `${language} ${name ?? label}`;
const bitrateOf = ({ peakBitrate, averageBitrate, bitrate }: VideoTrack) =>
  peakBitrate ?? averageBitrate ?? bitrate ?? undefined;

const toTrack =
  (type: PlayerTrack['type'], kind: PlayerTrack['kind'], selected: Named | null) =>
  (track: Named): PlayerTrack => ({
    id: idOf(track),
    label: track.label,
    language: track.language,
    kind,
    type,
    selected: selected !== null && idOf(selected) === idOf(track),
  });

export function readTracks(player: VideoPlayer): EngineTracks {
  return {
    text: player.availableSubtitleTracks.map(
      toTrack(TrackType.Text, TrackKind.Subtitles, player.subtitleTrack),
    ),
    audio: player.availableAudioTracks.map(
      toTrack(TrackType.Audio, TrackKind.Main, player.audioTrack),
    ),
    video: player.availableVideoTracks.map((track) => ({
      id: track.id,
      label: `${track.size.height}p`,
      language: '',
      kind: TrackKind.Variant,
      type: TrackType.Video,
      selected: player.videoTrack?.id === track.id,
      ...track.size,
      bitrate: bitrateOf(track),
    })),
  };
}

const find = <Track extends Named>(tracks: Track[], chosen: PlayerTrack | null) =>
  tracks.find((track) => idOf(track) === chosen?.id) ?? null;

export function selectText(player: VideoPlayer, chosen: PlayerTrack | null): void {
  player.subtitleTrack = find(player.availableSubtitleTracks, chosen);
}

export function selectAudio(player: VideoPlayer, chosen: PlayerTrack): void {
  player.audioTrack = find(player.availableAudioTracks, chosen) ?? player.audioTrack;
}

/**
 * The engine takes a largest picture size, but neither a quality nor a bit rate. So the cap names
 * the largest picture that keeps to it; a stream with nothing below the cap plays its smallest.
 */
export function capVideo(
  player: VideoPlayer,
  maxBitrate: number | undefined,
  chosen: PlayerTrack | null,
): void {
  const byRate = player.availableVideoTracks
    .filter((track) => bitrateOf(track) !== undefined)
    .sort((one, other) => (bitrateOf(one) ?? 0) - (bitrateOf(other) ?? 0));
  const fitting = byRate.filter((track) => (bitrateOf(track) ?? 0) <= (maxBitrate ?? Infinity));
  const capped = maxBitrate === undefined ? undefined : (fitting.at(-1) ?? byRate[0]);
  const picked = player.availableVideoTracks.find((track) => track.id === chosen?.id) ?? capped;
  player.maxResolution = picked?.size ?? null;
}
