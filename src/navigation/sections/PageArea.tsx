import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useInsets } from '@/platform/safeArea/useInsets';
import { SafeArea } from '@/ui';

const styles = StyleSheet.create({ page: { flex: 1 } });

interface PageAreaProps {
  /** The header has made room for the status bar. */
  hasHeader: boolean;
  children: ReactNode;
}

/** Ends a page where the system's buttons begin, so that the last row of any list can be reached. */
export function PageArea({ hasHeader, children }: PageAreaProps) {
  const insets = useInsets();
  return (
    <SafeAreaInsetsContext value={hasHeader ? { ...insets, top: 0 } : insets}>
      <SafeArea style={styles.page}>{children}</SafeArea>
    </SafeAreaInsetsContext>
  );
}
