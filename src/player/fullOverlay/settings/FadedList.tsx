/*
 * Renders items in a scroll view whose edges fade. The container clones its scroll handler into
 * `ItemsList`, which spreads it onto the `ScrollView`.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { FadedContainer } from './FadedContainer';

interface FadedListProps<Item> {
  items: readonly Item[];
  renderItem: (
    item: Item,
    index: number,
    items: readonly Item[],
    isFocused: boolean,
    onPress: () => void,
  ) => ReactNode;
  onPress: (item: Item) => void;
}

const styles = StyleSheet.create({ list: { height: '100%', flexWrap: 'nowrap' } });

/**
 * `isRtl` is taken out because `ScrollView` has no such prop.
 */
export const ItemsList = ({ isRtl: _isRtl, ...rest }: ScrollViewProps & { isRtl?: boolean }) => (
  <ScrollView {...rest} style={styles.list} />
);

/**
 * The list tracks no focus: `renderItem` gets false for `isFocused`, so a row has to follow its
 * own.
 */
export function FadedList<Item>({ items, renderItem, onPress }: FadedListProps<Item>) {
  return (
    <FadedContainer>
      <ItemsList>
        {items.map((item, index) => renderItem(item, index, items, false, () => onPress(item)))}
      </ItemsList>
    </FadedContainer>
  );
}
