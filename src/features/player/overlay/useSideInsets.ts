import { useWindowDimensions } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { useInsets } from '@/platform/safeArea/useInsets';

/** A phone before it has turned. */
const NARROW = 600;
const SIDE_INSET = Device.isIos ? 15 : 30;

/** Room around header and footer: a phone on its side has its camera there, an upright one above. */
export function useSideInsets() {
  const insets = useInsets();
  const isNarrow = useWindowDimensions().width < NARROW;
  const inset = isNarrow ? Theme.BU : SIDE_INSET;
  return {
    isNarrow,
    top: insets.top,
    bottom: insets.bottom,
    sides: {
      paddingLeft: Math.max(inset, insets.left),
      paddingRight: Math.max(inset, insets.right),
    },
  };
}
