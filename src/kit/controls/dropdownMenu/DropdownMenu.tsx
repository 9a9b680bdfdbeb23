/*
 * Draws the open list of a picker: rows with a name and perhaps an icon, and a scroll indicator
 * beside them. A press tells the caller the index and then asks it to close the list; neither the
 * choice nor the open state is kept here. Rows report their heights as they are laid out, from
 * which a caller can add up the height of the content and hand it back for the indicator.
 */
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ScrollView } from '../../primitives';
import { ZindarsIcon } from '../../primitives/Icon';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import type { StyleFunction } from '../../theme/createThemedStyles';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { markChosen } from '../markChosen';
import { useHover } from '../useHover';
import { type DropdownMenuSheet, DropdownMenuStyles } from './dropdownMenuStyles';
import { itemMagins } from './itemMagins';
import { ScrollIndicator } from './ScrollIndicator';

export interface NamedOption {
  name: string;
  icon?: { iconFont: string; iconName: string };
}

export type MenuOption = string | NamedOption;

export interface DropdownMenuProps<Option extends MenuOption> {
  options: readonly Option[];
  /**
   * Compared with the name of each option, so options that share a name are marked together.
   */
  selectedItem?: string | number;
  onSelectionPress: (index: number) => void;
  setListOpen: (isOpen: boolean) => void;
  getItemsTestID?: (index: number) => string;
  /** Stands before the name of each row in its key. */
  itemsPrefixKey?: string;
  /** Height of all that scrolls; without it there is no scroll indicator. */
  completeScrollBarHeight?: { readonly current?: number | null };
  /**
   * When false, the indicator is left out as well.
   */
  scrollEnabled?: boolean;
  /** Told the height of each row. */
  calculateOptionsHeight?: (height: number) => void;
  /**
   * Laid over the sheet's text style and the opacity of the name, and so wins over both.
   */
  additionalTextStyles?: StyleProp<TextStyle>;
  iconSize?: number;
  /**
   * Called with the current theme at each render. It replaces the default sheet as a whole, so
   * shared parts have to be brought along.
   */
  styles?: StyleFunction<DropdownMenuSheet>;
}

interface RowProps extends Pick<DropdownMenuProps<never>, 'additionalTextStyles'> {
  option: MenuOption;
  isSelected: boolean;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
  /**
   * Called again whenever the layout of the row changes, so a caller that adds up heights must
   * reckon with repeats.
   */
  onHeight?: (height: number) => void;
  testID?: string;
  iconSize: number;
  sheet: DropdownMenuSheet;
}

/**
 * In milliseconds; about one event for each frame at 60 frames a second.
 */
const SCROLL_EVENT_INTERVAL = 16;

/**
 * `list` may shrink to the height its container allows, and `name` gives way so that a long one is
 * cut short beside the icon.
 */
const menuStyles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 1, maxHeight: '100%' },
  name: { flexShrink: 1 },
});

/**
 * The name is what a row shows, what its key is made of and what the selection is compared with.
 */
const getName = (option: MenuOption) => (typeof option === 'string' ? option : option.name);

/**
 * An unselected row is dimmed twice, 0.7 for the whole and 0.8 for the name, so its text ends at
 * 0.56 while its icon stays at 0.7.
 */
function Row({
  option,
  isSelected,
  isFirst,
  isLast,
  onPress,
  onHeight,
  testID,
  iconSize,
  sheet,
  additionalTextStyles,
}: RowProps) {
  const { color } = readTheme(useTheme().theme);
  const { isHovered, hoverHandlers } = useHover();
  // A single option is both first and last and gets both margins. The height told through
  // `onHeight` leaves margins out: with 28 and 56, three rows of 40 report 120 but take up 204.
  const { top, bottom } = itemMagins();
  const icon = typeof option === 'string' ? undefined : option.icon;
  return (
    <Interactable
      {...markChosen(isSelected)}
      {...hoverHandlers}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      testID={testID}
      style={[
        sheet.pickerItem,
        { opacity: isSelected ? 1 : 0.7 },
        isFirst && { marginTop: top },
        isLast && { marginBottom: bottom },
        isHovered && sheet.hoveredItem,
      ]}
    >
      {icon ? (
        <ZindarsIcon
          font={icon.iconFont}
          name={icon.iconName}
          color={color.textPrimary}
          size={iconSize}
          style={sheet.itemIcon}
        />
      ) : null}
      <Text
        numberOfLines={1}
        style={[
          menuStyles.name,
          sheet.itemText,
          { opacity: isSelected ? 1 : 0.8 },
          additionalTextStyles,
        ]}
      >
        {getName(option)}
      </Text>
    </Interactable>
  );
}

/** The rows of a picker, with a thin scroll indicator of their own. */
export function DropdownMenu<Option extends MenuOption>({
  options,
  selectedItem,
  onSelectionPress,
  setListOpen,
  getItemsTestID,
  itemsPrefixKey = '',
  completeScrollBarHeight,
  scrollEnabled = true,
  calculateOptionsHeight,
  additionalTextStyles,
  iconSize = 22,
  styles = DropdownMenuStyles,
}: DropdownMenuProps<Option>) {
  const sheet = styles(useTheme().theme);
  // Made once by the initializer; a new value at each render would put the indicator back to the
  // top.
  const [offset] = useState(() => new Animated.Value(0));
  // Stays 0 until the first layout, which keeps the indicator away while nothing is measured.
  const [visibleHeight, setVisibleHeight] = useState(0);
  // Writing to a ref draws nothing, so a new height shows only with the next render. No ref, or
  // null in it, counts as 0 and leaves the indicator out.
  const contentHeight = completeScrollBarHeight?.current ?? 0;

  const choose = (index: number) => {
    // The choice goes out first, so the caller hears the index while the list still counts as
    // open.
    onSelectionPress(index);
    setListOpen(false);
  };
  return (
    <View style={sheet.dropdownContainer}>
      <ScrollView
        style={menuStyles.list}
        contentContainerStyle={sheet.additionalContainerStyles}
        showsVerticalScrollIndicator={false}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
      >
        {options.map((option, index) => {
          // Options may share a name.
          const key = `${itemsPrefixKey}${getName(option)} ${index}`;
          return (
            <Row
              key={key}
              option={option}
              isSelected={selectedItem === getName(option)}
              isFirst={index === 0}
              isLast={index + 1 === options.length}
              onPress={() => choose(index)}
              onHeight={calculateOptionsHeight}
              testID={getItemsTestID?.(index)}
              iconSize={iconSize}
              sheet={sheet}
              additionalTextStyles={additionalTextStyles}
            />
          );
        })}
      </ScrollView>
      {scrollEnabled && visibleHeight > 0 && contentHeight > visibleHeight ? (
        <ScrollIndicator
          offset={offset}
          contentHeight={contentHeight}
          visibleHeight={visibleHeight}
          sheet={sheet}
        />
      ) : null}
    </View>
  );
}
