/*
 * Describes a series as an asset with a year and seasons, whose episodes are checked along with
 * it.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { extendGuard } from './guardKit';
import { SeasonGuard } from './season';

export const SeriesGuard = extendGuard(
  'Series',
  AssetGuard,
  { seasons: t.array(SeasonGuard), year: t.number },
  {},
);
export type Series = t.TypeOf<typeof SeriesGuard>;
