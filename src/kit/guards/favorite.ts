/*
 * Describes a favourite by five required strings; on a record that does not fit, `createFavorite`
 * throws and `isFavorite` answers false.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest } from './guardKit';

export const FavoriteGuard = createGuard('Favorite', {
  id: t.string,
  entityType: t.string,
  entityId: t.string,
  userId: t.string,
  profileId: t.string,
});

export const createFavorite = makeCreate(FavoriteGuard, 'Favorite');
export const isFavorite = makeTest(FavoriteGuard);
