/*
 * Names the parts of a dropdown menu that can be styled and makes its default look from the theme.
 * `getRowStyles` gives what menus have in common; `DropdownMenuStyles` spreads that first and adds
 * the box, the rows and the texts of a small menu. A sheet for another place can be built in the
 * same way.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import type { ThemeReading } from '../../theme/readTheme';

/**
 * Any part may be left out; the menu then draws it without a style from the sheet.
 */
export interface DropdownMenuSheet {
  dropdownContainer?: ViewStyle;
  /** Of what scrolls. */
  additionalContainerStyles?: ViewStyle;
  pickerItem?: ViewStyle & TextStyle;
  /** Laid over a row beneath the mouse. */
  hoveredItem?: ViewStyle;
  itemText?: TextStyle;
  itemIcon?: TextStyle;
  /**
   * Lies over the right edge of the rows, so it has to let touches through to them.
   */
  scrollTrack?: ViewStyle;
  /**
   * The look only; the height and the shift are worked out while drawing and added on top.
   */
  scrollIndicator?: ViewStyle;
}

/** What menus of all places share. */
export const getRowStyles = ({ color }: ThemeReading): DropdownMenuSheet => ({
  hoveredItem: { backgroundColor: color.primary4 },
  itemIcon: { marginLeft: 2, marginRight: 13 },
  scrollTrack: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 2,
    width: 5,
    height: '100%',
    paddingVertical: 9,
    pointerEvents: 'none',
  },
  scrollIndicator: {
    width: 3,
    borderRadius: 1.5,
    backgroundColor: color.contrast3,
    opacity: 0.5,
  },
});

/** A small menu that hangs below the top of its parent, as under a button. */
export const DropdownMenuStyles = createThemedStyles<DropdownMenuSheet>((reading, theme) => {
  // Within the box the order counts: the radius of 4 holds unless the spread of `getBorderRadius`
  // after it brings another.
  const { color } = reading;
  return {
    ...getRowStyles(reading),
    dropdownContainer: {
      position: 'absolute',
      top: 42,
      left: 0,
      marginTop: 8,
      minWidth: 224,
      maxHeight: 385,
      paddingVertical: 9,
      backgroundColor: color.darker1,
      borderRadius: 4,
      ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
      shadowColor: 'black',
      shadowOpacity: 0.2,
      shadowRadius: 6,
      shadowOffset: { width: 0, height: 4 },
    },
    pickerItem: {
      flexDirection: 'row',
      paddingVertical: 10,
      paddingLeft: 16,
      backgroundColor: color.darker1,
    },
    itemText: { ...getFont(theme, 'body1'), color: color.textPrimary },
  };
});
