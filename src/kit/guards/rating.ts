/*
 * Describes a rating as given, with its system, and the answer to it, which names the viewer and
 * the asset instead.
 */
import * as t from 'io-ts';
import { RATING_SYSTEM_GUARD } from './enumGuards';
import { createGuard, makeCreate } from './guardKit';

export const RatingGuard = createGuard('Rating', {
  rating: t.number,
  ratingSystem: RATING_SYSTEM_GUARD,
});

/**
 * Throws when the system isn't one that RATING_SYSTEM_GUARD knows.
 */
export const createRating = makeCreate(RatingGuard, 'Rating');

export const RatingResponseGuard = createGuard('RatingResponse', {
  id: t.string,
  userId: t.string,
  assetId: t.string,
  profileId: t.string,
  rating: t.number,
});
