import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { View } from '../../primitives/View';

export const SCROLL_VIEW_TEST_ID = 'scroll-view-test-id';
/** For the indicator that the caller draws. */
export const SCROLL_INDICATOR_TEST_ID = 'scroll-indicator-test-id';

export interface TopMenuProps {
  renderMenu?: () => ReactNode;
  renderScreen?: () => ReactNode;
  /** Drawn above the content once that has scrolled past the menu. */
  renderScrollIndicator?: () => ReactNode;
  /** Without it there is no indicator. */
  menuHeight?: number;
  /** The menu stays while the screen scrolls. */
  isSticky?: boolean;
}

const SCROLL_EVENT_INTERVAL = 50;

const styles = StyleSheet.create({ filling: { flex: 1 } });

export function TopMenu({
  renderMenu,
  renderScreen,
  renderScrollIndicator,
  menuHeight = 0,
  isSticky = false,
}: TopMenuProps) {
  const [isIndicatorVisible, setIndicatorVisible] = useState(false);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    if (menuHeight && y !== menuHeight) setIndicatorVisible(y > menuHeight);
  }
  if (isSticky && renderMenu && renderScreen) {
    return (
      <View style={styles.filling}>
        {renderMenu()}
        <ScrollView style={styles.filling}>{renderScreen()}</ScrollView>
      </View>
    );
  }
  return (
    <View style={styles.filling}>
      {isIndicatorVisible ? renderScrollIndicator?.() : null}
      <ScrollView
        style={styles.filling}
        testID={SCROLL_VIEW_TEST_ID}
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        onScroll={handleScroll}
      >
        {renderMenu?.()}
        {renderScreen?.()}
      </ScrollView>
    </View>
  );
}
