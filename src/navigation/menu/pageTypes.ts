import type { ComponentType } from 'react';
import { Downloads, Page, Recordings, Settings, TextPage, WatchTV } from '../pageRegistry';

export const pageTypeEnum = Object.freeze({
  PAGE: 'page',
  EPG: 'epg',
  MENU: 'menu',
  TEXT_PAGE: 'textPage',
  SETTINGS: 'settings',
  DOWNLOADS: 'downloads',
  RECORDINGS: 'recordings',
} as const);

const PAGES = new Map<string | undefined, ComponentType<never>>([
  [pageTypeEnum.EPG, WatchTV],
  [pageTypeEnum.TEXT_PAGE, TextPage],
  [pageTypeEnum.SETTINGS, Settings],
  [pageTypeEnum.DOWNLOADS, Downloads],
  [pageTypeEnum.RECORDINGS, Recordings],
]);

/** Any other type is a page of the CMS. */
export const getComponentByPageType = (type?: string): ComponentType<never> =>
  PAGES.get(type) ?? Page;
