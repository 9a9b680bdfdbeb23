/*
 * Describes an event whose fields may all be missing, so `isEvent` accepts `{}` and refuses
 * non-records and fields of a wrong kind, null included.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest } from './guardKit';

/** Something that happened while an asset played. */
export const EventGuard = createGuard('Event', null, {
  assetId: t.string,
  assetType: t.string,
  action: t.string,
  offset: t.number,
});

export const createEvent = makeCreate(EventGuard, 'Event');
export const isEvent = makeTest(EventGuard);
