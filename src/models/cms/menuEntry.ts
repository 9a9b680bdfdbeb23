import type { MenuItem } from '../records/cms';

/** A menu item of the CMS with what the app itself knows about the section. */
export interface MenuEntry extends Partial<Omit<MenuItem, 'type' | 'items' | 'slug'>> {
  /** Identity of the entry and name of its route. */
  slug: string;
  /** One of `pageTypeEnum`, or a type of the CMS that has no page of its own. */
  type?: string;
  /** Tabs of the section. */
  items?: MenuEntry[];
  parentSlug?: string;
  /** The item that lent its `reference`. */
  extendedFrom?: string;
  requiresLogin?: boolean;
  withTvGuideButton?: boolean;
  isHomeScreen?: boolean;
  addNonExtendedItems?: boolean;
  webMenuIcon?: string;
  translations?: readonly unknown[];
}

/** What every page of a menu section is opened with. */
export interface MenuPageParams {
  /** The section's entry, or the tab's. */
  pageOptions: MenuEntry;
  shouldUsePackageFilter: boolean;
  /** Set while the page is to show its filter. */
  displayPageFilter?: boolean;
  /** Set while a filter is on. */
  filterActive?: boolean;
  /** Of a page that keeps its menu beside the chosen page: the name of that one. */
  pageBesideMenu?: string;
}
