import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';
import { NO_INSETS } from './types';
import { useInsets } from './useInsets';

const ScreenInsetsContext = createContext(NO_INSETS);

/** Remembers for all pages what the system covers of the whole screen. */
export const ScreenInsets = ({ children }: { children: ReactNode }) => (
  <ScreenInsetsContext value={useInsets()}>{children}</ScreenInsetsContext>
);

/** For what lies over the whole screen though a page has opened it: that page's own are used up. */
export const useScreenInsets = () => use(ScreenInsetsContext);

/** What a turned phone leaves of the window beside its camera, once there is a `SafeArea` around. */
export function usePageWidth(): number {
  const { width } = useWindowDimensions();
  const screen = useScreenInsets();
  const { left, right } = useInsets();
  return width - (screen.left - left) - (screen.right - right);
}
