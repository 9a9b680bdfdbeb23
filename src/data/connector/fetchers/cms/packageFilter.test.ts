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

const rows = [
  'vod/voyo/carousels/8',
  'https://mw.example/vod/canalplus/carousels/2?limit=9',
  'vod/movies?limit=20',
].map((playlistId) => ({ playlistId }));

test.each([
  [[], ['home'], [2]],
  [['VOYO'], ['home', 'special_voyo_1'], [0, 2]],
  [
    ['Other', 'CANALPLUS'],
    ['home', 'special_canalplus_1'],
    [1, 2],
  ],
])('with packages of %j', (platforms, slugs, kept) => {
  expect(filterMenus([menu], platforms)[0]?.items.map(({ slug }) => slug)).toEqual(slugs);
  expect(filterRows(rows, platforms)).toEqual(kept.map((index) => rows[index]));
  expect(menu.items).toHaveLength(3);
});
