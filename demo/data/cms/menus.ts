/*
 * Builds the CMS menus for one language from a fixed table. Entries that recur are constants or
 * small functions shared between the menus; createMenus walks each tree, picks the labels with
 * textIn and turns page names into ids with documentId. Pages are looked up by the same hash, so a
 * page named here has to be a key of PAGES for createPage to find it.
 */
import type { Three } from '../material/types.ts';
import type { Language } from '../types.ts';
import { textIn } from '../words.ts';
import { documentId } from './documentId.ts';

type EntryType = 'page' | 'epg' | 'tabs' | 'textPage' | 'external';

/**
 * Labels run English, Slovak, Czech. An entry without a page, such as the guide or a set of tabs,
 * ends up with a null reference.
 */
interface Entry {
  slug: string;
  type: EntryType;
  icon: string;
  label: Three;
  /** Name of the page, or a path for "external". */
  page?: string;
  items?: Entry[];
}

/**
 * Fixed rather than read from the clock, so repeated calls return equal menus.
 */
const CREATED = 1_570_446_900;
const UPDATED = 1_717_405_200;

/**
 * For labels that read alike in all three languages, such as brand names.
 */
const same = (text: string): Three => [text, text, text];

const guide: Entry = {
  slug: 'watch-tv',
  type: 'epg',
  icon: 'live-tv',
  label: ['Live TV', 'Živé vysielanie', 'Živé vysílání'],
};
const settings: Entry = {
  slug: 'settings',
  type: 'textPage',
  icon: 'settings',
  label: ['Settings', 'Nastavenia', 'Nastavení'],
  page: 'settings',
};
const partners: Entry[] = [
  { slug: 'special_voyo_1', type: 'page', icon: 'menu', label: same('VOYO'), page: 'voyo' },
  {
    slug: 'special_canalplus_1',
    type: 'page',
    icon: 'menu',
    label: same('Canal+'),
    page: 'canalplus',
  },
];
const videostore: Entry = {
  slug: 'videostore',
  type: 'tabs',
  icon: 'all-movies',
  label: ['Cinema', 'Kino', 'Kino'],
  items: [
    {
      slug: 'movies-and-series',
      type: 'page',
      icon: 'menu',
      label: ['Films and series', 'Filmy a seriály', 'Filmy a seriály'],
      page: 'movies-and-series',
    },
    {
      slug: 'documentaries',
      type: 'page',
      icon: 'menu',
      label: ['Documentaries', 'Dokumenty', 'Dokumenty'],
      page: 'documentaries',
    },
    {
      slug: 'free-sport',
      type: 'page',
      icon: 'menu',
      label: ['Sport', 'Športové', 'Sportovní'],
      page: 'free-sport',
    },
  ],
};
const home = (page: string): Entry => ({
  slug: 'home',
  type: 'page',
  icon: 'dashboard',
  label: ['Home', 'Domov', 'Domů'],
  page,
});
const recordings: Three = ['Recordings', 'Nahrávky', 'Nahrávky'];
/**
 * The device shows only in the slug and label; each extension refers to the same page.
 */
const extension = (device: string): Entry => ({
  slug: `watch-tv_extension_${device}`,
  type: 'page',
  icon: 'menu',
  label: same(`Watch-tv_extension_${device}`),
  page: 'watch-tv',
});

/**
 * MENU_STV copies the settings entry and replaces type and page, which leaves the shared constant
 * unchanged for the other two menus.
 */
const MENUS: Readonly<Record<string, readonly Entry[]>> = {
  MENU_MOBILES: [
    home('home-mobiles'),
    guide,
    {
      slug: 'my-content',
      type: 'tabs',
      icon: 'menu',
      label: recordings,
      // The only tab has no visible name.
      items: [
        {
          slug: 'recordings',
          type: 'page',
          icon: 'menu',
          label: same('\u00a0'),
          page: 'recordings',
        },
      ],
    },
    videostore,
    settings,
    extension('tablet'),
    ...partners,
  ],
  MENU_WEB: [
    home('home-web'),
    guide,
    { slug: 'my-content', type: 'page', icon: 'menu', label: recordings, page: 'recordings' },
    videostore,
    ...partners,
    settings,
    extension('web'),
  ],
  MENU_STV: [home('home-web'), { ...settings, type: 'external', page: '/settings' }],
};

/**
 * describe calls itself for nested items, so tabs take the same form as the entries above them,
 * and a leaf gets an empty list. An "external" page is passed on as written, because hashing would
 * destroy the path.
 */
export function createMenus(language: Language): object[] {
  const describe = ({ slug, type, icon, label, page, items = [] }: Entry): object => ({
    slug,
    label: textIn(language, label),
    icon,
    type,
    reference: page === undefined ? null : type === 'external' ? page : documentId(page),
    items: items.map(describe),
  });
  // The id comes from the menu's key, so renaming a key also changes its id.
  return Object.entries(MENUS).map(([label, entries]) => ({
    id: documentId(label),
    type: 'menu',
    label,
    items: entries.map(describe),
    createdAt: CREATED,
    updatedAt: UPDATED,
  }));
}
