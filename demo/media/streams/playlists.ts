/*
 * Writes the HLS playlists of a timeline as text. The master list names the tracks, a media list
 * names the segments of one track, and the preview list names sheets of pictures. The latter two
 * share their head and their ending. Addresses in them are relative, so each request that follows
 * keeps the kind, id and mark of the list it came from.
 */
import { HEIGHTS, loadPreviews, loadTrack, PREVIEWS, SEGMENT_SECONDS } from './loop.ts';
import { type Language, type Sound, secondsOfSegment, type Timeline } from './timeline.ts';

const NAMES: Record<Language, string> = { sk: 'Slovenčina', en: 'English' };
/**
 * "en6" has the same language as "en" and therefore needs a name of its own: HLS wants different
 * names within one group.
 */
const SOUNDS: Record<Sound, { language: Language; name: string; channels: number }> = {
  sk: { language: 'sk', name: NAMES.sk, channels: 2 },
  en: { language: 'en', name: NAMES.en, channels: 2 },
  en6: { language: 'en', name: `${NAMES.en} 5.1`, channels: 6 },
};
const FRAME_RATE = 25;

export function masterPlaylist(timeline: Timeline): string {
  const lines = ['#EXTM3U', '#EXT-X-VERSION:7', '#EXT-X-INDEPENDENT-SEGMENTS'];
  const describe = (language: Language, name = NAMES[language]) =>
    `NAME="${name}",LANGUAGE="${language}",AUTOSELECT=YES`;
  // The first sound of the timeline becomes the default, so the order of `sounds` matters.
  for (const [index, sound] of timeline.sounds.entries()) {
    const { language, name, channels } = SOUNDS[sound];
    lines.push(
      `#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",${describe(language, name)},DEFAULT=${index === 0 ? 'YES' : 'NO'},CHANNELS="${channels}",URI="audio-${sound}.m3u8"`,
    );
  }
  for (const language of timeline.subtitles) {
    lines.push(
      `#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="texts",${describe(language)},DEFAULT=NO,FORCED=NO,URI="subtitles-${language}.m3u8"`,
    );
  }
  // The attribute may only stand here if a "texts" group was written above; a stream must not
  // refer to a group that does not exist.
  const texts = timeline.subtitles.length > 0 ? ',SUBTITLES="texts"' : '';
  const sound = loadTrack('audio-sk', timeline.film);
  // The width follows from 16:9, so 360 gives 640x360. A new height must be divisible by 9, or the
  // width is no whole number.
  for (const height of HEIGHTS) {
    const video = loadTrack(`video-${height}`, timeline.film);
    lines.push(
      `#EXT-X-STREAM-INF:BANDWIDTH=${video.bandwidth + sound.bandwidth},RESOLUTION=${(height * 16) / 9}x${height},FRAME-RATE=${FRAME_RATE},CODECS="${video.codec},${sound.codec}",AUDIO="sound"${texts}`,
      `video-${height}.m3u8`,
    );
  }
  if (timeline.hasPreviews) {
    const bandwidth = Math.ceil((loadPreviews(timeline.film).length * 8) / PREVIEWS.sheetSeconds);
    lines.push(
      `#EXT-X-IMAGE-STREAM-INF:BANDWIDTH=${bandwidth},RESOLUTION=${PREVIEWS.width}x${PREVIEWS.height},CODECS="jpeg",URI="previews.m3u8"`,
    );
  }
  return `${lines.join('\n')}\n`;
}

