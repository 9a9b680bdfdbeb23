/*
 * Holds the index that the tab bar and the pager share, so a press on a tab moves the pager and a
 * swipe moves the tabs. Both go through open, and each page learns whether it is the current one
 * and how many turns have begun.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EpgPortraitTheme } from '../themes';
import { Pager } from './Pager';
import { PageTabs } from './PageTabs';

/** How a page stands to the one on show. */
interface PageState {
  isCurrent: boolean;
  /** A page turn begins with each new value. */
  turn: number;
}

interface PagesProps {
  count: number;
  initialIndex: number;
  tabWidth: number;
  theme: EpgPortraitTheme;
  renderTab: (index: number) => ReactNode;
  renderPage: (index: number, state: PageState) => ReactNode;
  onPageChange: (index: number) => void;
  onReachTab?: (lastIndex: number) => void;
}

const styles = StyleSheet.create({ pages: { flex: 1 } });

/** Pages to swipe through, under a bar with a tab for each. */
export function Pages({
  count,
  initialIndex,
  tabWidth,
  theme,
  renderTab,
  renderPage,
  onPageChange,
  onReachTab,
}: PagesProps) {
  // The initial index counts for the first drawing alone; a later value from the parent does not
  // move the pages.
  const [index, setIndex] = useState(initialIndex);
  const [turn, setTurn] = useState(0);
  const beginTurn = () => setTurn((before) => before + 1);
  // Choosing the page already open changes nothing here and is not reported to the parent.
  const open = (next: number) => {
    setIndex(next);
    if (next !== index) onPageChange(next);
  };
  return (
    <View style={styles.pages}>
      <PageTabs
        count={count}
        index={index}
        tabWidth={tabWidth}
        theme={theme}
        renderTab={renderTab}
        onChoose={(next) => {
          // A press begins a turn just as a swipe does, even on the present tab, so the pages get
          // a new turn value each time.
          beginTurn();
          open(next);
        }}
        onReach={onReachTab}
      />
      <Pager
        count={count}
        index={index}
        renderPage={(page) => renderPage(page, { isCurrent: page === index, turn })}
        onIndexChange={open}
        onTurn={beginTurn}
      />
    </View>
  );
}
