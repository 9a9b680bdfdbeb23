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
import type { FeaturePages, SectionPage } from '@/shared/pages';
import type { PlayerPanels } from '@/shared/player';

// What the features give to the app, put together. Pages are spread, so that the types find a route
// without a page.

const FEATURES = {
  account: accountPages,
  browse: browsePages,
  details: detailsPages,
  guide: guidePages,
  player: playerPages,
  recordings: recordingsPages,
  settings: settingsPages,
};

const all: readonly FeaturePages[] = Object.values(FEATURES);

export const createSectionPages = (): Record<SectionRouteName, SectionPage> => ({
  ...FEATURES.account.section(),
  ...FEATURES.browse.section(),
  ...FEATURES.details.section(),
  ...FEATURES.guide.section(),
  ...FEATURES.player.section(),
  ...FEATURES.recordings.section(),
  ...FEATURES.settings.section(),
});

/** The shell draws these itself. */
type OwnRouteName = 'Main' | 'ErrorPage' | 'SimpleNotification';

export const modalPages: Record<Exclude<ModalRouteName, OwnRouteName>, ComponentType> = {
  ...FEATURES.account.modal,
  ...FEATURES.browse.modal,
  ...FEATURES.details.modal,
  ...FEATURES.recordings.modal,
  ...FEATURES.settings.modal,
};

/** "menu" is no page: such an entry only holds others. */
export const menuPages: Record<Exclude<PageType, 'menu'>, ComponentType<never>> = {
  ...FEATURES.browse.menu,
  ...FEATURES.recordings.menu,
  ...FEATURES.settings.menu,
};

export const addressablePages = all.flatMap(({ addresses = [] }) => addresses);
export const addressablePagesForUsers = all.flatMap(({ userAddresses = [] }) => userAddresses);

export const pagesBesideMenu: NonNullable<FeaturePages['besideMenu']> = Object.assign(
  {},
  ...all.map(({ besideMenu }) => besideMenu),
);

export const playerPanels: PlayerPanels = Object.assign(
  {},
  ...all.map((feature) => feature.playerPanels),
);
