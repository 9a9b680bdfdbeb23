import { useState } from 'react';
import { useAssetPinControl } from '@/kit/access/pin/useAssetPinControl';
import { BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { useFeature } from '@/kit/settings/useFeature';

interface LockInputs {
  /** Whether a viewer who closes the dialog of the PIN leaves the page. */
  goBackAfterDismiss?: boolean;
}

/**
 * Whether the page may show the asset; asks for the PIN where one is needed, once by itself. What was
 * open once stays so: the time of a PIN may end in the middle of a film.
 */
export function useLock(asset: Asset | undefined, { goBackAfterDismiss = true }: LockInputs = {}) {
  const [openedId, setOpenedId] = useState<string>();
  const isProtected = useFeature('pinProtection')?.enabled === true;
  const { hasAgeBlocker, hasAdultBlocker, triggerPinControl } = useAssetPinControl({
    asset,
    active: isProtected && openedId !== asset?.id,
    goBackAfterActivation: false,
    goBackAfterDismiss,
  });
  const isLocked = isProtected && (hasAgeBlocker || hasAdultBlocker);
  if (asset && !isLocked && openedId !== asset.id) setOpenedId(asset.id);
  const isOpen = asset !== undefined && openedId === asset.id;
  const reason = hasAdultBlocker ? BLOCKING_REASON_TYPES.ADULT : BLOCKING_REASON_TYPES.AGE;
  return {
    isOpen,
    blockingReason: isLocked && !isOpen ? reason : undefined,
    // Rejects when the viewer closes the dialog, who then knows.
    unlock: () => void triggerPinControl().catch(() => {}),
  };
}
