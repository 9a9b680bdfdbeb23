import { useAssetBlockers } from '../../access/pin/useAssetBlockers';
import { BLOCKING_REASON_TYPES } from '../../constants/modelEnums';
import { Packshot_Tarsil_Mobile } from './PackshotTile';
import type { PackshotProps } from './packshotProps';

/** A tile tells by itself what is hidden or not to be had here, whatever its caller says. */
export function useViewModel(props: PackshotProps): PackshotProps {
  const { item } = props;
  return {
    ...props,
    isObscured: useAssetBlockers({ asset: item }).hasAdultBlocker,
    isGeoBlocked: Boolean(
      item.blocked?.some(({ reason }) => reason === BLOCKING_REASON_TYPES.GEO_TYPE),
    ),
  };
}

/** One asset as a tile: its picture, with the marks that belong on it, and its texts. */
export const Packshot_Tarsil_ForwardRef = (props: PackshotProps) => (
  <Packshot_Tarsil_Mobile {...useViewModel(props)} />
);

Packshot_Tarsil_ForwardRef.displayName = 'Packshot_Tarsil_ForwardRef';
