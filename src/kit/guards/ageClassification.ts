/*
 * Describes at run time what an age classification looks like: a rating with a list of indicators.
 * AgeIndicatorGuard must be defined first, since AgeClassificationGuard uses it while the module
 * loads.
 */
import * as t from 'io-ts';
import { AGE_CLASSIFICATION_TYPE_GUARD } from './enumGuards';
import { createGuard, nullable } from './guardKit';
import { ImageGuard } from './image';

export const AgeIndicatorGuard = createGuard('AgeIndicator', null, {
  id: t.string,
  system: AGE_CLASSIFICATION_TYPE_GUARD,
  label: t.string,
  description: nullable(t.string),
  images: t.array(ImageGuard),
});

export const AgeClassificationGuard = createGuard('AgeClassification', null, {
  type: AGE_CLASSIFICATION_TYPE_GUARD,
  /** The lowest age. */
  rating: nullable(t.union([t.string, t.number])),
  description: nullable(t.string),
  indicators: t.array(AgeIndicatorGuard),
});
