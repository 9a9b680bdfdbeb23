/*
 * Narrows an asset to an episode with known numbers and series. `seriesId` may be missing but,
 * unlike in a plain asset, not null, since both guards must agree.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { extendGuard, nullable, oneOf } from './guardKit';

export const EpisodeGuard = extendGuard(
  'Episode',
  AssetGuard,
  {
    episodeNumber: t.number,
    seasonNumber: t.number,
    series: t.string,
    seriesType: oneOf('podcast', 'series'),
  },
  {
    seriesId: t.string,
    nextEpisodeId: nullable(t.string),
    fullReleaseDate: t.string,
    podcastName: nullable(t.string),
  },
);
export type Episode = t.TypeOf<typeof EpisodeGuard>;
