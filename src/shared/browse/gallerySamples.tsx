/*
 * Supplies the gallery with rails whose tiles show different states: long titles, absent pictures,
 * adult or highly rated content, labels and progress. `makeProgram` and `makeFilm` build ordinary
 * items, and `fill` puts the special ones first and tops them up to `RAIL_LENGTH`. One store with
 * fixed parental settings surrounds the rails, so that locked tiles appear beside open ones.
 */
import { APP_CONSTANTS } from '@/base/constants';
import { MINUTE } from '@/base/time/units';
import { Column, type GallerySection, LONG_TEXT, PICTURE } from '@/kit/gallerySamples/frames';
import {
  ContinueWatchingItem,
  ContinueWatchingModel,
  type ItemModel,
  ProgramModel,
  VODModel,
} from '@/models/items';
import type { MovieRecord, ProgramDetail } from '@/models/records/catalogue';
import { createAppStore, StoreContext } from '@/state/store';
import { Carousel } from './rail/Carousel';

// The size that the app asks for goes behind the address.
const SIZED_PICTURE = `${PICTURE}#`;
/**
 * More than the 10 items from which a rail offers its whole list by itself.
 */
const RAIL_LENGTH = 12;

/**
 * Read once, when the module loads: programmes then stand at 20 of 90 minutes, about 22 percent.
 */
const started = Date.now() - 20 * MINUTE;

const makeProgram = (id: number, changes: Partial<ProgramDetail> = {}) =>
  new ProgramModel({
    id,
    programId: id,
    name: id % 2 === 0 ? LONG_TEXT : 'Polárna noc',
    category: 'Dokument',
    start: started,
    end: started + 90 * MINUTE,
    channelId: id,
    channelname: 'Stanica',
    channelLogoUrl: PICTURE,
    images: [SIZED_PICTURE],
    parentalRating: 'P12',
    ...changes,
  });

const makeFilm = (id: number, changes: Partial<MovieRecord> = {}) =>
  new VODModel({
    id,
    titles: [{ locale: 'sk', value: id % 2 === 0 ? LONG_TEXT : 'Prístav' }],
    duration: 5400,
    images: [{ type: 'POSTER', path: SIZED_PICTURE }],
    parentalRating: 'P12',
    ...changes,
  });

/**
 * IDs go on where `first` ends: with 3 given, `make` gets 3 to 11 and the rail has 12 items. The
 * special ones must therefore carry 0, 1, 2, or two items would share an ID.
 */
const fill = <Item extends ItemModel>(make: (id: number) => Item, ...first: Item[]): Item[] => [
  ...first,
  ...Array.from({ length: RAIL_LENGTH - first.length }, (_, index) => make(index + first.length)),
];

const PROGRAMS = fill(
  makeProgram,
  makeProgram(0, { images: ['/images/missing/1.png'] }),
  makeProgram(1, { ao: true }),
  makeProgram(2, { parentalRating: 'P18' }),
);

const FILMS = fill(
  makeFilm,
  makeFilm(0, { labels: ['Novinka', '4K'] }),
  makeFilm(1, { images: [] }),
  makeFilm(2, { adult: true }),
  makeFilm(3, { parentalRating: 'P18' }),
);

/**
 * `map` passes the position as the second argument, which serves as the ID: 0 and 1.
 */
const UNFINISHED = [20, 80].map(
  (completedInPercentage, id) =>
    new ContinueWatchingItem(
      new ContinueWatchingModel({
        type: 'VOD',
        id,
        title: 'Prístav',
        stopTimeInMillis: MINUTE,
        completedInPercentage,
        imageUrl: SIZED_PICTURE,
      }),
    ),
);

/**
 * With a limit of 15, P18 is locked, while P12, which both makers give by default, stays open.
 */
const store = createAppStore({
  parentalLockConfig: {
    ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS,
    enabled: true,
    lockAdultContent: true,
    rating: 15,
  },
});

const ignore = () => {};

export const browseSections: GallerySection[] = [
  {
    title: 'Rails of tiles',
    keywords: 'carousel packshot poster item container locked content',
    render: () => (
      <StoreContext value={store}>
        <Carousel title="Práve vysielame" items={PROGRAMS} onViewAllPress={ignore} />
        <Carousel title="Filmy" items={FILMS} showCount onViewAllPress={ignore} />
        <Carousel title="S údajmi" items={PROGRAMS.slice(3)} showMetadata />
        <Column>
          <Carousel title="Pozerať ďalej" items={UNFINISHED} forceHideGradient />
        </Column>
      </StoreContext>
    ),
  },
];
