import type { KitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';

/** Makes the player screen play something else: it takes what it plays from its parameters. */
export const updatePlaybackContent = (
  navigation: Pick<KitNavigation, 'setParams'>,
  asset: Asset,
): void => navigation.setParams({ asset, assetId: null, assetType: null });
