/*
 * Describes a row of a page: its assets, its look and where its content comes from. The required
 * group is empty, so {} is a valid row, and code that reads one must expect any member to be
 * missing. Row types are matched by case: 'grid' fits and 'GRID' doesn't.
 */
import * as t from 'io-ts';
import { SECTION_ITEMS_ACTION } from '../constants/modelEnums';
import { AssetGuard } from './asset';
import { ROW_TYPES_GUARD } from './enumGuards';
import { createEnum, createGuard, nullable, oneOf } from './guardKit';
import { ImageGuard } from './image';
import { TargetGuard } from './target';

/**
 * An entry of additionalItems may lack any of these members, its id and type included. A target
 * that is neither null nor absent is checked in full and needs its own type.
 */
const AdditionalItem = createGuard('AdditionalItems', null, {
  textPlacement: nullable(t.string),
  /** "start" or "end" of the row. */
  position: nullable(t.string),
  title: nullable(t.string),
  description: t.string,
  images: t.array(ImageGuard),
  target: nullable(TargetGuard),
  type: t.string,
  id: t.string,
});

/** One row of a page. */
export const PageSectionGuard = createGuard(
  'PageSection',
  {},
  {
    items: t.array(AssetGuard),
    type: nullable(ROW_TYPES_GUARD),
    id: nullable(t.string),
    display: oneOf('portrait', 'landscape'),
    label: nullable(t.string),
    metadata: nullable(createGuard('SectionMetadata', null, { show: nullable(t.boolean) })),
    playlistId: nullable(t.string),
    computedPlaylist: t.unknown,
    /** What a press on any tile opens, where the asset allows it. */
    actionForAllItems: nullable(createEnum(SECTION_ITEMS_ACTION, 'SectionItemsAction')),
    sorting: nullable(
      createGuard('Sorting', null, { field: nullable(t.string), order: nullable(t.string) }),
    ),
    _links: nullable(createGuard('Links', null, { href: nullable(t.string) })),
    pinnedItems: nullable(t.array(t.string)),
    actions: t.unknown,
    additionalItems: t.array(AdditionalItem),
    itemLimit: nullable(t.number),
    isGenre: nullable(t.boolean),
    rowId: nullable(t.string),
  },
);
/**
 * Derived from the guard, so a member changed there changes here as well.
 */
export type PageSection = t.TypeOf<typeof PageSectionGuard>;
