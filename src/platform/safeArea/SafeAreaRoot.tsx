import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { NO_INSETS } from './types';
import { ScreenInsets } from './usePageWidth';

const { width, height } = Dimensions.get('window');

// Without them nothing is drawn before the first measurement.
const INITIAL_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: NO_INSETS,
};

/** Around the whole app: tells all pages, and what lies over them, which edges the system covers. */
export const SafeAreaRoot = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
    <ScreenInsets>{children}</ScreenInsets>
  </SafeAreaProvider>
);
