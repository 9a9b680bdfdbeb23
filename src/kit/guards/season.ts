/*
 * Describes a season by its name and episodes; its number may be missing.
 */
import * as t from 'io-ts';
import { EpisodeGuard } from './episode';
import { createGuard } from './guardKit';

export const SeasonGuard = createGuard(
  'Season',
  { name: t.string, episodes: t.array(EpisodeGuard) },
  { seasonNumber: t.number },
);
export type Season = t.TypeOf<typeof SeasonGuard>;
