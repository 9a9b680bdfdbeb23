import { SECTION_ITEMS_ACTION as ACTION } from '../../constants/modelEnums';
import type { Asset } from '../../guards/asset';
import * as kinds from '../../guards/assetKinds';
import { getRuntimeConfig } from '../../runtime/runtimeConfig';

/** What a press on a tile opens: the page about the asset, or the player at once. */
export type PackshotAction = (typeof ACTION)[keyof typeof ACTION];

type KindTest = (asset: Asset) => boolean;

/** An asset can be of several kinds. */
const KIND_TESTS: Record<string, KindTest> = {
  clip: kinds.isClip,
  movie: kinds.isMovie,
  series: kinds.isSeries,
  episode: kinds.isEpisode,
  channel: kinds.isChannel,
  broadcast: kinds.isBroadcast,
  catchup: kinds.isCatchUp,
  future: kinds.isFuture,
  live: kinds.isLive,
  live_event: kinds.isLiveEvent,
  announced_movie: kinds.isAnnouncedMovie,
  announced_series: kinds.isAnnouncedSeries,
  announced_episode: kinds.isAnnouncedEpisode,
};

/** What the application has switched off for some kinds; all else is allowed. */
type AssetTypes = Record<string, { action?: Partial<Record<PackshotAction, boolean>> } | undefined>;

const NOTHING_SET: AssetTypes = {};

const listKindsWithout = (action: PackshotAction, types: AssetTypes): KindTest[] =>
  Object.entries(KIND_TESTS)
    .filter(([kind]) => types[kind]?.action?.[action] === false)
    .map(([, test]) => test);

const readRules = (types: AssetTypes) => ({
  types,
  withoutDetail: listKindsWithout(ACTION.NAVIGATE_TO_DETAILS, types),
  withoutPlayer: listKindsWithout(ACTION.NAVIGATE_TO_PLAYER, types),
});

let rules = readRules(NOTHING_SET);

/** Asked for each tile, so the configuration is read again only when there is another one. */
function getRules() {
  const types = (getRuntimeConfig()?.assetTypes ?? NOTHING_SET) as AssetTypes;
  if (types !== rules.types) rules = readRules(types);
  return rules;
}

export const isCanGoToDetail = (asset: Asset): boolean =>
  !getRules().withoutDetail.some((isOfKind) => isOfKind(asset));

export const isCanGoToPlayer = (asset: Asset): boolean =>
  !getRules().withoutPlayer.some((isOfKind) => isOfKind(asset));

export function resolvePackshotAction(
  asset: Asset,
  requested?: PackshotAction | null,
): PackshotAction {
  if (requested === ACTION.NAVIGATE_TO_PLAYER && isCanGoToPlayer(asset)) return requested;
  return isCanGoToDetail(asset) ? ACTION.NAVIGATE_TO_DETAILS : ACTION.NAVIGATE_TO_PLAYER;
}

export const getActionIcon = (
  asset: Asset,
  requested?: PackshotAction | null,
): 'play' | undefined =>
  resolvePackshotAction(asset, requested) === ACTION.NAVIGATE_TO_PLAYER ? 'play' : undefined;
