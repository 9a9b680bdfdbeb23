/*
 * Answers requests under a stream address. The path is split into kind, id, mark and file;
 * findTimeline then works out from these and the clock which segments exist at this moment. With
 * that timeline the file name leads to a playlist, the sheet of previews, an init part or a media
 * segment. Whatever the timeline does not offer ends as undefined instead of a response.
 */
import type { MediaRequest, MediaResponse } from '../types.ts';
import { HEIGHTS, loadPreviews, loadTrack } from './loop.ts';
import { masterPlaylist, mediaPlaylist, previewPlaylist } from './playlists.ts';
import { makeSegment } from './segment.ts';
import { subtitleSegment } from './subtitles.ts';
import { findTimeline, secondsOfSegment, type Timeline } from './timeline.ts';

/**
 * The last group takes slashes, so "video-360/12.m4s" arrives as one file name. Fifteen digits at
 * most keep the id within the integers that Number holds exactly.
 */
const ADDRESS =
  /^\/(live|event|archive|recording|film|trailer)\/(\d{1,15})\/([\w-]{1,80})\/([\w./-]{1,40})$/;
const SEGMENT = /^([a-z]+-\w+)\/(init|\d{1,9})\.(mp4|m4s|vtt)$/;

/**
 * `/{live|event|archive|recording|film|trailer}/{id}/{mark}/master.m3u8` and what it leads to. The back
 * end keeps nothing for an address: all follows from the path and the clock.
 */
export async function handleStream(request: MediaRequest): Promise<MediaResponse | undefined> {
  const [, kind = '', id, mark = '', file = ''] = ADDRESS.exec(request.path) ?? [];
  if (!kind) return undefined;
  const timeline = findTimeline({ kind, id: Number(id), mark }, request.catalogue, request.now);
  if (!timeline) return undefined;
  if (file.endsWith('.m3u8')) return findPlaylist(timeline, file.slice(0, -'.m3u8'.length));
  if (file === 'previews.jpg' && timeline.hasPreviews)
    return answer('image/jpeg', loadPreviews(timeline.film));
  const [, track = '', index = '', ending = ''] = SEGMENT.exec(file) ?? [];
  // This check must come before findSegment: loadTrack builds a file name from the track and reads
  // it. A name that did not match SEGMENT is '' here and is in no list.
  return tracksOf(timeline).includes(track)
    ? findSegment(timeline, track, index, ending)
    : undefined;
}

const tracksOf = (timeline: Timeline) => [
  ...HEIGHTS.map((height) => `video-${height}`),
  ...timeline.sounds.map((sound) => `audio-${sound}`),
  ...timeline.subtitles.map((language) => `subtitles-${language}`),
];

function findPlaylist(timeline: Timeline, name: string): MediaResponse | undefined {
  const type = 'application/vnd.apple.mpegurl';
  if (name === 'master') return answer(type, masterPlaylist(timeline));
  if (name === 'previews' && timeline.hasPreviews) return answer(type, previewPlaylist(timeline));
  return tracksOf(timeline).includes(name)
    ? answer(type, mediaPlaylist(timeline, name))
    : undefined;
}

function findSegment(
  timeline: Timeline,
  track: string,
  name: string,
  ending: string,
): MediaResponse | undefined {
  const isText = track.startsWith('subtitles');
  const type = track.startsWith('audio') ? 'audio/mp4' : 'video/mp4';
  if (name === 'init') {
    return isText || ending !== 'mp4'
      ? undefined
      : answer(type, loadTrack(track, timeline.film).init);
  }
  const index = Number(name);
  // The test starts at `oldest`, not `first`: with first 10 and oldest 6, segments 6 to 9 are
  // still answered though no list names them any more. `end` itself is not there yet.
  const isThere = index >= timeline.oldest && index < timeline.end;
  if (!isThere || ending !== (isText ? 'vtt' : 'm4s')) return undefined;
  if (isText) return answer('text/vtt; charset=utf-8', subtitleSegment(timeline, index));
  return answer(
    type,
    makeSegment(loadTrack(track, timeline.film), index, secondsOfSegment(timeline, index)),
  );
}

function answer(type: string, body: string | Uint8Array): MediaResponse {
  return { status: 200, headers: { 'content-type': type, 'cache-control': 'no-store' }, body };
}
