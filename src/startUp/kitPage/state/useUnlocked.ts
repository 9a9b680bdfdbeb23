import { useState } from 'react';
import { useAssetPinControl } from '@/kit/access/pin/useAssetPinControl';
import type { Asset } from '@/kit/guards/asset';
import { useFeature } from '@/kit/settings/useFeature';

/**
 * Whether the page may show the asset; asks for the PIN where one is needed. What was open once stays
 * so: the time of a PIN may end in the middle of a film.
 */
export function useUnlocked(asset: Asset | undefined): boolean {
  const [openedId, setOpenedId] = useState<string>();
  const isProtected = useFeature('pinProtection')?.enabled === true;
  const { hasAgeBlocker, hasAdultBlocker } = useAssetPinControl({
    asset,
    active: isProtected && openedId !== asset?.id,
    goBackAfterActivation: false,
  });
  const isLocked = isProtected && (hasAgeBlocker || hasAdultBlocker);
  if (asset && !isLocked && openedId !== asset.id) setOpenedId(asset.id);
  return asset !== undefined && openedId === asset.id;
}
