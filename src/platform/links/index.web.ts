import { standIns } from '../face';
import { isAllowedToOpen, isWebLink } from './allowedSchemes';
import { showDeadLinks, toShownPage } from './shownPage';
import type { Links } from './types';

const openTab = (url: string) => {
  window.open(toShownPage(url), '_blank', 'noopener,noreferrer');
};

/** Browsers open a tab only for some seconds after a press, and don't tell when they refuse. */
const mayOpenTab = () => navigator.userActivation?.isActive ?? true;

const browser: Links = {
  async open(url) {
    if (!isAllowedToOpen(url) || !mayOpenTab()) return false;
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
      if (isOpened) openTab(url);
      return isOpened;
    },
  };
}

export const links: Links = standIns ? createStandIn(standIns.links) : browser;

if (process.env.EXPO_PUBLIC_FACES !== 'off' && typeof document !== 'undefined') showDeadLinks();
