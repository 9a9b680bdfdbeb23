/** What a menu entry of the CMS can open. Any other type is a page of the CMS. */
export const pageTypeEnum = Object.freeze({
  PAGE: 'page',
  EPG: 'epg',
  MENU: 'menu',
  TEXT_PAGE: 'textPage',
  SETTINGS: 'settings',
  DOWNLOADS: 'downloads',
  RECORDINGS: 'recordings',
} as const);

export type PageType = (typeof pageTypeEnum)[keyof typeof pageTypeEnum];
