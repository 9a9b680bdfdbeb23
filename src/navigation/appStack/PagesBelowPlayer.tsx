import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { useMiniPlayer } from '@/features/player/mini/displayMode';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useStore } from '@/state/store';
import { keepFocus } from '../sections/useReturningFocus';

const styles = StyleSheet.create({ pages: { flex: 1 } });

/** Keeps keyboards and screen readers out, and browsers from drawing what nobody sees. */
const COVERED = isWebBased ? ({ visibility: 'hidden' } as ViewStyle) : null;

/** The pages stay as they are, scrolled and all, while the player lies over them. */
export function PagesBelowPlayer({ children }: { children: ReactNode }) {
  const isOpen = useStore((store) => Boolean(store.playerData));
  const isMini = useMiniPlayer();
  const isCovered = isOpen && !isMini;
  const lastFocus = useRef<HTMLElement>(null);
  useEffect(() => (isCovered ? undefined : keepFocus(lastFocus)), [isCovered]);
  const navigation = useNavigation();
  useEffect(() => {
    // iPhones ask the page of the navigator whether to show the time and the battery, and nobody else.
    if (Device.isIos) navigation.setOptions({ statusBarHidden: isCovered });
  }, [navigation, isCovered]);
  return (
    <View
      style={[styles.pages, isCovered && COVERED]}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}
