/*
 * Fetches the seasons and the series record of an asset in two independent queries and joins them
 * with createSeriesData. Either answer may come first, so the result fills up step by step.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useContentData } from '@/kit/clients/dataClients';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import type { Asset } from '@/kit/guards/asset';
import { createSeriesData, getSeriesId } from './seriesData';
import type { PlayerSeriesData } from './types';

/** The next episode of the same series asks for nothing again. */
const KEPT = { staleTime: Infinity };

/** The series, its seasons and the episodes around what plays. */
export function useSeriesDataManager(asset: Asset | undefined): PlayerSeriesData {
  const client = useContentData();
  const { t, i18n } = useTranslation();
  const id = getSeriesId(asset);
  // A series is its own record, so only its seasons are requested.
  const isSeries = asset?.type === ASSET_TYPE.SERIES;
  // Holds the series and not the episode, so all its episodes share the answers; the language is
  // part of it, so another language is fetched anew.
  const key = ['player', id, i18n.language];

  const { data: seasons } = useQuery({
    queryKey: [QUERY_KEYS.assetSeasons, ...key],
    queryFn: id ? () => client.fetchEpisodes(id, t) : skipToken,
    ...KEPT,
  });
  const { data: series } = useQuery({
    queryKey: [QUERY_KEYS.assets, ...key],
    queryFn: id && !isSeries ? () => client.fetchAsset({ id, type: ASSET_TYPE.SERIES }) : skipToken,
    ...KEPT,
  });
  return createSeriesData(asset, isSeries ? asset : series, seasons);
}
