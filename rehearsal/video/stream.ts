export interface Track {
  id: string;
  language: string;
  label: string;
  name: string;
  isDefault: boolean;
  autoSelect: boolean;
}

/** What an engine learns of a stream. Times are in milliseconds. */
export interface Stream {
  /** Of all segments that are listed. */
  length: number;
  /** More segments are to come. */
  isOpen: boolean;
  /** The oldest segments go. */
  isLive: boolean;
  segment: number;
  /** Wall-clock moment of the first segment, where the list names it. */
  firstInstant?: number;
  readAt: number;
  audio: Track[];
  text: Track[];
}

const MEDIA = /#EXT-X-MEDIA:(.*)/g;
const VARIANT = /#EXT-X-STREAM-INF[^\n]*\n([^\n#]+)/;

function readTracks(master: string, type: string): Track[] {
  return [...master.matchAll(MEDIA)].flatMap(([, line = '']) => {
    const read = (name: string) => new RegExp(`${name}="?([^",]*)`).exec(line)?.[1] ?? '';
    if (read('TYPE') !== type) return [];
    const name = read('NAME');
    return {
      id: `${read('GROUP-ID')}:${name}`,
      language: read('LANGUAGE'),
      label: name,
      name,
      isDefault: read('DEFAULT') === 'YES',
      autoSelect: read('AUTOSELECT') === 'YES',
    };
  });
}

async function load(url: string): Promise<string> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer.text();
}

export async function readStream(url: string): Promise<Stream> {
  const master = await load(url);
  const variant = VARIANT.exec(master)?.[1];
  const media = variant ? await load(new URL(variant, url).href) : master;
  const segments = [...media.matchAll(/#EXTINF:([\d.]+)/g)].map((match) => Number(match[1]) * 1000);
  const instant = Date.parse(/#EXT-X-PROGRAM-DATE-TIME:(\S+)/.exec(media)?.[1] ?? '');
  const isOpen = !media.includes('#EXT-X-ENDLIST');
  return {
    length: segments.reduce((sum, segment) => sum + segment, 0),
    isOpen,
    isLive: isOpen && !media.includes('#EXT-X-PLAYLIST-TYPE:EVENT'),
    segment: segments.at(-1) ?? 0,
    firstInstant: Number.isNaN(instant) ? undefined : instant,
    readAt: performance.now(),
    audio: readTracks(master, 'AUDIO'),
    text: readTracks(master, 'SUBTITLES'),
  };
}
