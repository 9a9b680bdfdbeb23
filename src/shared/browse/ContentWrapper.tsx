import type { ReactElement, ReactNode, Ref } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { ActivityIndicator, Background } from '@/ui';

interface ContentWrapperProps {
  children?: ReactNode;
  /** Covers the whole screen with a spinner. */
  loading?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** For children that scroll by themselves. */
  noScrollView?: boolean;
  onRef?: Ref<ScrollViewInstance>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollEventThrottle?: number;
  /** What is in view stays there when something above it comes or goes. */
  keepsPosition?: boolean;
}

const INDICATOR_INSETS = { right: 1 };

const FIRST_VISIBLE = { minIndexForVisible: 0 };

const styles = StyleSheet.create({ page: { flex: 1 } });

/** The frame of a page of content: the background, and on it what scrolls. */
export const ContentWrapper = ({
  children,
  loading = false,
  refreshControl,
  noScrollView = false,
  onRef,
  onScroll,
  scrollEventThrottle,
  keepsPosition = false,
}: ContentWrapperProps) => (
  <Background>
    <View style={styles.page}>
      {noScrollView ? (
        children
      ) : (
        <ScrollView
          ref={onRef}
          refreshControl={refreshControl}
          onScroll={onScroll}
          scrollEventThrottle={scrollEventThrottle}
          // Browsers do so by themselves.
          maintainVisibleContentPosition={keepsPosition ? FIRST_VISIBLE : undefined}
          scrollIndicatorInsets={INDICATOR_INSETS}
        >
          {children}
        </ScrollView>
      )}
    </View>
    {loading ? <ActivityIndicator modal /> : null}
  </Background>
);
