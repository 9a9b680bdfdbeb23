import { Device } from '@/base/device';
import { IconBack, iconBackWithText, iconPlaceholder, iconSearch } from './headerIcons';
import { navigationStyles } from './headerStyles';

/** Headers that pages have in common; a page adds its title. */
export const backHeader = { headerLeft: () => <IconBack /> };

export const backOrTextHeader = Device.isTabletOrWeb
  ? { headerLeft: iconBackWithText }
  : backHeader;

// The web layout has its search in the menu bar.
export const searchHeader = { headerRight: () => (Device.isWeb ? null : iconSearch) };

/** Keeps the title in the middle. */
export const placeholderHeader = { headerRight: () => iconPlaceholder };

const normalWeightTitle = {
  headerTitleStyle: navigationStyles.headerTitleStyleNormalWeight,
};

export const plainHeader = { ...backHeader, ...placeholderHeader, ...normalWeightTitle };
