import { secondsToMilliseconds } from '@/base/time/units';
import { MIME_TYPE } from '../../constants';
import { fetchPlaylist, type Playlist, readAttributes, readLines, resolveUrl } from './attributes';

/**
 * What the phones' engine doesn't tell about an HLS stream: whether it is live or a recording that
 * still grows, its wall clock, the length of its window and where its preview pictures are.
 */
export interface HlsDescription {
  live: boolean;
  growing: boolean;
  /** Wall-clock moment of the first segment listed. */
  zeroInstant?: number;
  windowLength: number;
  /** How far behind the end of the list engines begin to play. */
  reserve: number;
  previewsUrl?: string;
}

const RESERVED_SEGMENTS = 3;

interface MasterPlaylist {
  /** Missing in a playlist without variants, which is the media playlist itself. */
  mediaUrl?: string;
  previewsUrl?: string;
}

function readMaster({ text, url }: Playlist): MasterPlaylist {
  const lines = readLines(text);
  const stream = lines.findIndex((line) => line.startsWith('#EXT-X-STREAM-INF:'));
  const previews = lines.find((line) => line.startsWith('#EXT-X-IMAGE-STREAM-INF:'));
  const previewsPath = previews && readAttributes(previews).URI;
  return {
    mediaUrl: stream < 0 ? undefined : resolveUrl(lines[stream + 1] ?? '', url),
    previewsUrl: previewsPath && resolveUrl(previewsPath, url),
  };
}

function readMedia(text: string): HlsDescription {
  const description: HlsDescription = { live: true, growing: false, windowLength: 0, reserve: 0 };
  let isComplete = false;
  for (const line of readLines(text)) {
    const value = line.slice(line.indexOf(':') + 1);
    if (line.startsWith('#EXTINF:')) {
      description.windowLength += secondsToMilliseconds(Number.parseFloat(value));
    } else if (line.startsWith('#EXT-X-TARGETDURATION:')) {
      description.reserve = RESERVED_SEGMENTS * secondsToMilliseconds(Number.parseFloat(value));
    } else if (line.startsWith('#EXT-X-PROGRAM-DATE-TIME:')) {
      const moment = Date.parse(value) - description.windowLength;
      if (Number.isFinite(moment)) description.zeroInstant ??= moment;
    } else if (line.startsWith('#EXT-X-PLAYLIST-TYPE:')) {
      description.live = false;
    } else if (line.startsWith('#EXT-X-ENDLIST')) {
      isComplete = true;
    }
  }
  const live = description.live && !isComplete;
  return { ...description, live, growing: !live && !isComplete };
}

/** An address without a type tells by its ending. */
export const isHls = ({ url, mimeType }: { url: string; mimeType?: string }): boolean =>
  mimeType ? mimeType === MIME_TYPE.HLS : url.includes('.m3u8');

/** Where the list of preview pictures lies; nothing for a stream without. */
export async function findPreviewsUrl(url: string, signal: AbortSignal) {
  return readMaster(await fetchPlaylist(url, signal)).previewsUrl;
}

export async function describeHls(url: string, signal: AbortSignal): Promise<HlsDescription> {
  const master = await fetchPlaylist(url, signal);
  const { mediaUrl, previewsUrl } = readMaster(master);
  const { text } = mediaUrl ? await fetchPlaylist(mediaUrl, signal) : master;
  return { ...readMedia(text), previewsUrl };
}
