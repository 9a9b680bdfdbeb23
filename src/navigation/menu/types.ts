import type { ComponentType } from 'react';
import type { MenuEntry, MenuPageParams } from '@/models/cms/menuEntry';
import type { HeaderOptions } from '@/ui/header';

/** A row of the menu. */
export interface MenuRow extends MenuEntry {
  title: string;
  /** Route name of the section. */
  path: string;
  /** An icon of the app, in place of the CMS's key. */
  icon: string;
}

export interface RouteConfig {
  screen: ComponentType<never>;
  /** Missing: the defaults of the section. */
  navigationOptions?: HeaderOptions;
  params?: MenuPageParams;
}

export interface SectionRouteOptions {
  /** The section's own page. */
  rootStack: RouteConfig;
  /** Slug of the section and name of its page. */
  route: string;
  title: string;
}

export interface PreparedMenu {
  items: MenuRow[];
  /** By slug, in the order of the menu. */
  routes: ReadonlyMap<string, SectionRouteOptions>;
}
