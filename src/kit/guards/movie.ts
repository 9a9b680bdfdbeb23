/*
 * Describes a movie as an asset that must also have a numeric duration and year.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { extendGuard } from './guardKit';

export const MovieGuard = extendGuard(
  'Movie',
  AssetGuard,
  { duration: t.number, year: t.number },
  {},
);
export type Movie = t.TypeOf<typeof MovieGuard>;