/** The list of one track: "video-360", "audio-sk", "subtitles-en". */
export function mediaPlaylist(timeline: Timeline, name: string): string {
  const isText = name.startsWith('subtitles');
  // The sequence number must be that of the first segment listed. When a live window moves on, the
  // player uses it to match the new list with the old one.
  const lines = playlistHead(timeline, SEGMENT_SECONDS, timeline.first);
  if (!isText) lines.push(`#EXT-X-MAP:URI="${name}/init.mp4"`);
  const ending = isText ? 'vtt' : 'm4s';
  const writeMoment = createMomentWriter();
  for (let index = timeline.first; index < timeline.end; index++) {
    // Only live streams and broadcasts have an origin; films and trailers get no dates. Segment 10
    // begins 40,000 ms after the origin.
    if (timeline.origin !== undefined) {
      lines.push(
        `#EXT-X-PROGRAM-DATE-TIME:${writeMoment(timeline.origin + index * SEGMENT_SECONDS * 1000)}`,
      );
    }
    // The last segment may be shorter: a trailer of 30 seconds has segments 0 to 7, and number 7
    // lasts 30 - 28 = 2 seconds.
    lines.push(`#EXTINF:${secondsOfSegment(timeline, index)},\n${name}/${index}.${ending}`);
  }
  return finish(timeline, lines);
}

/** Sheets of small pictures, one for each turn of the loop. */
export function previewPlaylist(timeline: Timeline): string {
  const { sheetSeconds, width, height, layout, seconds } = PREVIEWS;
  const length = timeline.seconds ?? 0;
  const lines = playlistHead(timeline, sheetSeconds, 0);
  lines.push('#EXT-X-IMAGES-ONLY');
  const writeMoment = createMomentWriter();
  // While a programme runs, only sheets that begin before the end of the sent part are listed:
  // with end 6, which is 24 seconds, those at 0 and 20. The last sheet of a programme of 130
  // seconds lasts 10.
  for (
    let start = 0;
    start < length && start < timeline.end * SEGMENT_SECONDS;
    start += sheetSeconds
  ) {
    if (timeline.origin !== undefined) {
      lines.push(`#EXT-X-PROGRAM-DATE-TIME:${writeMoment(timeline.origin + start * 1000)}`);
    }
    lines.push(
      `#EXTINF:${Math.min(sheetSeconds, length - start)},`,
      `#EXT-X-TILES:RESOLUTION=${width}x${height},LAYOUT=${layout},DURATION=${seconds}`,
      'previews.jpg',
    );
  }
  return finish(timeline, lines);
}

/** Date texts one after the other: only the first of each minute needs the slow way. */
function createMomentWriter(): (moment: number) => string {
  // NaN equals no number, so the first call always fills the prefix.
  let minute = Number.NaN;
  let prefix = '';
  return (moment) => {
    const current = Math.floor(moment / 60_000);
    if (current !== minute) {
      minute = current;
      // The first 17 characters reach up to the colon before the seconds. They hold for the whole
      // minute because UTC minutes begin at multiples of 60,000 ms. The rest is plain arithmetic:
      // 5,250 ms left give "05.250Z".
      prefix = new Date(moment).toISOString().slice(0, 17);
    }
    const left = Math.floor(moment - current * 60_000);
    return `${prefix}${String(Math.floor(left / 1000)).padStart(2, '0')}.${String(left % 1000).padStart(3, '0')}Z`;
  };
}

function playlistHead(timeline: Timeline, longest: number, first: number): string[] {
  const lines = ['#EXTM3U', '#EXT-X-VERSION:7', `#EXT-X-TARGETDURATION:${longest}`];
  lines.push(`#EXT-X-MEDIA-SEQUENCE:${first}`);
  // A live list drops old segments, which both types rule out, so it names none. That includes
  // addresses of the kind "event", whose timeline is live too; the type EVENT is for a broadcast
  // still running.
  if (!timeline.isLive) lines.push(`#EXT-X-PLAYLIST-TYPE:${timeline.complete ? 'VOD' : 'EVENT'}`);
  return lines;
}

function finish(timeline: Timeline, lines: string[]): string {
  // Without this tag a player keeps loading the list again to look for new segments.
  if (timeline.complete) lines.push('#EXT-X-ENDLIST');
  return `${lines.join('\n')}\n`;
}
