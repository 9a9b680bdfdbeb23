import { Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlatList } from '../../primitives';
import { View } from '../../primitives/View';
import { TabButton, type TabButtonProps } from './TabButton';

interface ItemProps {
  /** Unique within its bar. */
  tabName: string;
  children?: ReactNode;
}

export interface TabButtonInputs extends TabButtonProps {
  key: string;
  isFirst: boolean;
}

export interface TabBarProps {
  /** Moves the bar whenever it changes; the viewer's choices stand in between. */
  initialTab?: string | 0;
  /** `TabBar.Item`s. */
  children?: ReactNode;
  renderTabButton?: (inputs: TabButtonInputs) => ReactElement;
  tabBarStyle?: StyleProp<ViewStyle>;
  /** Told the viewer's choices only. */
  onTabChange?: (tabName: string) => void;
}

/** Of the ring around the button that has the focus. */
const RING = 6;

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', alignItems: 'stretch' },
  // A list cuts off what stands beside its buttons.
  list: { margin: -RING },
  // On the list itself phones would not count it when they scroll, and cut the last button.
  buttons: { padding: RING },
});

const Item = ({ children }: ItemProps) => children;

const defaultTabButtonRender = ({ key, isFirst: _, ...rest }: TabButtonInputs) => (
  <TabButton key={key} {...rest} />
);

const isItem = (child: ReactNode): child is ReactElement<ItemProps> =>
  isValidElement(child) && child.type === Item;

function readTabs(children: ReactNode): ReactElement<ItemProps>[] {
  const names = new Set<string>();
  return Children.toArray(children).map((child) => {
    if (!isItem(child)) throw new Error('Children of TabBar can be only TabBar.Item');
    const { tabName } = child.props;
    if (names.has(tabName)) throw new Error('TabBar.Item tabName must be unique within a TabBar');
    names.add(tabName);
    return child;
  });
}

/** Buttons above what the chosen one of them stands for. */
export function TabBar({
  initialTab = 0,
  children,
  renderTabButton = defaultTabButtonRender,
  tabBarStyle,
  onTabChange,
}: TabBarProps) {
  const items = readTabs(children);
  const [activeTab, setActiveTab] = useState(initialTab || (items[0]?.props.tabName ?? ''));
  const [lastInitialTab, setLastInitialTab] = useState(initialTab);
  if (initialTab !== lastInitialTab) {
    setLastInitialTab(initialTab);
    if (initialTab) setActiveTab(initialTab);
  }

  const tabs = items.map(({ props: { tabName } }, index) =>
    renderTabButton({
      tabName,
      key: tabName,
      isActive: tabName === activeTab,
      isFirst: index === 0,
      isLast: index + 1 === items.length,
      onPress: () => {
        if (tabName === activeTab) return;
        setActiveTab(tabName);
        onTabChange?.(tabName);
      },
    }),
  );
  return (
    <View style={styles.bar}>
      <View style={tabBarStyle}>
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.buttons}
          data={tabs}
          keyExtractor={(_, index) => items[index]?.props.tabName ?? ''}
          renderItem={({ item }) => item}
        />
      </View>
      {/* By name: a tab that is opened again starts afresh. */}
      <View key={activeTab}>
        {items.find(({ props }) => props.tabName === activeTab) ?? items[0]}
      </View>
    </View>
  );
}

TabBar.Item = Item;
