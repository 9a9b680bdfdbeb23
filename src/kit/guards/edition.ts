/*
 * Describes an edition with its streams, price and blocks. `subtitles` stands in the required part
 * but may be null or missing; the fields of the optional part may be missing too.
 */
import * as t from 'io-ts';
import { createGuard, nullable } from './guardKit';
import { ProductGuard } from './product';
import { TimelineEventGuard } from './timelineEvent';

/**
 * Unlike BlockItemGuard, this requires every level down to `products`, which may be an empty list.
 * One incomplete block refuses the whole edition.
 */
const Block = createGuard('EditionBlock', {
  reason: t.string,
  resolvement: createGuard('EditionResolvement', {
    data: createGuard('EditionResolvementData', { products: t.array(ProductGuard) }),
  }),
});

/** One form in which an asset can be played. */
export const EditionGuard = createGuard(
  'Edition',
  {
    id: t.string,
    editionType: t.string,
    label: t.string,
    streams: t.array(createGuard('EditionStream', { type: t.string, drm: t.string })),
    subtitles: nullable(t.array(t.UnknownRecord)),
  },
  {
    isLiveStream: t.boolean,
    productIds: t.array(t.UnknownRecord),
    price: t.unknown,
    timeline: nullable(t.array(TimelineEventGuard)),
    createdAt: t.unknown,
    updatedAt: t.unknown,
    livestreamId: t.unknown,
    blockedReasons: t.array(t.string),
    blocked: t.array(Block),
  },
);
export type Edition = t.TypeOf<typeof EditionGuard>;
