/*
 * Shows a list of options in a modal and reports the one pressed. DropdownMenu draws the rows and
 * reports their height, which is kept as state; from it the full height of the list follows, and
 * with that whether the list must scroll. The styles depend on theme and orientation, so turning
 * the device changes the spacing and the result.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';
import type { KitTheme } from '../../theme/kitTheme';
import { useTheme } from '../../theme/ThemeContext';
import { DropdownMenu, type MenuOption } from '../dropdownMenu/DropdownMenu';
import { KitModal } from '../modal/KitModal';
import { useDimensions } from '../useDimensions';
import { getPickerStyles, itemMagins, type Orientation, type PickerSheet } from './pickerStyles';

export interface ContentModalProps {
  options?: readonly MenuOption[];
  selectedValue?: string | number;
  /** Gets the chosen option, or its position with `returnIndex`. */
  onValueChange?: (result: MenuOption | number) => void;
  onCancel?: () => void;
  visible?: boolean;
  setVisible?: (isVisible: boolean) => void;
  returnIndex?: boolean;
  /** The room that the list may take, with the space above and below it. */
  deviceHeight: number;
  styles?: (theme: KitTheme | undefined, orientation: Orientation) => PickerSheet;
  /** Both are accepted for callers that know modals with such a frame. */
  modalSafeAreaViewStyle?: StyleProp<ViewStyle>;
  noMargins?: boolean;
}

const OUTER_SPACES = ['paddingTop', 'paddingBottom', 'marginTop', 'marginBottom'] as const;

/**
 * A percentage or a missing value counts as 0, so only spaces given as numbers enter the sum.
 */
const getNumber = (value: unknown) => (typeof value === 'number' ? value : 0);

function ContentModalView({
  options = [],
  selectedValue = '',
  onValueChange,
  onCancel = () => {},
  visible = false,
  setVisible,
  returnIndex = false,
  deviceHeight,
  styles = getPickerStyles,
}: ContentModalProps) {
  const { isLandscape } = useDimensions();
  const [rowHeight, setRowHeight] = useState(0);
  // The menu gets this same function, so the spaces counted below come from the sheet it is drawn
  // with.
  const getSheet = (theme: KitTheme | undefined) =>
    styles(theme, isLandscape ? 'LANDSCAPE' : 'PORTRAIT');
  const { theme } = useTheme();
  const { container, additionalContainerStyles: space = {} } = getSheet(theme);

  // Is only the outer spaces until a row height has been reported, which is why scrolling also
  // waits for rowHeight > 0.
  const optionsHeight = OUTER_SPACES.reduce(
    (sum, side) => sum + getNumber(space[side]),
    rowHeight * options.length,
  );
  // The padding lies both above and below. For example, 5 rows of 68 take 340; with a
  // paddingVertical of 180 and a deviceHeight of 600, 600 - 360 = 240 remain, so the list scrolls.
  const spacing = 2 * getNumber(space.paddingVertical);
  const { top, bottom } = itemMagins();
  return (
    <KitModal visible={visible} onRequestClose={onCancel}>
      <View style={container}>
        <DropdownMenu
          options={options}
          selectedItem={selectedValue}
          onSelectionPress={(index) =>
            onValueChange?.(returnIndex ? index : (options[index] as MenuOption))
          }
          setListOpen={(isOpen) => setVisible?.(isOpen)}
          itemsPrefixKey="menuItem"
          getItemsTestID={(index) => `menuItem_${index}`}
          calculateOptionsHeight={setRowHeight}
          scrollEnabled={rowHeight > 0 && optionsHeight > deviceHeight - spacing}
          completeScrollBarHeight={{ current: optionsHeight + spacing + top + bottom }}
          styles={getSheet}
        />
      </View>
    </KitModal>
  );
}

export const ContentModal = overridable(ContentModalView, 'ContentModal');
