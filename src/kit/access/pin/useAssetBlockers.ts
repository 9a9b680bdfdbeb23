import { use } from 'react';
import { useDeviceStore } from '../../clients/store/useDeviceStore';
import { PinProtectionScopes } from '../../constants/modelEnums';
import type { Asset } from '../../guards/asset';
import { isFactorTv } from '../../runtime/flags';
import { isAboveAge } from './assetRules';
import { type AreScopesValidated, PinScopesContext } from './pinProtectionContext';

export interface AssetBlockerInputs {
  asset?: Asset | null;
  /** Asked in place of the provider, on televisions only. */
  usePinScope?: { arePinScopesValidated?: AreScopesValidated };
}

/**
 * Whether the asset is locked for this viewer now. Changes when a PIN is accepted, when its time is
 * over and with the profile. This is all that a tile needs; it draws adult content hidden.
 */
export function useAssetBlockers({ asset, usePinScope }: AssetBlockerInputs) {
  const { selectedProfile } = useDeviceStore();
  const ofProvider = use(PinScopesContext);
  const areValidated = isFactorTv && usePinScope ? usePinScope.arePinScopesValidated : ofProvider;
  const isLocked = (scope: string) => !areValidated?.([scope]);
  return {
    hasAgeBlocker: isAboveAge(asset, selectedProfile) && isLocked(PinProtectionScopes.ageControl),
    hasAdultBlocker: asset?.isAdult === true && isLocked(PinProtectionScopes.adultControl),
  };
}
