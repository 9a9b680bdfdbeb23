import type { MediaCatalogue } from '../types.ts';
import { type FilmName, filmOf, SEGMENT_SECONDS } from './loop.ts';

const SEGMENT_MS = SEGMENT_SECONDS * 1000;
export const TRAILER_SECONDS = 30;
/** Players need a few segments to start with, also in the first seconds of a programme. */
const SMALLEST_START = 3;
/** A player may ask for a segment that left the live window since it read the list. */
const KEPT_AFTER_WINDOW = 4;

/** Which segments a stream has at this moment. */
export interface Timeline {
  /** What the subtitles name: "Film 1001". */
  label: string;
  /** Segments listed: `first` up to, but without, `end`. */
  first: number;
  end: number;
  /** The oldest segment that is still handed out. */
  oldest: number;
  /** Length of the whole, when it is known. */
  seconds?: number;
  /** False while segments are still being added. */
  complete: boolean;
  /** Wall-clock moment of position 0, in ms. */
  origin?: number;
  isLive: boolean;
  hasPreviews: boolean;
  film: FilmName;
  sounds: readonly Sound[];
  subtitles: readonly Language[];
}

/** How far one can go back in an event: less than players offer a seek bar for. */
const EVENT_WINDOW_SECONDS = 24;

const LANGUAGES = ['sk', 'en'] as const;
export type Language = (typeof LANGUAGES)[number];
/** "en6" has six channels. */
export type Sound = Language | 'en6';
/** What is played later has both languages. */
const ALL = { sounds: LANGUAGES, subtitles: LANGUAGES };
/** Live has the sound and subtitles of its channel. */
const OWN = { sounds: ['sk'], subtitles: ['sk'] } as const;

interface StreamAddress {
  kind: string;
  id: number;
  mark: string;
}

/** The mark begins with the moment of the stream-url answer, in ms and base 36. */
function momentOfMark(mark: string): number {
  return Number.parseInt(mark.split('-')[0] ?? '', 36);
}

export function findTimeline(
  { kind, id, mark }: StreamAddress,
  catalogue: MediaCatalogue,
  now: number,
): Timeline | undefined {
  switch (kind) {
    case 'live':
      return liveTimeline(id, mark, catalogue, now);
    case 'event':
      return liveTimeline(id, mark, catalogue, now, EVENT_WINDOW_SECONDS);
    case 'archive':
      return broadcastTimeline(`Programme ${id}`, id, catalogue, now);
    case 'recording':
      return broadcastTimeline(
        `Recording ${id}`,
        catalogue.recording(id)?.scheduleId,
        catalogue,
        now,
      );
    case 'film': {
      const film = catalogue.film(id);
      if (!film) return undefined;
      const { durationSeconds, thumbnailsEnabled, dubbed, subtitles, hasSurroundSound } = film;
      const pick = (offered: readonly string[] = LANGUAGES) =>
        LANGUAGES.filter((language) => offered.includes(language));
      return {
        ...wholeTimeline(`Film ${id}`, id, durationSeconds, thumbnailsEnabled),
        sounds: [...pick(dubbed), ...(hasSurroundSound ? (['en6'] as const) : [])],
        subtitles: pick(subtitles),
      };
    }
    case 'trailer':
      return catalogue.film(id) && wholeTimeline(`Trailer ${id}`, id, TRAILER_SECONDS, false);
  }
}

/**
 * Segments are counted from the beginning of the window that the address began with: the numbers
 * stay small, and every list of one address agrees on them.
 */
function liveTimeline(
  id: number,
  mark: string,
  catalogue: MediaCatalogue,
  now: number,
  windowSeconds = catalogue.channel(id)?.liveWindowSeconds,
): Timeline | undefined {
  const opened = momentOfMark(mark);
  if (!windowSeconds || !Number.isSafeInteger(opened)) return undefined;
  const origin = Math.floor((opened - windowSeconds * 1000) / SEGMENT_MS) * SEGMENT_MS;
  const end = Math.floor((now - origin) / SEGMENT_MS);
  const first = end - Math.floor(windowSeconds / SEGMENT_SECONDS);
  // The clock was set back since: the address is void.
  if (first < 0) return undefined;
  const oldest = Math.max(0, first - KEPT_AFTER_WINDOW);
  const label = `Channel ${id}`;
  const window = { first, end, oldest, complete: false, origin };
  return { label, ...window, isLive: true, hasPreviews: false, film: filmOf(id), ...OWN };
}

function broadcastTimeline(
  label: string,
  scheduleId: number | undefined,
  catalogue: MediaCatalogue,
  now: number,
): Timeline | undefined {
  const programme = scheduleId === undefined ? undefined : catalogue.programme(scheduleId);
  if (!programme || programme.start > now) return undefined;
  const seconds = (programme.end - programme.start) / 1000;
  const whole = wholeTimeline(label, programme.channelId, seconds, programme.thumbnailsEnabled);
  const complete = programme.end <= now;
  const sent = Math.max(SMALLEST_START, Math.floor((now - programme.start) / SEGMENT_MS));
  const end = complete ? whole.end : Math.min(whole.end, sent);
  return { ...whole, end, complete, origin: programme.start };
}

/** `id` chooses the film: programmes have that of their channel. */
function wholeTimeline(label: string, id: number, seconds: number, hasPreviews: boolean): Timeline {
  const end = Math.ceil(seconds / SEGMENT_SECONDS);
  const whole = { first: 0, end, oldest: 0, seconds, complete: true };
  return { label, ...whole, isLive: false, hasPreviews, film: filmOf(id), ...ALL };
}

export function secondsOfSegment(timeline: Timeline, index: number): number {
  const left = (timeline.seconds ?? Number.POSITIVE_INFINITY) - index * SEGMENT_SECONDS;
  return Math.min(SEGMENT_SECONDS, left);
}
