import { useTranslation } from 'react-i18next';
import { PinProtectionScopes } from '../../constants/modelEnums';
import { isPlatformWeb } from '../../runtime/flags';
import { type AssetBlockerInputs, useAssetBlockers } from './useAssetBlockers';
import { type PinProtectedScreenInputs, usePinProtectedScreen } from './usePinProtectedScreen';

type AssetPinControlInputs = AssetBlockerInputs & Omit<PinProtectedScreenInputs, 'scopes'>;

/**
 * Whether the asset of a page is locked, and the PIN dialog that unlocks it. Tiles, which never ask for
 * a PIN, take `useAssetBlockers` alone.
 */
export function useAssetPinControl({
  asset,
  usePinScope,
  active = true,
  ...screen
}: AssetPinControlInputs) {
  const { t } = useTranslation();
  const { hasAgeBlocker, hasAdultBlocker } = useAssetBlockers({ asset, usePinScope });
  const scopes = [
    ...(hasAgeBlocker ? [PinProtectionScopes.ageControl] : []),
    ...(hasAdultBlocker ? [PinProtectionScopes.adultControl] : []),
  ];
  const isLocked = scopes.length > 0;
  const isAdult = asset?.isAdult === true;
  const reason = isAdult ? 'contentLockedAdult' : 'ageRestriction';

  const { triggerPinControl } = usePinProtectedScreen({
    modalProps: {
      animationType: 'none',
      isAsset: true,
      isAdult,
      message: t(`pin.enter.${reason}.description`),
    },
    goBackAfterActivation: isAdult && !isPlatformWeb,
    ...screen,
    scopes,
    active: active && isLocked,
  });

  return {
    hasAgeBlocker,
    hasAdultBlocker,
    /** Rejects without a reason when the viewer closes the dialog. */
    triggerPinControl: async () => {
      if (isLocked) await triggerPinControl({ triggerScopes: scopes });
    },
  };
}
