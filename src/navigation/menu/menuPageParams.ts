import type { MenuEntry, MenuPageParams } from '@/models/cms/menuEntry';

export const VIDEOSTORE = 'videostore';

const shouldMenuItemUsePackageFilter = ({ slug, parentSlug }: MenuEntry): boolean =>
  slug === VIDEOSTORE || parentSlug === VIDEOSTORE;

export const makeMenuPageParams = (entry: MenuEntry): MenuPageParams => ({
  pageOptions: entry,
  shouldUsePackageFilter: shouldMenuItemUsePackageFilter(entry),
});
