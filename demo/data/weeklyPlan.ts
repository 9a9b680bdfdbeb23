import { genresAt } from './dayParts.ts';
import { type Genre, genreMinutes } from './genres.ts';
import { dice, pick } from './random.ts';
import {
  BIG_MATCH,
  BIG_QUESTION,
  HARBOUR,
  HARBOUR_CITIES,
  NEWS,
  type Show,
  showsOf,
} from './shows.ts';
import type { Channel, Rating } from './types.ts';

/** One place in a channel's day. The same on all days of a kind, only films change from day to day. */
export interface Slot {
  /** Minutes after midnight, as they pass; the last slot may reach into the next day. */
  start: number;
  end: number;
  show: Show;
  rating?: Rating | null;
}

const DAY_MINUTES = 1440;
/** A long programme must leave at least this much on average for those still to come. */
const SHORTEST_AVERAGE = 30;
/** What would be shorter at the end is added to the programme before. */
const SHORTEST_LAST = 20;
const HOUR = 60;

interface PlanOptions {
  channel: Channel;
  seed: number;
  /** Programmes that an ordinary day should have. */
  programmes: number;
  /** Days of the same kind have the same plan. */
  kindOfDay: number;
  /** Minutes that the day really has. */
  length: number;
}

/** Fixed times are times on the wall; the clocks change at night, before the first of them. */
export function planDay(options: PlanOptions): Slot[] {
  const { channel, length, kindOfDay } = options;
  const wall = (hour: number, minute = 0) => hour * HOUR + minute + length - DAY_MINUTES;
  const fill = (from: number, to: number) => fillWithShows(options, from, to);
  switch (channel.id) {
    case 1: {
      const harbour = (start: number): Slot => ({ start, end: start + HOUR, show: HARBOUR });
      return [
        ...fill(0, wall(20)),
        harbour(wall(20)),
        ...fill(wall(21), wall(23)),
        harbour(wall(23)),
      ];
    }
    case 2:
      return steps(length, [HOUR], (start, slots) => showAt(options, start, HOUR, slots));
    case 3:
      return shortFilms(options);
    case 4: {
      const question: Slot = { start: wall(18), end: wall(20), show: BIG_QUESTION };
      return [
        ...onlyFilms(options, 0, wall(18)),
        question,
        ...onlyFilms(options, wall(20), length),
      ];
    }
    case 5: {
      // The rest of the day makes up for the one long programme.
      const rest = { ...options, programmes: options.programmes * 1.2 };
      return [
        ...fillWithShows(rest, 0, wall(13)),
        { start: wall(13), end: wall(17, 30), show: BIG_MATCH },
        ...fillWithShows(rest, wall(17, 30), length),
      ];
    }
    case 7:
    case 9:
      return steps(length, [30], (start, slots) => {
        if (start % HOUR === 0) return NEWS;
        return channel.id === 9 && start === wall(14, 30)
          ? HARBOUR_CITIES
          : showAt(options, start, 30, slots);
      });
    case 8:
      return steps(length, [options.programmes > 30 ? 40 : HOUR], (_, { length: place }) =>
        pick(showsOf('adult'), place + kindOfDay),
      );
    case 12:
      return [];
    default: {
      // Programmes run over midnight, each channel by its own few minutes.
      const overrun = [0, 0, 10, 15, 20, 25][dice(options.seed, channel.id)(6)] ?? 0;
      return fillWithShows(options, overrun, length + overrun, overrun);
    }
  }
}

function steps(
  length: number,
  minutes: readonly number[],
  showFor: (start: number, before: readonly Slot[]) => Show,
): Slot[] {
  const slots: Slot[] = [];
  for (let start = 0; start < length; ) {
    const end = Math.min(length, start + pick(minutes, slots.length));
    slots.push({ start, end, show: showFor(start, slots) });
    start = end;
  }
  return slots;
}

