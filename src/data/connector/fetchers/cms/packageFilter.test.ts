/*
 * Checks with one table that menus and page rows let through the same partners for a given list of
 * packages.
 */
import type { CmsMenu, MenuItem } from '@/models/records/cms';
import { filterMenus, filterRows } from './packageFilter';

const item = (slug: string): MenuItem => ({
  slug,
  label: slug,
  icon: 'menu',
  type: 'page',
  reference: null,
  items: [],
});

const menu: CmsMenu = {
  id: 'm',
  type: 'menu',
  label: 'MENU_MOBILES',
  items: [item('home'), item('special_voyo_1'), item('special_canalplus_1')],
  createdAt: 0,
  updatedAt: 0,
};

const VOYO = { playlistId: 'vod/voyo/carousels/8' };
/**
 * An absolute address with a query: the partner's path is found anywhere in the text.
 */
const CANALPLUS = { playlistId: 'https://mw.example/vod/canalplus/carousels/2?limit=9' };
const FILMS = { playlistId: 'vod/movies?limit=20' };

// Platform names are in capitals and slugs in small letters, so case must not count. "Other"
// matches no entry and adds nothing.
test.each([
  { platforms: [], slugs: ['home'], rows: [FILMS] },
  { platforms: ['VOYO'], slugs: ['home', 'special_voyo_1'], rows: [VOYO, FILMS] },
  {
    platforms: ['Other', 'CANALPLUS'],
    slugs: ['home', 'special_canalplus_1'],
    rows: [CANALPLUS, FILMS],
  },
])('with packages of $platforms', ({ platforms, slugs, rows }) => {
  expect(filterMenus([menu], platforms)[0]?.items.map(({ slug }) => slug)).toEqual(slugs);
  expect(filterRows([VOYO, CANALPLUS, FILMS], platforms)).toEqual(rows);
  // The menu is shared by all cases, so filtering must build a new list and leave this one whole.
  expect(menu.items).toHaveLength(3);
});
