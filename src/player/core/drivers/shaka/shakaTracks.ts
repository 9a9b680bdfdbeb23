import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { TrackKind, TrackType } from '../../constants';
import type { EngineTracks } from '../../engineDriver';
import type { PlayerTrack } from '../../types';
import { toKind } from './trackKind';

type Audio = shaka.extern.AudioTrack;
type Video = shaka.extern.VideoTrack;

// What the viewer chose once is looked for in later streams by its id, so the engine's own numbers
// won't do.
const idOfAudio = ({ language, label, channelsCount, roles }: Audio) =>
  [language, label, channelsCount, ...roles].join(' ');
const idOfVideo = ({ height, bandwidth }: Video) => `${height} ${bandwidth}`;

const toAudio = (track: Audio): PlayerTrack => ({
  id: idOfAudio(track),
  label: track.label ?? '',
  language: track.language,
  kind: toKind(track.roles[0], track.primary ? TrackKind.Main : TrackKind.Alternative),
  type: TrackType.Audio,
  selected: track.active,
  channels: track.channelsCount ?? undefined,
});

const toVideo = (track: Video): PlayerTrack => ({
  id: idOfVideo(track),
  label: track.label ?? (track.height ? `${track.height}p` : ''),
  language: track.language,
  kind: TrackKind.Variant,
  type: TrackType.Video,
  selected: track.active,
  width: track.width ?? undefined,
  height: track.height ?? undefined,
  bitrate: track.bandwidth,
});

export function readTracks(player: shaka.Player): Omit<EngineTracks, 'text'> {
  return {
    audio: player.getAudioTracks().map(toAudio),
    video: player.getVideoTracks().map(toVideo),
  };
}

export function selectAudio(player: shaka.Player, chosen: PlayerTrack): void {
  const track = player.getAudioTracks().find((one) => idOfAudio(one) === chosen.id);
  if (track) player.selectAudioTrack(track);
}

export function selectVideo(player: shaka.Player, chosen: PlayerTrack | null): void {
  const track = player.getVideoTracks().find((one) => idOfVideo(one) === chosen?.id);
  player.configure('abr.enabled', !track);
  if (track) player.selectVideoTrack(track, true);
}
