/*
 * Builds the line that names an episode by season and number, or falls back to its title on
 * request.
 */
import i18next from 'i18next';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';

/** "S1 E2 - Title"; nothing for what is no episode. */
export function getEpisodeSubtitle(asset: Asset, fallbackToTitle = false): string | undefined {
  const { type, seasonNumber, episodeNumber, title } = asset;
  if (type !== ASSET_TYPE.EPISODE) return undefined;
  // Zero counts as missing, so a special of season 0 gets its bare title or nothing.
  if (!seasonNumber || !episodeNumber) return fallbackToTitle ? (title ?? undefined) : undefined;
  return i18next.t('asset.series.episode.number', {
    ns: 'vebo',
    seasonNumber,
    episodeNumber,
    episodeTitle: title ?? '',
  });
}
