import type { CmsMenu, MenuItem, PageRow } from '@/models/records/cms';

/** Entries of partners carry this mark and the partner's name in their slug. */
const PARTNER_MARK = 'special_';
const PARTNER_CAROUSEL = /vod\/.*\/carousels/;

const namesOneOf = (text: string, platforms: readonly string[]) =>
  platforms.some((platform) => text.toLowerCase().includes(platform.toLowerCase()));

export const isPartnerEntry = ({ slug }: MenuItem) => slug.includes(PARTNER_MARK);

export const isPartnerRow = ({ playlistId }: PageRow) =>
  PARTNER_CAROUSEL.test(playlistId.toLowerCase());

/** Leaves out the entries of partners whose packages the user has not. */
export const filterMenus = (menus: readonly CmsMenu[], platforms: readonly string[]): CmsMenu[] =>
  menus.map((menu) => ({
    ...menu,
    items: menu.items.filter((item) => !isPartnerEntry(item) || namesOneOf(item.slug, platforms)),
  }));

export const filterRows = (rows: readonly PageRow[], platforms: readonly string[]): PageRow[] =>
  rows.filter((row) => !isPartnerRow(row) || namesOneOf(row.playlistId, platforms));
