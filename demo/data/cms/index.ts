/*
 * Joins the CMS answers into one object. Pages alone depend on the catalogue, so it is bound here
 * and callers need not pass it.
 */
import type { Catalogue, Cms } from '../types.ts';
import { createConfiguration, createWelcomeScreen } from './configuration.ts';
import { createMenus } from './menus.ts';
import { createPage } from './pages.ts';

export function createCms(catalogue: Catalogue): Cms {
  return {
    configuration: createConfiguration,
    menus: createMenus,
    page: (id, language, now) => createPage(catalogue, id, language, now),
    welcomeScreen: (id, baseUrl) => createWelcomeScreen(id, baseUrl),
  };
}
