/** The tab that the favourites settings open first. */
export const DEFAULT_FAV_SETTINGS_TAB = 'manageFavorites';
