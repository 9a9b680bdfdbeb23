/*
 * Describes a viewer's profile in a plain form and in one with an icon. Only the id is required in
 * both, so readers must expect a profile without a name, an age or a picture.
 */
import * as t from 'io-ts';
import { createGuard, extendGuard, makeCreate, makeTest, nullable } from './guardKit';

export const ProfileGuard = createGuard('Profile', {
  id: t.string,
  userId: nullable(t.string),
  name: nullable(t.string),
  age: nullable(t.number),
  isPinProtected: nullable(t.boolean),
  defaultProfile: nullable(t.boolean),
  image: nullable(t.string),
  selected: nullable(t.boolean),
});
export type Profile = t.TypeOf<typeof ProfileGuard>;

export const createProfile = makeCreate(ProfileGuard, 'Profile');
export const isProfile = makeTest(ProfileGuard);

/** With the glyph that stands for it where profiles are managed. */
export const ManageableProfileGuard = extendGuard(
  'ManageableProfile',
  ProfileGuard,
  {
    icon: nullable(
      createGuard('ProfileIcon', {
        font: t.string,
        name: t.string,
        color: t.string,
        size: t.number,
      }),
    ),
  },
  {},
);

/**
 * A profile without an icon passes, but an icon that is there must be whole: one with size null
 * makes this throw.
 */
export const createManageableProfile = makeCreate(ManageableProfileGuard, 'ManageableProfile');
