/*
 * Works out what demo accounts start with: recordings, favourites and half-watched titles, for an
 * everyday viewer, one with an age limit and a collector. The functions pick programmes from the
 * schedule relative to now, and numbered turns those picks into recordings with ids. Ids are
 * computed from the account and a day or a position, never stored, so the half-watched lists can
 * point at recordings by calculating them again with the same account and time. A programme that
 * has to exist but doesn't stops the work with an error.
 */
import type { Calendar } from './calendar.ts';
import { DAY, HOUR, MINUTE } from './durations.ts';
import type { Schedule } from './schedule.ts';
import { HARBOUR } from './shows.ts';
import type {
  CatalogueSize,
  ContinueWatchingSeed,
  Film,
  Ms,
  Programme,
  RecordingPlatform,
  RecordingSeed,
} from './types.ts';

/** Recordings and half-watched titles that the accounts start with. */
export interface Library {
  size: CatalogueSize;
  calendar: Calendar;
  schedule: Schedule;
  film(id: number): Film | undefined;
}

/**
 * The number of recordings is met exactly, while that of half-watched titles is an upper limit.
 */
const COLLECTION: Record<
  CatalogueSize,
  { favourites: number; recordings: number; continueWatching: number }
> = {
  tiny: { favourites: 15, recordings: 60, continueWatching: 10 },
  default: { favourites: 35, recordings: 300, continueWatching: 50 },
  large: { favourites: 60, recordings: 1000, continueWatching: 200 },
};

const FIRST_RECORDING = 60_000;
/**
 * Each account has a block of 10,000 ids: account 2 starts at 80,001. Numbering by position uses
 * the offsets from 0, "Harbour" those from 1000 to 8999 and its copies those from 9100 to 9899.
 * The 1000 recordings of a large collection just fit below the first "Harbour".
 */
const firstRecordingId = (accountId: number) => FIRST_RECORDING + accountId * 10_000 + 1;
/** An episode keeps its number from the day it is planned until it leaves the list. */
const harbourRecordingId = (accountId: number, day: number) =>
  firstRecordingId(accountId) + 1000 + (day % 8000);

/**
 * Callers count on an episode on channel 1 each day they ask for, so a gap throws instead of
 * giving undefined.
 */
function harbourOfDay({ schedule }: Library, day: number): Programme {
  const episode = schedule
    .programmesOfDay(1, day)
    .find((programme) => programme.title === HARBOUR.title);
  if (!episode) throw new Error(`No "Harbour" on day ${day}`);
  return episode;
}

function first(
  programmes: readonly Programme[],
  fits: (programme: Programme) => boolean,
): Programme {
  const found = programmes.find(fits);
  if (!found) throw new Error('The schedule lacks a programme that an account has recorded');
  return found;
}

/**
 * Holds the programme itself until numbered takes the two ids out of it. Only recordings whose
 * number mustn't depend on their position bring an id.
 */
type NewRecording = Omit<RecordingSeed, 'id' | 'scheduleId' | 'programId'> & {
  programme: Programme;
  id?: number;
};

function numbered(accountId: number, recordings: readonly NewRecording[]): RecordingSeed[] {
  // The index also counts entries that bring their own id, so moving or inserting an entry changes
  // the ids of those behind it.
  return recordings.map(({ programme, ...recording }, index) => ({
    ...recording,
    id: recording.id ?? firstRecordingId(accountId) + index,
    scheduleId: programme.scheduleId,
    programId: programme.programId,
  }));
}

/** The next episode, the one on air if there is one, and the last two that have ended. */
function harbourRecordings(library: Library, accountId: number, now: Ms): NewRecording[] {
  const day = library.calendar.dayOf(now);
  const tonight = harbourOfDay(library, day);
  // Before tonight's episode this stays today and the two days before. While it is on, tomorrow
  // comes in front, which makes four; once it has ended, the oldest goes and three are left. The
  // list runs from the newest to the oldest, and yesterday is in it in each case.
  const days = [day, day - 1, day - 2];
  if (tonight.start <= now) days.unshift(day + 1);
  if (tonight.end <= now) days.pop();
  return days.map((one) => ({
    programme: harbourOfDay(library, one),
    id: harbourRecordingId(accountId, one),
    platform: 'go',
    type: 'SERIES',
  }));
}

