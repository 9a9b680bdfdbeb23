export { CopyFavorites } from './copy/CopyFavorites';
export { FavoritesSettings } from './FavoritesSettings';
export { favoritesSettingsNavigationOptions } from './header';
export { PackageFavorite, packageFavoriteNavigationOptions } from './picker/PackageFavorite';
