/*
 * Gives tiles their press handling, episode lookup and progress test. A press leads to the details
 * page at once, or to the player after `handleBlockersCheck` has found nothing in the way. The
 * episodes go through the query cache, and the progress of a series comes from the
 * continue-watching list. `useAssetActions` builds its playback on what is returned here.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { SeasonOfEpisodes } from '../../clients/clientTypes';
import { useContentData } from '../../clients/dataClients';
import { useKitNavigation } from '../../clients/kitNavigation';
import { SECTION_ITEMS_ACTION } from '../../constants/modelEnums';
import { QUERY_KEYS } from '../../constants/queryKeys';
import { VEBO_SCREENS } from '../../constants/screenTable';
import type { Asset } from '../../guards/asset';
import { isBroadcast, isEpisode, isMovie, isSeries } from '../../guards/assetKinds';
import type { Episode } from '../../guards/episode';
import { isFactorMobile } from '../../runtime/flags';
import { isSeriesBegun, useContinueWatchingQuery } from './continueWatching';
import { startPress } from './latestPress';
import {
  getActionIcon,
  isCanGoToDetail,
  isCanGoToPlayer,
  type PackshotAction,
  resolvePackshotAction,
} from './packshotAction';
import { useAssetBlockersValidation } from './useAssetBlockersValidation';
import { useUniversalNavigation } from './useUniversalNavigation';

/** "latest" or, for any other, the one that a series begins with. */
export type EpisodeMode = 'latest' | (string & {});

export function getEpisodeToWatch(
  seasons: readonly SeasonOfEpisodes[] | null | undefined,
  mode?: EpisodeMode,
): Episode | undefined {
  // With two seasons of three and five episodes, `latest` gives the fifth of the second season and
  // any other mode the first of the first. The result is undefined when there are no seasons or
  // the one at that end is empty.
  const end = mode === 'latest' ? -1 : 0;
  return seasons?.at(end)?.episodes.at(end);
}

interface PackshotPress {
  asset: Asset;
  action?: PackshotAction | null;
}

/** What the tiles of a rail need to know and to do. */
export function useShared() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const content = useContentData();
  const navigation = useKitNavigation();
  const { goTo } = useUniversalNavigation();
  const { handleBlockersCheck } = useAssetBlockersValidation();
  const { data: begun } = useContinueWatchingQuery();

  async function handlePackshotPress({ asset, action }: PackshotPress): Promise<void> {
    // Comes before the choice of page, so opening details also cancels a player that an earlier
    // press is still waiting for.
    const isStillWanted = startPress(navigation);
    if (resolvePackshotAction(asset, action) === SECTION_ITEMS_ACTION.NAVIGATE_TO_DETAILS) {
      goTo(VEBO_SCREENS.Details, asset);
      return;
    }
    // No `handlePurchase` is passed, so a missing purchase alone doesn't stop a signed-in viewer
    // here. `isStillWanted` keeps late dialogs away, but the result doesn't tell of it, hence the
    // second question below.
    const { hasBlocker } = await handleBlockersCheck({ asset, isStillWanted });
    if (hasBlocker || !isStillWanted()) return;
    goTo(VEBO_SCREENS.Playback, isFactorMobile ? { asset } : asset);
  }

  async function fetchEpisodeToReproduce(
    { id }: Pick<Asset, 'id'>,
    mode?: EpisodeMode,
  ): Promise<Episode | undefined> {
    const seasons = await queryClient.fetchQuery({
      queryKey: [QUERY_KEYS.assetSeasons, 'episodes', id],
      // Offline it fails at once, rather than play when the viewer has long gone on.
      networkMode: 'always',
      // The query library treats undefined as a failed fetch, so null stands for an asset without
      // episodes.
      queryFn: async () => (await content.fetchEpisodes(id, t)) ?? null,
      // As long as the cache keeps them.
      staleTime: Number.POSITIVE_INFINITY,
    });
    // The mode is applied after the cache and isn't part of the key, so both modes share one
    // fetched list.
    return getEpisodeToWatch(seasons, mode);
  }

  // While the continue-watching list is loading, a series counts as not begun.
  function assetHasProgress(asset: Asset): boolean {
    if (isSeries(asset)) return isSeriesBegun(begun, asset.id);
    if (isMovie(asset) || isEpisode(asset)) {
      // A missing offset or duration becomes NaN or 0, and neither is greater than 0. A film at
      // offset 0 therefore shows no progress, whereas a broadcast at 0 does.
      return Number(asset.continueWatchingOffset) > 0 && Number(asset.duration) > 0;
    }
    return isBroadcast(asset) && typeof asset.progress === 'number' && asset.progress >= 0;
  }

  return {
    isCanGoToDetail,
    isCanGoToPlayer,
    getActionIcon,
    handlePackshotPress,
    getEpisodeToWatch,
    fetchEpisodeToReproduce,
    assetHasProgress,
  };
}
