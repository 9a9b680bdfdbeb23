import { AllMenus } from '@/models/cms/allMenus';
import { Page } from '@/models/cms/page';
import type { PageRow } from '@/models/records/cms';
import { type LabelTable, replaceLabelsForMenu, replaceLabelsForPage } from './labels';
import { MENUS } from './menus';
import { PAGES } from './pages';
import { TRANSLATIONS } from './translations';

/** What the CMS serves, for the time when it cannot be reached. Never changed: answers are built on copies. */
export const CMS_FALLBACK_DATA = { menus: MENUS, pages: PAGES, translations: TRANSLATIONS };

type Documents = 'menusBySlug' | 'pagesById';

function translate<T>(
  documents: T,
  locale: string,
  kind: Documents,
  replaceLabels: (node: unknown, table?: LabelTable) => void,
): T {
  const { translations } = CMS_FALLBACK_DATA;
  if (locale === 'en' || !Object.hasOwn(translations, locale)) return documents;
  const copy = JSON.parse(JSON.stringify(documents)) as T;
  replaceLabels(copy, translations[locale]?.[kind]);
  return copy;
}

export function getBuiltInMenus(label: string, locale: string): AllMenus {
  return new AllMenus(
    translate(CMS_FALLBACK_DATA.menus, locale, 'menusBySlug', replaceLabelsForMenu),
    label,
  );
}

/** A page that the copy lacks has no rows. */
export function getBuiltInPage(id: string, locale: string): Page {
  const rows: PageRow[] = Object.hasOwn(PAGES, id) ? (PAGES[id] ?? []) : [];
  return new Page(translate(rows, locale, 'pagesById', replaceLabelsForPage), id);
}
