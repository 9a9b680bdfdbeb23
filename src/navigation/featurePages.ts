import type { ComponentType } from 'react';
import { accountPages } from '@/features/account/pages';
import { browsePages } from '@/features/browse/pages';
import { detailsPages } from '@/features/details/pages';
import { guidePages } from '@/features/guide/pages';
import { playerPages } from '@/features/player/pages';
import { recordingsPages } from '@/features/recordings/pages';
import { settingsPages } from '@/features/settings/pages';
import type { PageType } from '@/models/cms/pageTypes';
import type { ModalRouteName, SectionRouteName } from '@/models/routes';
import type { SectionPage } from '@/shared/pages';
import type { PlayerPanels } from '@/shared/player';

// What the features give to the app, put together. The types find a route without a page.

export const createSectionPages = (): Record<SectionRouteName, SectionPage> => ({
  ...accountPages.section(),
  ...browsePages.section(),
  ...detailsPages.section(),
  ...guidePages.section(),
  ...playerPages.section(),
  ...recordingsPages.section(),
  ...settingsPages.section(),
});

/** The shell draws these itself. */
type OwnRouteName = 'Main' | 'ErrorPage' | 'SimpleNotification';

export const modalPages: Record<Exclude<ModalRouteName, OwnRouteName>, ComponentType> = {
  ...accountPages.modal,
  ...browsePages.modal,
  ...detailsPages.modal,
  ...recordingsPages.modal,
  ...settingsPages.modal,
};

/** "menu" is no page: such an entry only holds others. */
export const menuPages: Record<Exclude<PageType, 'menu'>, ComponentType<never>> = {
  ...browsePages.menu,
  ...recordingsPages.menu,
  ...settingsPages.menu,
};

export const addressablePages: readonly SectionRouteName[] = [
  ...accountPages.addresses,
  ...browsePages.addresses,
  ...detailsPages.addresses,
  ...guidePages.addresses,
  ...settingsPages.addresses,
];

export const pagesBesideMenu: { readonly [Type in PageType]?: readonly string[] } =
  settingsPages.besideMenu;

/** Features list theirs beside their pages, under this name. */
export const playerPanels: PlayerPanels = { ...recordingsPages.playerPanels };

export const addressablePagesForUsers: readonly SectionRouteName[] = [
  ...accountPages.userAddresses,
  ...recordingsPages.userAddresses,
  ...settingsPages.userAddresses,
];
