import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Insets } from '@/platform/safeArea/types';
import { useInsets } from '@/platform/safeArea/useInsets';

interface SafeAreaProps extends ViewProps {
  /** All but the upper one, which headers and crosses keep clear of by themselves. */
  edges?: readonly (keyof Insets)[];
}

export const ALL_EDGES = ['top', 'right', 'bottom', 'left'] as const;
const ALL_BUT_TOP = ['right', 'bottom', 'left'] as const;

function addInsets(own: ViewStyle, { top, right, bottom, left }: Insets): ViewStyle {
  const vertical = own.paddingVertical ?? own.padding ?? 0;
  const horizontal = own.paddingHorizontal ?? own.padding ?? 0;
  return {
    paddingTop: Number(own.paddingTop ?? vertical) + top,
    paddingRight: Number(own.paddingRight ?? horizontal) + right,
    paddingBottom: Number(own.paddingBottom ?? vertical) + bottom,
    paddingLeft: Number(own.paddingLeft ?? horizontal) + left,
  };
}

/** Keeps what it holds clear of the system's bars, buttons and camera, once for all that lies in it. */
export function SafeArea({ edges = ALL_BUT_TOP, style, children, ...rest }: SafeAreaProps) {
  const insets = useInsets();
  const pick = (isKept: boolean): Insets => {
    const take = (edge: keyof Insets) => (edges.includes(edge) === isKept ? insets[edge] : 0);
    return { top: take('top'), right: take('right'), bottom: take('bottom'), left: take('left') };
  };
  return (
    <View {...rest} style={[style, addInsets(StyleSheet.flatten(style) ?? {}, pick(true))]}>
      <SafeAreaInsetsContext value={pick(false)}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
