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

/** Android lists a language once for each quality of its sound. */
const withoutRepeats = <Track extends Named>(tracks: Track[]) =>
  tracks.filter((track, index) => tracks.findIndex((one) => idOf(one) === idOf(track)) === index);

/** The size is missing where only sound is sent, and on Android below 0 where it is unknown. */
const getPictures = ({ availableVideoTracks }: VideoPlayer) =>
  availableVideoTracks.filter(({ size }) => size?.width > 0 && size.height > 0);

const toTrack =
  (type: PlayerTrack['type'], kind: PlayerTrack['kind'], selected: Named | null | undefined) =>
  (track: Named): PlayerTrack => ({
    id: idOf(track),
    label: track.label ?? '',
    language: track.language ?? '',
    kind,
    type,
    selected: Boolean(selected && idOf(selected) === idOf(track)),
  });

/** Both systems name the sound only once it was chosen; before, they play the default one. */
function findAudio({ audioTrack, availableAudioTracks: tracks }: VideoPlayer) {
  const chosen = audioTrack && tracks.find((track) => idOf(track) === idOf(audioTrack));
  return chosen ?? tracks.find(({ isDefault }) => isDefault) ?? tracks[0];
}

/**
 * `chosenText`: engines show no subtitles but chosen ones. Android's names one all the same, in the
 * language that the viewer has set for the captions of the system.
 */
export function readTracks(
  player: VideoPlayer,
  chosenText: PlayerTrack | null = null,
): EngineTracks {
  return {
    text: withoutRepeats(player.availableSubtitleTracks).map(
      toTrack(TrackType.Text, TrackKind.Subtitles, chosenText && player.subtitleTrack),
    ),
    audio: withoutRepeats(player.availableAudioTracks).map(
      toTrack(TrackType.Audio, TrackKind.Main, findAudio(player)),
    ),
    video: getPictures(player).map((track) => ({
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

const find = <Track extends Named>(tracks: Track[], chosen: PlayerTrack) =>
  tracks.find((track) => idOf(track) === chosen.id);

/** A track that isn't there, or not yet, changes nothing: to the engines, none means silence. */
export function selectText(player: VideoPlayer, chosen: PlayerTrack | null): void {
  const track = chosen && find(player.availableSubtitleTracks, chosen);
  if (track !== undefined) player.subtitleTrack = track;
}

export function selectAudio(player: VideoPlayer, chosen: PlayerTrack): void {
  const track = find(player.availableAudioTracks, chosen);
  if (track) player.audioTrack = track;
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
  const pictures = getPictures(player);
  const byRate = pictures
    .filter((track) => bitrateOf(track) !== undefined)
    .sort((one, other) => (bitrateOf(one) ?? 0) - (bitrateOf(other) ?? 0));
  const fitting = byRate.filter((track) => (bitrateOf(track) ?? 0) <= (maxBitrate ?? Infinity));
  const capped = maxBitrate === undefined ? undefined : (fitting.at(-1) ?? byRate[0]);
  const picked = pictures.find((track) => track.id === chosen?.id) ?? capped;
  player.maxResolution = picked?.size ?? null;
}
