/*
 * Decides which genres suit a channel at a given time. The minute is first mapped to a part of the
 * day, then the channel's profile is asked for that part, and its "otherwise" list fills the parts
 * it leaves out.
 */
import type { Genre } from './genres.ts';
import type { Profile } from './types.ts';

/**
 * Leaves out "special", so the compiler rejects a profile that lists it.
 */
type PlannedGenre = Exclude<Genre, 'special'>;
type DayPart = 'night' | 'morning' | 'forenoon' | 'afternoon' | 'earlyEvening' | 'prime' | 'late';

/**
 * Each number is the minute at which the part ends, itself excluded: 330 is 5:30 and already
 * counts as morning. The ends must rise, because the search takes the first one above the minute.
 * "late" runs beyond 1440, so minutes counted on past midnight stay in the same evening.
 */
const PART_ENDS: readonly (readonly [DayPart, number])[] = [
  ['night', 330],
  ['morning', 540],
  ['forenoon', 720],
  ['afternoon', 1020],
  ['earlyEvening', 1200],
  ['prime', 1320],
  ['late', 1600],
];

/**
 * A genre listed twice stays twice in the result and so carries more weight when a caller picks by
 * position.
 */
const EVERY_PART: Readonly<
  Record<
    Profile,
    Readonly<Partial<Record<DayPart, readonly PlannedGenre[]>>> & {
      /**
       * Required for every profile, which guarantees a list for each part of the day.
       */
      otherwise: readonly PlannedGenre[];
    }
  >
> = {
  general: {
    night: ['crime', 'talk', 'drama', 'music'],
    morning: ['breakfast', 'breakfast', 'cartoons', 'bulletins'],
    forenoon: ['cooking', 'home', 'drama', 'travel'],
    afternoon: ['drama', 'comedy', 'quiz', 'nature', 'cooking'],
    earlyEvening: ['quiz', 'bulletins', 'comedy', 'home'],
    prime: ['film', 'entertainment', 'crime'],
    late: ['crime', 'talk', 'bulletins'],
    otherwise: ['drama'],
  },
  film: {
    night: ['crime', 'film', 'drama'],
    morning: ['comedy', 'drama'],
    prime: ['film'],
    late: ['film', 'crime'],
    otherwise: ['drama', 'comedy', 'film', 'crime', 'comedy'],
  },
  series: {
    morning: ['comedy', 'drama'],
    prime: ['crime', 'drama'],
    night: ['crime', 'drama'],
    otherwise: ['drama', 'comedy', 'crime'],
  },
  children: {
    morning: ['cartoons'],
    prime: ['cartoons', 'childrensShows'],
    otherwise: ['cartoons', 'cartoons', 'childrensShows'],
  },
  music: { otherwise: ['music'] },
  sport: {
    morning: ['sportMagazine'],
    forenoon: ['sportMagazine'],
    afternoon: ['sportLive', 'sportMagazine'],
    prime: ['sportLive'],
    otherwise: ['sportMagazine', 'sportMagazine', 'sportLive'],
  },
  nature: { otherwise: ['nature', 'nature', 'travel', 'science'] },
  history: { prime: ['history'], otherwise: ['history', 'history', 'science', 'talk'] },
  travel: { otherwise: ['travel', 'travel', 'nature', 'cooking'] },
  home: { morning: ['cooking', 'home'], otherwise: ['home', 'cooking', 'travel'] },
  comedy: { prime: ['comedy', 'entertainment'], otherwise: ['comedy', 'comedy', 'quiz'] },
  crime: { prime: ['crime'], otherwise: ['crime', 'crime', 'drama'] },
  news: {
    morning: ['breakfast', 'bulletins'],
    otherwise: ['bulletins', 'talk', 'talk', 'history'],
  },
  talk: {
    morning: ['breakfast', 'talk'],
    prime: ['talk', 'entertainment'],
    otherwise: ['talk', 'quiz', 'science', 'home'],
  },
};

/** What a channel of this kind shows at a minute of the day. */
export function genresAt(profile: Profile, minute: number): readonly PlannedGenre[] {
  const parts = EVERY_PART[profile];
  // Minutes from 1600 upwards match no end and also count as late.
  const part = PART_ENDS.find(([, end]) => minute < end)?.[0] ?? 'late';
  // A film channel at minute 600 is in the forenoon, which its profile does not list, so it gets
  // "otherwise"; at 1250 it is prime and gets film alone.
  return parts[part] ?? parts.otherwise;
}
