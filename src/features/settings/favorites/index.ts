import { t } from '@/base/translations';
import { sectionPageToCome } from '@/shared/pages';
import type { ScreenProps } from '@/ui/header';

export const FavoritesSettings = sectionPageToCome('SETTINGS.FAVOURITE_CHANNELS');

export const favoritesSettingsNavigationOptions = (_screen: ScreenProps) => ({
  headerTitle: t('SETTINGS.FAVOURITE_CHANNELS'),
});