function shortFilms({ length, kindOfDay }: PlanOptions): Slot[] {
  const ratings = ['P7', 'P12', 'P18', null] as const;
  return steps(length, [3, 4, 5], (_, { length: place }) =>
    pick(showsOf('shorts'), place + kindOfDay),
  ).map((slot, place) => ({
    ...slot,
    rating: pick(ratings, place),
  }));
}

/** Splits a stretch of the day into films of 90 to 150 minutes, whatever its length. */
function onlyFilms({ channel, seed, kindOfDay }: PlanOptions, from: number, to: number): Slot[] {
  const roll = dice(seed, channel.id, kindOfDay, from);
  const slots: Slot[] = [];
  let start = from;
  for (let left = Math.round((to - from) / 115); left > 0; left--) {
    const rest = to - start;
    const shortest = Math.max(90, rest - (left - 1) * 150);
    const longest = Math.min(150, rest - (left - 1) * 90);
    const end =
      left === 1 ? to : start + shortest + 5 * roll(Math.floor((longest - shortest) / 5) + 1);
    slots.push({ start, end, show: pick(showsOf('film'), roll(1000)) });
    start = end;
  }
  return slots;
}

function showAt(
  { channel, seed, kindOfDay, length }: PlanOptions,
  start: number,
  minutes: number,
  before: readonly Slot[],
): Show {
  const roll = dice(seed, channel.id, kindOfDay, start);
  const genres = genresAt(channel.profile, start).filter(
    (genre) => genreMinutes(genre)[0] <= minutes,
  );
  const genre = pick(genres.length > 0 ? genres : (['talk'] as const), roll(100));
  return unusedShow(genre, before, roll, start + minutes >= length);
}

/**
 * Fills a stretch of the day so that the whole day comes near the wanted number of programmes.
 * The last one begins before midnight, however long it runs over.
 */
function fillWithShows(
  { channel, seed, programmes, kindOfDay }: PlanOptions,
  from: number,
  to: number,
  overrun = 0,
): Slot[] {
  const roll = dice(seed, channel.id, kindOfDay, from);
  const slots: Slot[] = [];
  let places = Math.max(1, Math.round((programmes * (to - from)) / DAY_MINUTES));
  let start = from;
  while (start < to) {
    const rest = to - start;
    const wanted = rest / places;
    const genres = genresAt(channel.profile, start);
    const fitting = genres.filter(
      (genre) => places === 1 || (rest - genreMinutes(genre)[0]) / (places - 1) >= SHORTEST_AVERAGE,
    );
    const genre = pick(fitting.length > 0 ? fitting : genres, roll(100));
    const [shortest, longest] = genreMinutes(genre);
    const minutes =
      5 * Math.round(Math.min(longest, Math.max(shortest, (wanted * (80 + roll(41))) / 100)) / 5);
    const isLast = rest - minutes < SHORTEST_LAST + overrun;
    const end = isLast ? to : start + minutes;
    slots.push({ start, end, show: unusedShow(genre, slots, roll, isLast) });
    start = end;
    places = Math.max(1, places - 1);
  }
  return slots;
}

/**
 * The first show, from a random one on, that has not been on for the longest time. A day opens with
 * one half of the shows and closes with the other, so that none follows itself at midnight.
 */
function unusedShow(
  genre: Genre,
  before: readonly Slot[],
  roll: (limit: number) => number,
  isLast: boolean,
): Show {
  const isHalf = (_: Show, index: number) => index % 2 === (isLast ? 1 : 0);
  const isInside = before.length > 0 && !isLast;
  const shows = isInside ? showsOf(genre) : showsOf(genre).filter(isHalf);
  const first = roll(shows.length);
  const order = shows.map((_, step) => pick(shows, first + step));
  const recent = before.slice(1 - showsOf(genre).length).map(({ show }) => show);
  return (
    order.find((show) => !recent.includes(show)) ??
    order.find((show) => show !== recent.at(-1)) ??
    pick(shows, first)
  );
}
