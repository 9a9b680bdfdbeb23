import type { CmsMenu, MenuItem } from '@/models/records/cms';
import { PAGE_IDS } from './pageIds';

const CREATED_AT = 1570446900;
const UPDATED_AT = 1700000000;

type PageEntry = [slug: string, icon: string, label: string, reference: string];

const makePage = ([slug, icon, label, reference]: PageEntry): MenuItem => ({
  type: 'page',
  slug,
  icon,
  reference,
  label,
  items: [],
});

const makeTabs = (slug: string, icon: string, label: string, pages: PageEntry[]): MenuItem => ({
  type: 'tabs',
  slug,
  icon,
  reference: null,
  label,
  items: pages.map(makePage),
});

const makeGuide = (label: string): MenuItem => ({
  type: 'epg',
  slug: 'watch-tv',
  icon: 'live-tv',
  reference: null,
  label,
  items: [],
});

const makeMenu = (id: string, label: string, items: MenuItem[]): CmsMenu => ({
  id,
  type: 'menu',
  items,
  label,
  createdAt: CREATED_AT,
  updatedAt: UPDATED_AT,
});

const NO_BREAK_SPACE = '\u00A0';

const videoStore = makeTabs('videostore', 'all-movies', 'Tavelo Cinema', [
  ['movies-and-series', 'menu', 'Movies and Series', PAGE_IDS.moviesAndSeries],
  ['documentaries', 'menu', 'Documentaries', PAGE_IDS.documentaries],
  ['free-sport', 'menu', 'Free sport', PAGE_IDS.freeSport],
]);

const settings: MenuItem = {
  type: 'textPage',
  slug: 'settings',
  icon: 'settings',
  reference: PAGE_IDS.settings,
  label: 'Settings',
  items: [],
};

export const MENUS: CmsMenu[] = [
  makeMenu('BgjKt4teqsfJsZosc6D9', 'MENU_MOBILES', [
    makePage(['home', 'dashboard', 'Home', PAGE_IDS.homeMobile]),
    makeGuide('TV Program'),
    makeTabs('my-content', 'menu', 'My Recordings', [
      // A single tab needs no title of its own.
      ['recordings', 'menu', NO_BREAK_SPACE, PAGE_IDS.recordingsMobile],
    ]),
    videoStore,
    settings,
    makePage([
      'watch-tv_extension_tablet',
      'menu',
      'Watch-tv_extension_tablet',
      PAGE_IDS.watchTvTablet,
    ]),
    makePage(['special_voyo_1', 'menu', 'Voyo', PAGE_IDS.voyo]),
    makePage(['special_canalplus_1', 'menu', 'Canal+', PAGE_IDS.canalPlus]),
  ]),
  makeMenu('TfZkcJyJOFYdjZjNrUr9', 'MENU_WEB', [
    makePage(['home', 'dashboard', 'Home', PAGE_IDS.homeWeb]),
    makeGuide('TV PROGRAM'),
    makePage(['my-content', 'menu', 'Recordings', PAGE_IDS.recordingsWeb]),
    videoStore,
    makePage(['special_voyo_1', 'menu', 'Voyo', PAGE_IDS.voyo]),
    makePage(['special_canalplus_1', 'menu', 'CANAL+', PAGE_IDS.canalPlus]),
    settings,
    makePage(['watch-tv_extension_web', 'menu', 'Watch-tv_extension_web', PAGE_IDS.watchTvWeb]),
  ]),
  makeMenu('90VGzWKL7c90A97akp5d', 'MENU_STV', [
    makePage(['home', 'info', 'HOME', PAGE_IDS.homeWeb]),
    makePage(['watch-tv', 'menu', 'TV TIPS', PAGE_IDS.watchTvWeb]),
    makePage(['my-content', 'all-movies', 'Recordings', PAGE_IDS.recordingsWeb]),
    makePage(['videostore', 'menu', 'Tavelo Cinema', PAGE_IDS.moviesAndSeries]),
    makePage(['special_voyo_1', 'menu', 'Voyo', PAGE_IDS.voyo]),
    makePage(['special_canalplus_1', 'menu', 'CANAL+', PAGE_IDS.canalPlus]),
    {
      type: 'external',
      slug: 'settings',
      icon: 'settings',
      reference: '/settings',
      label: 'SETTINGS',
      items: [],
    },
  ]),
];
