import { useEffect, useState } from 'react';
import { t } from '@/base/translations';
import { toNumbers } from '@/models/rules/favoriteDevices';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { useStoreApi } from '@/state/store';
import { addChannelsWithoutCategory, type FavoriteCategory } from './favoriteChannels';

interface Categories {
  isLoaded: boolean;
  categories: readonly FavoriteCategory[];
}

/** All channels first, then the categories in the back end's order; none after a failure. */
export function useCategories(): Categories {
  const store = useStoreApi();
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const [result, setResult] = useState<Categories>({ isLoaded: false, categories: [] });

  useEffect(() => {
    let isShown = true;
    const { appManager, deviceStorageState } = store.getState();
    const load = async (): Promise<readonly FavoriteCategory[]> => {
      const answer = await appManager.getApi().getCategories(deviceStorageState.language);
      const categories = answer.categories.map(({ id, name, channels }) => ({
        title: t(name),
        value: String(id),
        channelIds: toNumbers(channels.map(({ channelId }) => channelId)),
      }));
      const channelIds = categories.flatMap((category) => category.channelIds);
      return [{ title: t('COMMON.ALL'), value: 'all_categories', channelIds }, ...categories];
    };
    const show = (categories: readonly FavoriteCategory[]) => {
      if (isShown) setResult({ isLoaded: true, categories });
    };
    load().then(show, () => show([]));
    return () => {
      isShown = false;
    };
  }, [store]);
  return { ...result, categories: addChannelsWithoutCategory(result.categories, channelMap) };
}
