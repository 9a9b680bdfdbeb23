/*
 * Draws a scrolling bar of tabs of equal width, of which only those in the drawn window exist. A
 * new index from the parent centres its tab, and a change in the window's end is reported through
 * onReach, while a press goes to onChoose and leaves the index to the parent.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea, useFixedWindow } from '@/ui';
import type { EpgPortraitTheme } from '../themes';

interface PageTabsProps {
  count: number;
  /** The page on show. */
  index: number;
  tabWidth: number;
  theme: EpgPortraitTheme;
  renderTab: (index: number) => ReactNode;
  onChoose: (index: number) => void;
  /** The last tab in view changed. */
  onReach?: (lastIndex: number) => void;
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  tab: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
});

/** One tab for each page, with the present page's in the middle. */
export function PageTabs({
  count,
  index,
  tabWidth,
  theme: { scrollableTabBar, topTabBar },
  renderTab,
  onChoose,
  onReach,
}: PageTabsProps) {
  // The bar begins one tab before the present one, so its neighbour is in view too: index 5 begins
  // at 4, and index 0 stays at 0.
  const { drawn, length, props, center } = useFixedWindow({
    count,
    itemSize: tabWidth,
    initialIndex: Math.max(0, index - 1),
    horizontal: true,
  });
  // As an effect event, center may be a new function at each drawing without moving the bar.
  // Otherwise a viewer who scrolled the tabs could be pulled back.
  const follow = useEffectEvent(center);
  useEffect(() => follow(index), [index]);
  const reach = useEffectEvent((last: number) => onReach?.(last));
  useEffect(() => reach(drawn.last), [drawn.last]);

  // The end is not counted: a window from 3 to 8 gives tabs 3 to 7. Each keeps its place by its
  // own number, as the list is as wide as all tabs together.
  const tabs = Array.from({ length: drawn.last - drawn.first }, (_, at) => drawn.first + at);
  return (
    <ScrollView {...props} showsHorizontalScrollIndicator={false} style={styles.bar}>
      <View role="tablist" style={[scrollableTabBar.container, { width: length }]}>
        {tabs.map((tab) => (
          <PressArea
            key={tab}
            role="tab"
            aria-selected={tab === index}
            onPress={() => onChoose(tab)}
            style={[
              styles.tab,
              { left: tab * tabWidth, width: tabWidth },
              tab === index && topTabBar.activeTab,
            ]}
          >
            {renderTab(tab)}
          </PressArea>
        ))}
      </View>
    </ScrollView>
  );
}
