/*
 * Builds the sheet of the option picker from the dropdown's row styles, with spacing that depends
 * on platform, device and orientation. getPickerStyles picks one of two style functions made in
 * advance and applies it to the theme.
 */
import type { ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { isPlatformAndroid, isPlatformWeb } from '../../runtime/flags';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import type { KitTheme } from '../../theme/kitTheme';
import { Ratio } from '../../theme/ratio';
import { type DropdownMenuSheet, getRowStyles } from '../dropdownMenu/dropdownMenuStyles';

export { itemMagins } from '../dropdownMenu/itemMagins';

export type Orientation = 'LANDSCAPE' | 'PORTRAIT';

export interface PickerSheet extends DropdownMenuSheet {
  container?: ViewStyle;
}

/** Above and below the rows. */
function getScrollContentSpacing(orientation: Orientation): number {
  // Comes before the check of the orientation, so Android phones get 180 either way. Android
  // tablets go on: 100 in landscape, 256 in portrait.
  if (isPlatformAndroid && !Device.isTablet) return 180;
  if (isPlatformWeb) return 0;
  if (orientation === 'LANDSCAPE') return 100;
  return isPlatformAndroid ? 256 : 140;
}

const createStyles = (orientation: Orientation) =>
  createThemedStyles<PickerSheet>((reading, theme) => {
    const { color } = reading;
    // Shared by row and label so that both have the same line height; the theme's h3 replaces the
    // defaults where it sets them.
    const text = {
      fontSize: 20,
      lineHeight: Ratio(50),
      fontWeight: '300',
      ...getFont(theme, 'h3'),
    } as const;
    // Spread first: an entry below replaces the row style of the same name entirely, without
    // merging.
    return {
      ...getRowStyles(reading),
      container: { flex: 1 },
      additionalContainerStyles: { paddingVertical: getScrollContentSpacing(orientation) },
      dropdownContainer: {
        backgroundColor: color.darker1,
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
      },
      pickerItem: {
        height: 68,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color.darker1,
        ...text,
      },
      itemText: { color: color.textPrimary, marginHorizontal: 20, ...text },
    };
  });

/**
 * Made once on loading, so a render only selects and doesn't create a new style function.
 */
const STYLES = { LANDSCAPE: createStyles('LANDSCAPE'), PORTRAIT: createStyles('PORTRAIT') };

export const getPickerStyles = (theme: KitTheme | undefined, orientation: Orientation) =>
  STYLES[orientation](theme);
