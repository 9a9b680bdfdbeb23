import type { MenuEntry } from '@/models/cms/menuEntry';
import { getEntryLabel } from './entryLabel';
import { extendMenuItems } from './extendMenuItems';
import { menuExtensions } from './menuExtensions';
import { menuItemsStackFactory } from './menuItemsStackFactory';
import type { MenuRow, PreparedMenu } from './types';

const cmsMenuIconMap = new Map([
  ['dashboard', 'nav_home'],
  ['new-movies', 'film'],
  ['live-tv', 'nav_tvguide'],
  ['search', 'search'],
  ['plus', 'heart'],
  ['rewind-2', 'history'],
  ['all-movies', 'nav_videostore'],
  ['settings', 'nav_settings'],
  ['menu', 'nav_mycontent'],
]);
const OTHER_ICON = 'film';

const toRow = (entry: MenuEntry): MenuRow => ({
  ...entry,
  title: getEntryLabel(entry),
  path: entry.slug,
  icon: cmsMenuIconMap.get(entry.icon ?? '') ?? OTHER_ICON,
});

/** Slugs become route names, and the navigators keep those as members of plain objects. */
const makeSafe = <Entry extends MenuEntry>(entry: Entry): Entry => ({
  ...entry,
  slug: entry.slug in {} ? `${entry.slug}_` : entry.slug,
  ...(entry.items && { items: entry.items.map(makeSafe) }),
});

/** The CMS menu as rows to draw and sections to navigate to. Of a repeated slug the first counts. */
export function prepareMenuItems(
  menus: { items?: readonly MenuEntry[] } | undefined,
): PreparedMenu {
  const named = (menus?.items ?? []).filter(
    ({ slug }, index, all) => slug && all.findIndex((item) => item.slug === slug) === index,
  );
  const entries = extendMenuItems(named.map(makeSafe), menuExtensions);
  return {
    items: entries.map(toRow),
    routes: new Map(
      entries.map((entry) => [
        entry.slug,
        {
          rootStack: menuItemsStackFactory(entry),
          route: entry.slug,
          title: getEntryLabel(entry).toUpperCase(),
        },
      ]),
    ),
  };
}