export function everydayRecordings(library: Library, accountId: number, now: Ms): RecordingSeed[] {
  const { schedule } = library;
  const day = library.calendar.dayOf(now);
  const yesterday = (channelId: number) => schedule.programmesOfDay(channelId, day - 1);
  // The evening news: the first programme that starts at least 19 hours after the channel's first
  // one of that day. On an empty day the 0 is never used, as first throws.
  const news = first(
    yesterday(7),
    (programme) => programme.start - (yesterday(7)[0]?.start ?? 0) >= 19 * HOUR,
  );
  const ordinary = yesterday(16).filter((programme) => !programme.isSeries);
  // The news goes in twice, once for each platform, with the same schedule id but two recording
  // ids.
  return numbered(accountId, [
    ...harbourRecordings(library, accountId, now),
    { programme: news, platform: 'go', type: 'SIMPLE' },
    { programme: news, platform: 'iptv', type: 'SIMPLE' },
    {
      programme: first(ordinary, (programme) => programme.end - programme.start >= 30 * MINUTE),
      platform: 'iptv',
      type: 'SIMPLE',
    },
    {
      programme: first(schedule.programmesOfDay(4, day - 3), () => true),
      platform: 'go',
      type: 'SIMPLE',
      archived: true,
    },
    {
      programme: first(yesterday(8), (programme) => programme.seriesId === 508),
      platform: 'go',
      type: 'SERIES',
    },
    {
      programme: first(yesterday(13), (programme) => programme.isSeries),
      platform: 'go',
      type: 'SIMPLE',
    },
    {
      programme: first(ordinary.slice(3), () => true),
      platform: 'go',
      type: 'SIMPLE',
      validTo: harbourOfDay(library, day).end + 30 * DAY,
    },
    {
      programme: first(yesterday(4).slice(2), () => true),
      platform: 'go',
      type: 'SIMPLE',
      withoutSchedule: true,
    },
  ]);
}

/** Numbers above those of the originals. */
const harbourCopyId = (accountId: number, day: number) =>
  firstRecordingId(accountId) + 9100 + (day % 800);

/** The same, and a copy of the next and of the last "Harbour" on the set-top box. */
export function everydayRecordingsOnBoth(
  library: Library,
  accountId: number,
  now: Ms,
): RecordingSeed[] {
  const recordings = everydayRecordings(library, accountId, now);
  // The same arguments give the same days again, so these are the episodes already among the
  // recordings.
  const originals = harbourRecordings(library, accountId, now);
  const planned = originals[0];
  // The list starts with the newest, so the first one that has ended is the latest. While
  // tonight's episode is on, that is yesterday's.
  const done = originals.find(({ programme }) => programme.end <= now);
  const copies = [planned, done].flatMap((original): NewRecording[] => {
    if (!original) return [];
    // Both copies bring an id, so numbered doesn't fall back on positions that the originals
    // already use.
    const id = harbourCopyId(accountId, library.calendar.dayOf(original.programme.start));
    return [{ ...original, id, platform: 'iptv' }];
  });
  return [...recordings, ...numbered(accountId, copies)];
}

const RATED_CHANNELS = [1, 4, 6, 13, 16];

/** One of each age rating, for viewers with an age limit. */
export function ratedRecordings(library: Library, accountId: number, now: Ms): RecordingSeed[] {
  const day = library.calendar.dayOf(now);
  // The first programme found for a rating represents it, so the order of RATED_CHANNELS decides
  // which one that is. A rating that didn't occur yesterday is left out.
  const ratings = new Map<string, Programme>();
  for (const channelId of RATED_CHANNELS) {
    for (const programme of library.schedule.programmesOfDay(channelId, day - 1)) {
      if (programme.rating && !ratings.has(programme.rating))
        ratings.set(programme.rating, programme);
    }
  }
  return numbered(accountId, [
    ...harbourRecordings(library, accountId, now),
    ...Array.from(
      ratings.values(),
      (programme): NewRecording => ({
        programme,
        platform: 'go',
        type: 'SIMPLE',
      }),
    ),
  ]);
}

