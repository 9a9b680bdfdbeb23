import type { MenuEntry } from '@/models/cms/menuEntry';
import { getEntryLabel } from './entryLabel';

/** Navigators refuse two routes of one name, and editors may label two tabs alike. */
export function nameTabs(tabs: readonly MenuEntry[]) {
  const labels = tabs.map((tab) => getEntryLabel(tab).toUpperCase());
  return tabs.map((tab, index) => {
    const label = labels[index] ?? tab.slug;
    const isUnique = labels.indexOf(label) === labels.lastIndexOf(label);
    return { tab, label, name: isUnique ? label : tab.slug };
  });
}
