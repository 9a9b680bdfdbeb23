import { createContext } from 'react';

/**
 * Told where the picker's parts stand, so that a page can place the list under its header. The
 * favourites settings provide it; other pages have no use for it.
 */
export interface NavigationPickerLayout {
  setNavigationPickerWidth: (width: number) => void;
  setNavigationPickerHeaderLayout: (layout: { width: number; x: number }) => void;
}

export const NavigationPickerLayoutContext = createContext<NavigationPickerLayout>({
  setNavigationPickerWidth: () => {},
  setNavigationPickerHeaderLayout: () => {},
});
