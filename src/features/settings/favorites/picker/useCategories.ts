/*
 * Fetches the categories in the language that the store holds, translates their names and puts one
 * of all channels in front. Channels of no category are added outside the request, from
 * channelMap.
 */
import { t } from '@/base/translations';
import { toNumbers } from '@/models/rules/favoriteDevices';
import { useLookUp } from '@/shared/form';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { useStoreApi } from '@/state/store';
import { addChannelsWithoutCategory, type FavoriteCategory } from './favoriteChannels';

const NONE: readonly FavoriteCategory[] = [];

/** All channels first, then the categories in the back end's order; none after a failure. */
export function useCategories() {
  const store = useStoreApi();
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const { answer, error } = useLookUp([], async () => {
    const { appManager, deviceStorageState } = store.getState();
    const { categories } = await appManager.getApi().getCategories(deviceStorageState.language);
    const named = categories.map(({ id, name, channels }) => ({
      title: t(name),
      value: String(id),
      channelIds: toNumbers(channels.map(({ channelId }) => channelId)),
    }));
    const channelIds = named.flatMap((category) => category.channelIds);
    // Has to stay first: addChannelsWithoutCategory adds the missing channels to whichever entry
    // leads the list.
    return [{ title: t('COMMON.ALL'), value: 'all_categories', channelIds }, ...named];
  });
  // An error counts as loaded, with NONE for the answer, so that pages can end their spinner.
  return {
    isLoaded: Boolean(answer ?? error),
    categories: addChannelsWithoutCategory(answer ?? NONE, channelMap),
  };
}
