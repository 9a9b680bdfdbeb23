import { standIns } from '../face';
import { isAllowedToOpen, isWebLink } from './allowedSchemes';
import type { Links } from './types';

function openTab(url: string) {
  window.open(url, '_blank', 'noopener,noreferrer');
}

const browser: Links = {
  async open(url) {
    if (!isAllowedToOpen(url)) return false;
    openTab(url);
    return true;
  },
  // A browser does not tell which apps are installed.
  canOpen: async (url) => isWebLink(url),
};

function createStandIn(fake: NonNullable<typeof standIns>['links']): Links {
  return {
    ...fake,
    async open(url) {
      const isOpened = await fake.open(url);
      if (isOpened && isWebLink(url)) openTab(url);
      return isOpened;
    },
  };
}

export const links: Links = standIns ? createStandIn(standIns.links) : browser;
