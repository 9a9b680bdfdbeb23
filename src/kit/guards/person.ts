/*
 * Describes a person, with no member required. Pictures may come as an empty array in place of a
 * record by use, and bio takes any value.
 */
import * as t from 'io-ts';
import { createGuard, nullable, withEmptyArray } from './guardKit';
import { AssetImagesGuard } from './image';

export const PersonGuard = createGuard('Person', null, {
  id: nullable(t.string),
  label: nullable(t.string),
  bio: t.unknown,
  trivia: nullable(t.UnknownArray),
  quotes: nullable(t.UnknownArray),
  images: withEmptyArray(AssetImagesGuard),
  createdAt: nullable(t.union([t.string, t.number])),
  updatedAt: nullable(t.string),
  role: nullable(t.string),
});
