/*
 * Describes the record that broadcasts, channels, clips and episodes build on. Only `id` and
 * `type` are required, and the rest may be missing. A field wrapped in `nullable` may also be
 * null, while a plain one such as `status`, `geoblock`, `windows` or `subscriptionTags` refuses
 * null, and one refused field refuses the whole asset. So `{ id: 'a', type: 'podcast', title: null
 * }` passes, and the same record with `status: null` does not. Small guards for nested records
 * come first, because AssetGuard reads them while the module loads.
 */
import * as t from 'io-ts';
import { AgeClassificationGuard } from './ageClassification';
import { BlockItemGuard } from './blockItem';
import { ASSET_TYPE_GUARD } from './enumGuards';
import { ExternalAuthDetailsGuard } from './externalAuthDetails';
import { GenreGuard } from './genre';
import { createGuard, nullable } from './guardKit';
import { AssetImagesGuard } from './image';
import { PersonGuard } from './person';
import { StreamGuard } from './stream';
import { TargetGuard } from './target';

/**
 * Either list may be missing or empty, but neither may be null. Only the shape is checked: a
 * string that stands in both lists still passes, so the guard does not settle which list wins.
 */
const Geoblock = createGuard('Geoblock', null, {
  deny: t.array(t.string),
  allow: t.array(t.string),
});

/**
 * A tag without an `id`, or with a null one, passes, so code that compares tags must expect both.
 * A null entry in the list itself is refused, and the asset with it.
 */
const SubscriptionTag = createGuard('SubscriptionTags', null, { id: nullable(t.string) });

/** When and where an asset is to be had. */
const Window = createGuard('Windows', null, {
  blocked: nullable(t.boolean),
  blockedMessage: nullable(t.string),
  countries: t.array(t.string),
  applications: t.array(t.string),
  startsAt: nullable(t.number),
  endsAt: nullable(t.number),
  title: nullable(t.string),
});

/** Anything that the CMS offers for watching or listening. */
export const AssetGuard = createGuard(
  'Asset',
  { id: t.string, type: ASSET_TYPE_GUARD },
  {
    /** In the unit of `continueWatchingOffset`. */
    duration: nullable(t.number),
    year: nullable(t.number),
    minimumPrice: t.unknown,
    clipIds: nullable(t.array(t.string)),
    externalId: nullable(t.string),
    externalAuthDetails: nullable(ExternalAuthDetailsGuard),
    /** The name, where a title is missing. */
    label: nullable(t.string),
    description: nullable(t.string),
    shortDescription: nullable(t.string),
    short_description: nullable(t.string),
    images: nullable(AssetImagesGuard),
    genres: nullable(t.array(GenreGuard)),
    rating: nullable(t.union([t.string, t.number])),
    crew: nullable(t.array(PersonGuard)),
    releaseDate: nullable(t.string),
    isHidden: nullable(t.boolean),
    blocked: nullable(t.array(BlockItemGuard)),
    seasonNumber: nullable(t.number),
    episodeNumber: nullable(t.number),
    episodeTitle: nullable(t.string),
    /** The id of the series that an episode belongs to. */
    series: nullable(t.string),
    /** In seconds; `start` has milliseconds. */
    startsAt: nullable(t.number),
    start: nullable(t.number),
    /** In seconds; `end` has milliseconds. */
    endsAt: nullable(t.number),
    end: nullable(t.number),
    number: nullable(t.number),
    geoblock: Geoblock,
    advertisementStrategyId: nullable(t.string),
    checksum: nullable(t.string),
    sourceId: nullable(t.string),
    translations: t.unknown,
    ageClassification: AgeClassificationGuard,
    subscriptionTags: t.array(SubscriptionTag),
    windows: t.array(Window),
    tags: nullable(t.array(t.string)),
    updatedByUserAt: nullable(t.number),
    createdAt: nullable(t.number),
    updatedAt: nullable(t.number),
    channelId: nullable(t.string),
    channel: nullable(
      createGuard(
        'AssetChannel',
        { id: t.string },
        { number: nullable(t.number), label: nullable(t.string) },
      ),
    ),
    channelLogo: nullable(t.string),
    poster: nullable(t.string),
    still: nullable(t.string),
    background: nullable(t.string),
    heroPortrait: nullable(t.string),
    heroLandscape: nullable(t.string),
    backgroundPortrait: nullable(t.string),
    subtitle: nullable(t.string),
    title: nullable(t.string),
    continueWatchingOffset: nullable(t.number),
    continueWatchingLastTime: nullable(t.number),
    stream: StreamGuard,
    /** The part that was watched, up to 1. */
    progress: nullable(t.number),
    isLive: nullable(t.boolean),
    enableCatchUp: nullable(t.boolean),
    /** The edition that a purchase is checked for. */
    editionId: nullable(t.string),
    status: t.string,
    /** Drawn on the tile. */
    assetLabel: nullable(t.string),
    allowsRestart: nullable(t.boolean),
    allowsTimeshift: nullable(t.boolean),
    allowsRecording: nullable(t.boolean),
    /** Plays without a sign-in. */
    isTrailer: nullable(t.boolean),
    seriesId: nullable(t.string),
    textPlacement: nullable(t.string),
    target: nullable(TargetGuard),
    position: nullable(t.string),
    isAdult: nullable(t.boolean),
    isStartOver: nullable(t.boolean),
  },
);
/**
 * Derived from the guard, so a field added there shows up here without a second edit. Fields in
 * `nullable` read as a value, null or undefined; use `??` for a fallback, because `||` would also
 * replace a valid 0, such as an offset at the very start.
 */
export type Asset = t.TypeOf<typeof AssetGuard>;
