/*
 * Lays a scrollable list of choices over the page while `isDisplayed` is true and mounts nothing
 * otherwise. `ChoiceWindow` makes the layer: it gets a row ref and a key handler from
 * `useOpenList` and puts a press target that calls `onClose` behind the panel. `ChoiceList` draws
 * the rows, starts a long list at the selected one and hands a pressed item to `onSelect`. The
 * list stays until the caller sets `isDisplayed` to false.
 */
import { type ComponentRef, type Ref, useEffect, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { FadeView, LIST_FADE_IN } from '../background/FadeView';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { LIST_COLORS } from './listColors';
import { useOpenList } from './useOpenList';

/**
 * `value` identifies an item and has to be unique in its list, also as text, because the row key
 * is built from it: 1 and "1" would both give `data-1`. Selection compares with `===`, so there
 * the two differ.
 */
export interface PickerItem {
  value: string | number;
  title: string;
}

interface NavigationPickerProps<Item extends PickerItem> {
  isDisplayed: boolean;
  items: readonly Item[];
  selectedItem?: Pick<Item, 'value'> | null;
  /** Gets the item as it was given. The caller closes the list. */
  onSelect: (item: Item) => void;
  /** The back key or Escape was pressed, or the page beside the list. */
  onClose: () => void;
  /** Web layout only. */
  isDisplayedInFavoritesSettings?: boolean;
}

/**
 * Row height shared by the row style, `getItemLayout` and the test for a long list. They have to
 * agree, or the list would open at the wrong offset.
 */
export const navigationPickerLineHeight = 50;
/**
 * At 50 a row this shows six rows and part of a seventh.
 */
const MAX_LIST_HEIGHT = 330;
const INDICATOR_FLASH_DELAY = 500;

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, zIndex: 99, alignItems: 'center' },
  fade: { alignSelf: 'stretch', alignItems: 'center', pointerEvents: 'box-none' },
  browserWindow: { width: '100%', margin: 'auto' },
  favoritesWindow: { margin: 'auto' },
  panel: { maxWidth: '100%', flexShrink: 1, backgroundColor: LIST_COLORS.ground },
  row: {
    height: navigationPickerLineHeight,
    justifyContent: 'center',
    paddingHorizontal: Device.isWeb ? 10 : '10%',
  },
  selectedRow: { backgroundColor: '#a4a4a4' },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: 20,
    // Two lines fit into a row: seasons often differ in the last word only.
    lineHeight: 21,
    color: LIST_COLORS.text,
    textAlign: 'left',
  },
  selectedTitle: { color: '#FFFFFF' },
});

const panelSizes = StyleSheet.create({
  phone: { width: '100%', height: '100%' },
  tablet: { width: 500, maxHeight: MAX_LIST_HEIGHT },
  web: { minWidth: 300, maxHeight: MAX_LIST_HEIGHT },
});

/**
 * Web is tested first, so `isTablet` has no say there. Phones get the full area, the other two a
 * panel of limited height.
 */
function findPanelSize() {
  if (Device.isWeb) return panelSizes.web;
  return Device.isTablet ? panelSizes.tablet : panelSizes.phone;
}

/**
 * Gives a row's place without measuring it, which lets the list start at a row that hasn't been
 * drawn yet. Row 7 begins at 350.
 */
const getItemLayout = (_items: unknown, index: number) => ({
  length: navigationPickerLineHeight,
  offset: navigationPickerLineHeight * index,
  index,
});

function ChoiceList<Item extends PickerItem>({
  items,
  selectedItem,
  onSelect,
  selectedRow,
}: Pick<NavigationPickerProps<Item>, 'items' | 'selectedItem' | 'onSelect'> & {
  /**
   * Attached to the selected row alone, so it stays empty when no item matches.
   */
  selectedRow: Ref<ComponentRef<typeof View>>;
}) {
  const list = useRef<FlatList<Item>>(null);

  // Shows that there is more to scroll to.
  useEffect(() => {
    // The timer is cleared on unmount, so a list closed within the delay is not touched
    // afterwards.
    const timer = setTimeout(() => list.current?.flashScrollIndicators(), INDICATOR_FLASH_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { height } = useWindowDimensions();
  // Where all rows have room, those before the first index would stay blank: nobody scrolls to them.
  const isLong = items.length * navigationPickerLineHeight > height;
  // With 20 rows in a window 800 high, 1000 exceeds 800 and the list starts at the selected row;
  // 10 rows need 500, so it starts at 0. If nothing matches, `findIndex` gives -1, which is raised
  // to 0 below because it is no valid index.
  const selectedIndex = isLong ? items.findIndex(({ value }) => value === selectedItem?.value) : 0;
  return (
    <FlatList
      ref={list}
      data={items as Item[]}
      keyExtractor={({ value }) => `data-${value}`}
      getItemLayout={getItemLayout}
      initialScrollIndex={Math.max(selectedIndex, 0)}
      extraData={selectedItem?.value}
      indicatorStyle="black"
      persistentScrollbar
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => {
        const isSelected = item.value === selectedItem?.value;
        return (
          <PressArea
            ref={isSelected ? selectedRow : undefined}
            onPress={() => onSelect(item)}
            aria-selected={isSelected}
            style={[styles.row, isSelected && styles.selectedRow]}
            hoverStyle={isSelected ? undefined : hoverStyles.lightRow}
          >
            <Text numberOfLines={2} style={[styles.title, isSelected && styles.selectedTitle]}>
              {item.title}
            </Text>
          </PressArea>
        );
      }}
    />
  );
}

/**
 * Mounted anew for each opening, so the starting row and the flash of the scroll indicators apply
 * every time the list is displayed.
 */
function ChoiceWindow<Item extends PickerItem>({
  isDisplayedInFavoritesSettings = false,
  onClose,
  ...list
}: Omit<NavigationPickerProps<Item>, 'isDisplayed'>) {
  const { row, onKeyUp } = useOpenList(onClose);
  const browserStyle = isDisplayedInFavoritesSettings
    ? styles.favoritesWindow
    : styles.browserWindow;
  // The press target comes before the panel and so lies beneath it: presses on rows don't close
  // the list, those beside the panel do. The fade wrapper spans the full width, and `box-none`
  // keeps its empty sides from catching presses meant for the target. The target is left out of
  // the tab order and hidden from assistive technology, as it has nothing to announce.
  return (
    <View style={[styles.window, Device.isWeb && browserStyle]} onKeyUp={onKeyUp}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <FadeView duration={LIST_FADE_IN} style={styles.fade}>
        <View style={[styles.panel, findPanelSize()]}>
          <ChoiceList {...list} selectedRow={row} />
        </View>
      </FadeView>
    </View>
  );
}

/** Choices as a layer over the page, below its header. */
export const NavigationPicker = <Item extends PickerItem>({
  isDisplayed,
  ...list
}: NavigationPickerProps<Item>) => (isDisplayed ? <ChoiceWindow {...list} /> : null);
