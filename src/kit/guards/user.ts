/*
 * Describes a user, of whom nothing is required: {} passes isUser, so a true answer doesn't mean
 * that the user is known. The id may be text or a number, but age must be a number, and '5' is
 * refused.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';

export const UserGuard = createGuard('User', null, {
  id: nullable(t.union([t.string, t.number])),
  email: nullable(t.string),
  displayName: nullable(t.string),
  firstName: nullable(t.string),
  lastName: nullable(t.string),
  currency: nullable(t.string),
  locale: nullable(t.string),
  country: nullable(t.string),
  isPinSet: nullable(t.boolean),
  pending: nullable(t.boolean),
  externalId: nullable(t.string),
  age: nullable(t.number),
});
export type User = t.TypeOf<typeof UserGuard>;

export const createUser = makeCreate(UserGuard, 'User');
export const isUser = makeTest(UserGuard);
