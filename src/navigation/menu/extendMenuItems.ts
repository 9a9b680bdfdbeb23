import { Device } from '@/base/device';
import type { MenuEntry } from '@/models/cms/menuEntry';

const EXTENSION = '_extension';

/** Slug of the item that lends its page to another on one kind of device. */
export const getExtensionId = (slug: string, platform: string): string =>
  `${slug}${EXTENSION}_${platform}`;

export function extendPageReferenceFromExtension(
  list: readonly MenuEntry[],
  entry: MenuEntry,
  platform: string,
): MenuEntry {
  const lender = list.find(({ slug }) => slug === getExtensionId(entry.slug, platform));
  return lender ? { ...entry, reference: lender.reference, extendedFrom: lender.slug } : entry;
}

export const filterOutItems = (
  items: readonly MenuEntry[],
  extensions: readonly MenuEntry[],
): MenuEntry[] =>
  items.flatMap((item) => extensions.filter(({ slug }) => slug === item.slug).map(() => item));

function extendTabs(tabs: readonly MenuEntry[], extension: MenuEntry): MenuEntry[] {
  const { items: known = [], addNonExtendedItems } = extension;
  const kept = addNonExtendedItems ? tabs : filterOutItems(tabs, known);
  return kept.length > 0 ? extendMenuItems(kept, known) : known;
}

function extendEntry(entry: MenuEntry, extension: MenuEntry): MenuEntry {
  const extended = { ...entry, ...extension };
  if (entry.items && extension.items) extended.items = extendTabs(entry.items, extension);
  return extended;
}

/** Lays what the app knows over the items of the CMS, which alone decide what there is. */
export function extendMenuItems(
  items: readonly MenuEntry[],
  extensions: readonly MenuEntry[] = [],
): MenuEntry[] {
  return items
    .filter(({ slug }) => !slug.includes(EXTENSION))
    .map((item) => {
      const entry = extendPageReferenceFromExtension(items, item, Device.platformString);
      const tabs = entry.items?.map((tab) => ({ ...tab, parentSlug: entry.slug }));
      return extensions
        .filter(({ slug }) => slug === entry.slug)
        .reduce(extendEntry, tabs?.length ? { ...entry, items: tabs } : entry);
    });
}