export function everydayContinueWatching(
  library: Library,
  accountId: number,
  now: Ms,
): ContinueWatchingSeed[] {
  const day = library.calendar.dayOf(now);
  const recorded = harbourOfDay(library, day - 1);
  // All watched yesterday: the same moments however often the program is started today.
  const created = (minutesAfter: number) => recorded.end + minutesAfter * MINUTE;
  const archived = first(
    library.schedule.programmesOfDay(16, day - 1).slice(5),
    (programme) => programme.end - programme.start >= 30 * MINUTE,
  );
  // Listed from the latest to the earliest. The PVR entry finds its recording because
  // harbourRecordings always includes yesterday and uses the same id. The last entry, at -600,
  // lies ten hours before the end of yesterday's episode.
  return [
    {
      type: 'VOD',
      id: 1002,
      stopTimeInMillis: 3_723_000,
      completedInPercentage: 51,
      created: created(170),
    },
    {
      type: 'VOD',
      id: 1003,
      stopTimeInMillis: 30_000,
      completedInPercentage: 1,
      created: created(150),
    },
    {
      type: 'VOD',
      id: 1004,
      stopTimeInMillis: 30_001,
      completedInPercentage: 1,
      created: created(130),
    },
    {
      type: 'PVR',
      id: harbourRecordingId(accountId, day - 1),
      scheduleId: recorded.scheduleId,
      stopTimeInMillis: 25 * MINUTE,
      completedInPercentage: 41,
      created: created(110),
    },
    {
      type: 'ARCHIVE',
      id: archived.scheduleId,
      scheduleId: archived.scheduleId,
      ...stoppedAfter(archived, 0.6),
      created: created(60),
    },
    {
      type: 'VOD',
      id: 1016,
      stopTimeInMillis: 4_428_000,
      completedInPercentage: 60,
      created: created(-600),
      withoutImage: true,
    },
  ];
}

/**
 * The share is a fraction: 0.6 of a programme of 50 minutes gives 1,800,000 milliseconds and 60
 * percent.
 */
function stoppedAfter({ start, end }: Programme, share: number) {
  return {
    stopTimeInMillis: Math.round((end - start) * share),
    completedInPercentage: Math.round(share * 100),
  };
}

const COLLECTED_CHANNELS = [1, 4, 5, 6, 11, 13, 14, 15, 16, 17];

export function collectorFavourites({ size }: Library): number[] {
  return Array.from({ length: COLLECTION[size].favourites }, (_, index) => index + 1);
}

/** A few programmes of every day, back over the last months, and some still to come. */
export function collectorRecordings(library: Library, accountId: number, now: Ms): RecordingSeed[] {
  const wanted = COLLECTION[library.size].recordings;
  const recordings: NewRecording[] = [];
  // Starts with tomorrow and goes back in time. Only the count ends the loop, so the schedule must
  // have programmes far enough back. With ten channels and two programmes each, 300 recordings
  // take 15 full days.
  for (let day = library.calendar.dayOf(now) + 1; recordings.length < wanted; day--) {
    for (const channelId of COLLECTED_CHANNELS) {
      // The fourth and third from the end: of ten programmes, those at index 6 and 7.
      const evening = library.schedule.programmesOfDay(channelId, day).slice(-4, -2);
      for (const programme of evening) {
        // Follows from the numbers instead of chance, so each start gives the same platform.
        // Schedule id 100 on day 20 makes 120, which 3 divides, so it goes to iptv unless the
        // channel is 6.
        const platform: RecordingPlatform =
          channelId === 6 || (programme.scheduleId + day) % 3 > 0 ? 'go' : 'iptv';
        recordings.push({ programme, platform, type: programme.isSeries ? 'SERIES' : 'SIMPLE' });
      }
    }
  }
  return numbered(accountId, recordings.slice(0, wanted));
}

export function collectorContinueWatching(
  library: Library,
  accountId: number,
  now: Ms,
): ContinueWatchingSeed[] {
  const wanted = COLLECTION[library.size].continueWatching;
  const latest = harbourOfDay(library, library.calendar.dayOf(now) - 1).end;
  const entries: ContinueWatchingSeed[] = [];
  // The second condition ends the search when the catalogue has too few films: for 50 entries it
  // tries the ids from 1001 to 1101.
  for (let id = 1001; entries.length < wanted && id <= 1001 + wanted * 2; id++) {
    const film = library.film(id);
    if (!film || film.refusal || film.adult) continue;
    // Between 5 and 94, so no film is unstarted or finished. Film 1001 gets 52.
    const percentage = 5 + ((id * 37) % 90);
    // The duration is in seconds: 6000 at 52 percent gives 3,120,000 milliseconds. Each entry is
    // dated seven hours before the previous one.
    entries.push({
      type: 'VOD',
      id,
      stopTimeInMillis: film.duration * 10 * percentage,
      completedInPercentage: percentage,
      created: latest - entries.length * 7 * HOUR,
    });
  }
  // Small catalogues have fewer films than that; the rest are recordings.
  const recordings = collectorRecordings(library, accountId, now);
  for (const recording of recordings) {
    if (entries.length >= wanted) break;
    const programme = library.schedule.programme(recording.scheduleId);
    // The recordings begin with tomorrow's, and nobody can have watched what hasn't ended yet.
    if (!programme || programme.end > now) continue;
    entries.push({
      type: 'PVR',
      id: recording.id,
      scheduleId: recording.scheduleId,
      ...stoppedAfter(programme, 0.35),
      created: latest - entries.length * 7 * HOUR,
    });
  }
  return entries;
}
