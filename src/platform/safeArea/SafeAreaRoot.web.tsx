import { type ReactNode, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { face, standIns } from '../face';
import { getPlayedInsets } from '../face/playedInsets';
import { NO_INSETS } from './types';
import { ScreenInsets } from './usePageWidth';

const INITIAL_METRICS = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: NO_INSETS };

function PlayedInsets({ children }: { children: ReactNode }) {
  const size = useWindowDimensions();
  const bars = useSyncExternalStore(
    (listener) => standIns?.systemBars.subscribe(listener) ?? (() => {}),
    () => standIns?.systemBars.getLatest(),
  );
  const insets = face && bars ? getPlayedInsets({ ...face, ...bars }, size) : NO_INSETS;
  return (
    <SafeAreaInsetsContext value={insets}>
      <ScreenInsets>{children}</ScreenInsets>
    </SafeAreaInsetsContext>
  );
}

/** A browser measures its own insets; a played device has those of a real one. */
export const SafeAreaRoot = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
    {face ? <PlayedInsets>{children}</PlayedInsets> : children}
  </SafeAreaProvider>
);
