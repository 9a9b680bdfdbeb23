/*
 * Shows the present choice on a button and opens a modal list to change it. The only state is
 * whether the list is open: the choice belongs to the caller, who hears of a new one through
 * `onValueChange` and must pass it back as `selectedValue` before the button shows it. Choosing
 * and cancelling both go through `closeAnd`, so either one closes the list.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { ContentModal, type ContentModalProps } from '../contentModal/ContentModal';
import { PickerItem, type PickerItemProps } from '../pickerItem/PickerItem';

/**
 * Picked from the button's own props, so that the types can't drift apart; `ListProps` does the
 * same for the list.
 */
type ButtonProps = Pick<
  PickerItemProps,
  'isDropdown' | 'focusEnabled' | 'iconSize' | 'color' | 'buttonTestID'
>;
type ListProps = Pick<
  ContentModalProps,
  'options' | 'selectedValue' | 'onCancel' | 'returnIndex' | 'modalSafeAreaViewStyle' | 'noMargins'
>;

export interface ModalPickerProps extends ButtonProps, ListProps {
  /** Gets the chosen option, or its position with `returnIndex`. */
  onValueChange: NonNullable<ContentModalProps['onValueChange']>;
  /**
   * This and the text styles below go to the button, not to the list.
   */
  additionalContainerStyles?: StyleProp<ViewStyle>;
  additionalTextStyles?: StyleProp<TextStyle>;
  /** Accepted for callers that serve televisions, too. */
  theme?: unknown;
  gradientColors?: unknown;
  buttonRef?: unknown;
  onDownTVEvent?: unknown;
}

/** Header and margins of the modal around the list. */
const SPACE_AROUND_LIST = 200;

/**
 * Lets the picker take the free room of its parent; the exported `container` style is this same
 * record.
 */
const FILLING: ViewStyle = { flex: 1 };

/** For substitutes of the picker, which start from its usual look. */
export const getModalPickerStyles = createThemedStyles(({ color }) => ({
  container: FILLING,
  text: { color: color.textPrimary },
}));

function ModalPickerView({
  options = [],
  selectedValue = '',
  onValueChange,
  onCancel,
  returnIndex = false,
  isDropdown = true,
  focusEnabled = true,
  iconSize,
  color,
  additionalContainerStyles,
  additionalTextStyles,
  buttonTestID = '',
  modalSafeAreaViewStyle,
  noMargins,
}: ModalPickerProps) {
  const { theme } = useTheme();
  // Read through the hook, so that turning the device measures the list anew: a window 1334 high
  // leaves it 1134.
  const { height } = useWindowDimensions();
  const [isModalOpen, setModalOpen] = useState(false);

  // Asks for the closing before it calls the caller, so a callback that throws doesn't leave the
  // list open.
  const closeAnd = (tell: () => void) => {
    setModalOpen(false);
    tell();
  };
  return (
    <View style={FILLING}>
      <PickerItem
        title={selectedValue}
        color={color ?? readTheme(theme).color.textPrimary}
        onPress={() => setModalOpen(true)}
        isDropdown={isDropdown}
        focusEnabled={focusEnabled}
        iconSize={iconSize}
        additionalContainerStyles={additionalContainerStyles}
        additionalTextStyles={additionalTextStyles}
        buttonTestID={buttonTestID}
      />
      <ContentModal
        options={options}
        selectedValue={selectedValue}
        returnIndex={returnIndex}
        visible={isModalOpen}
        setVisible={setModalOpen}
        deviceHeight={height - SPACE_AROUND_LIST}
        onValueChange={(result) => closeAnd(() => onValueChange(result))}
        onCancel={() => closeAnd(() => onCancel?.())}
        modalSafeAreaViewStyle={modalSafeAreaViewStyle}
        noMargins={noMargins}
      />
    </View>
  );
}

export const ModalPicker = overridable(ModalPickerView, 'ModalPicker');
