import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { NO_INSETS } from './types';
import { useInsets } from './useInsets';

const ScreenInsetsContext = createContext(NO_INSETS);

/** Remembers for all pages what the system covers of the whole screen. */
export const ScreenInsets = ({ children }: { children: ReactNode }) => (
  <ScreenInsetsContext value={useInsets()}>{children}</ScreenInsetsContext>
);

/** What the system covers of the whole screen, wherever the caller stands. */
export const useScreenInsets = () => use(ScreenInsetsContext);

/** Around what lies over the whole screen though a page has opened it: that page's own are used up. */
export const OverScreen = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={use(ScreenInsetsContext)}>{children}</SafeAreaInsetsContext>
);

/** What a turned phone leaves of the window beside its camera, once there is a `SafeArea` around. */
export function usePageWidth(): number {
  const { width } = useWindowDimensions();
  const screen = use(ScreenInsetsContext);
  const { left, right } = useInsets();
  return width - (screen.left - left) - (screen.right - right);
}
