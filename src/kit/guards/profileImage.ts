/*
 * Describes a picture on offer for profiles, with functions that create and test it. Its images
 * may be null or absent, and so may the avatar list within them.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';
import { ImageGuard } from './image';

/** A picture that viewers may choose for a profile. */
export const ProfileImageGuard = createGuard('ProfileImage', {
  id: t.string,
  name: t.string,
  default: t.boolean,
  images: nullable(createGuard('Images', null, { avatar: nullable(t.array(ImageGuard)) })),
});

export const createProfileImage = makeCreate(ProfileImageGuard, 'ProfileImage');
export const isProfileImage = makeTest(ProfileImageGuard);
