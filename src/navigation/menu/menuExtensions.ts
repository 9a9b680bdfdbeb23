import { Device } from '@/base/device';
import type { MenuEntry } from '@/models/cms/menuEntry';

const home: MenuEntry = {
  slug: 'home',
  withTvGuideButton: true,
  isHomeScreen: true,
  requiresLogin: true,
};

const forPhonesAndTablets: readonly MenuEntry[] = [
  home,
  {
    slug: 'my-content',
    type: 'my-content',
    requiresLogin: true,
    addNonExtendedItems: false,
    items: [
      { slug: 'recordings', type: 'recordings' },
      { slug: 'downloads', type: 'downloads' },
    ],
    translations: [],
  },
  { slug: 'recordings', requiresLogin: true },
  { slug: 'videostore', requiresLogin: true },
  { slug: 'settings', type: 'settings', requiresLogin: true },
];

const forBrowsers: readonly MenuEntry[] = [
  home,
  { slug: 'my-content', type: 'recordings', requiresLogin: true },
  { slug: 'recordings', requiresLogin: true },
  { slug: 'videostore', requiresLogin: true },
  { slug: 'settings', type: 'settings', webMenuIcon: 'nav_settings', requiresLogin: true },
];

/** What the app adds to the sections of the CMS menu, by slug. It adds no section. */
export const menuExtensions = Device.isWeb ? forBrowsers : forPhonesAndTablets;
