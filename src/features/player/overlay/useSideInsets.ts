import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/** A phone before it has turned. */
const NARROW = 600;
const SIDE_INSET = Device.isIos ? 15 : 30;

/** Room at the sides of header and footer, where a phone on its side may have its camera. */
export function useSideInsets() {
  const insets = use(SafeAreaInsetsContext);
  const isNarrow = useWindowDimensions().width < NARROW;
  const inset = isNarrow ? Theme.BU : SIDE_INSET;
  return {
    isNarrow,
    sides: {
      paddingLeft: Math.max(inset, insets?.left ?? 0),
      paddingRight: Math.max(inset, insets?.right ?? 0),
    },
  };
}
