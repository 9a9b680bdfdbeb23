import { appI18n } from '@/base/translations';
import type { SectionRouteName } from '@/models/routes';
import { createSectionPages } from '../featurePages';
import type { RouteConfig } from '../menu/types';

type RouteTable = Record<SectionRouteName, RouteConfig>;

let built: { language: string; table: RouteTable } | undefined;

/** The pages that every section can open. The titles are translated once for each language. */
export function GetAppRouteConfigMap(): RouteTable {
  const { language } = appI18n;
  if (built?.language !== language) built = { language, table: createSectionPages() };
  return built.table;
}
