import type { PageRow } from '@/models/records/cms';
import { PAGE_IDS } from './pageIds';
import { makeFilms, makeSeries, PLAYLISTS } from './playlists';

type RowEntry = [id: string, label: string, playlistId: string, options?: Partial<PageRow>];

const NEWEST_FIRST: PageRow['sorting'] = { field: 'createdAt', order: 'desc' };
const SLIDER: Partial<PageRow> = { type: 'slider', sorting: null };
const POSTERS: Partial<PageRow> = { display: 'poster' };
const AS_SENT: Partial<PageRow> = { sorting: null };

const makeRow = ([id, label, playlistId, options]: RowEntry): PageRow => ({
  id,
  type: 'single_row',
  display: 'still',
  label,
  playlistId,
  computedPlaylist: null,
  actionForAllItems: 'detail',
  sorting: NEWEST_FIRST,
  _links: { href: playlistId },
  pinnedItems: [],
  actions: null,
  additionalItems: null,
  computedPlaylistParameters: null,
  metadata: { show: true },
  ...options,
});

const HOME_ROWS = [
  ['5d9b2a1c04e11', 'Recommended', makeFilms('films'), SLIDER],
  ['5d9b2a1c04e12', 'Continue watching', PLAYLISTS.continueWatching, AS_SENT],
  ['5d9b2a1c04e13', 'On now', PLAYLISTS.liveNow, AS_SENT],
  ['5d9b2a1c04e14', 'Up next', PLAYLISTS.upNext, AS_SENT],
  ['5d9b2a1c04e15', 'Today at {TIME}', PLAYLISTS.tonight, AS_SENT],
  ['5d9b2a1c04e16', 'You may have missed', PLAYLISTS.lastNight, AS_SENT],
  ['5d9b2a1c04e17', 'New films', makeFilms('films'), POSTERS],
  ['5d9b2a1c04e18', 'Series', makeSeries('films'), POSTERS],
  ['5d9b2a1c04e19', 'For children', makeFilms('films', 'family'), POSTERS],
  ['5d9b2a1c04e1a', 'Documentaries', makeFilms('documentaries')],
  ['5d9b2a1c04e1b', 'Voyo', PLAYLISTS.voyo, POSTERS],
  ['5d9b2a1c04e1c', 'Canal+', PLAYLISTS.canalPlus, POSTERS],
] satisfies RowEntry[];

const RECORDING_ROWS = [
  ['5d9b2a1c05a21', 'My recordings', PLAYLISTS.recorded, AS_SENT],
  ['5d9b2a1c05a22', 'Planned', PLAYLISTS.planned, AS_SENT],
  ['5d9b2a1c05a23', 'Set-top box', PLAYLISTS.setTopBox, AS_SENT],
] satisfies RowEntry[];

const GUIDE_ROWS = [
  ['5d9b2a1c06b31', 'Popular channels', PLAYLISTS.mainChannels, AS_SENT],
  ['5d9b2a1c06b32', 'Today at {TIME}', PLAYLISTS.tonight, AS_SENT],
] satisfies RowEntry[];

const ROWS: Record<string, RowEntry[]> = {
  [PAGE_IDS.homeMobile]: HOME_ROWS,
  [PAGE_IDS.homeWeb]: HOME_ROWS,
  [PAGE_IDS.recordingsMobile]: RECORDING_ROWS,
  [PAGE_IDS.recordingsWeb]: RECORDING_ROWS,
  [PAGE_IDS.watchTvTablet]: GUIDE_ROWS,
  [PAGE_IDS.watchTvWeb]: GUIDE_ROWS,
  [PAGE_IDS.moviesAndSeries]: [
    ['5d9b2a1c07c41', 'Recommended', makeFilms('films'), SLIDER],
    ['5d9b2a1c07c42', 'New films', makeFilms('films'), POSTERS],
    ['5d9b2a1c07c43', 'Series', makeSeries('films'), POSTERS],
    ['5d9b2a1c07c44', 'Adventure', makeFilms('films', 'adventure'), POSTERS],
    ['5d9b2a1c07c45', 'Comedy', makeFilms('films', 'comedy'), POSTERS],
    ['5d9b2a1c07c46', 'Drama', makeFilms('films', 'drama'), POSTERS],
    ['5d9b2a1c07c47', 'Thrillers', makeFilms('films', 'thriller'), POSTERS],
    ['5d9b2a1c07c48', 'Romance', makeFilms('films', 'romance'), POSTERS],
    ['5d9b2a1c07c49', 'Science fiction', makeFilms('films', 'scienceFiction'), POSTERS],
    ['5d9b2a1c07c4a', 'Drama series', makeSeries('films', 'drama'), POSTERS],
    ['5d9b2a1c07c4b', 'Thriller series', makeSeries('films', 'thriller'), POSTERS],
    ['5d9b2a1c07c4c', 'For children', makeFilms('films', 'family'), POSTERS],
    ['5d9b2a1c07c4d', 'Series for children', makeSeries('films', 'family'), POSTERS],
  ],
  [PAGE_IDS.documentaries]: [
    ['5d9b2a1c08d51', 'Recommended', makeFilms('documentaries'), SLIDER],
    ['5d9b2a1c08d52', 'Nature', makeFilms('documentaries', 'nature')],
    ['5d9b2a1c08d53', 'History', makeFilms('documentaries', 'history')],
    ['5d9b2a1c08d54', 'Culture', makeFilms('documentaries', 'culture')],
    ['5d9b2a1c08d55', 'Series', makeSeries('documentaries')],
    [
      '5d9b2a1c08d56',
      'Short ones',
      makeFilms('documentaries'),
      { sorting: { field: 'duration', order: 'asc' } },
    ],
  ],
  [PAGE_IDS.freeSport]: [['5d9b2a1c09e61', 'Free sport', makeFilms('sport')]],
  [PAGE_IDS.voyo]: [['5d9b2a1c0af71', 'Voyo', PLAYLISTS.voyo, POSTERS]],
  [PAGE_IDS.canalPlus]: [['5d9b2a1c0bf81', 'Canal+', PLAYLISTS.canalPlus, POSTERS]],
};

export const PAGES: Readonly<Record<string, PageRow[]>> = Object.fromEntries(
  Object.entries(ROWS).map(([id, rows]) => [id, rows.map(makeRow)]),
);
