/*
 * Builds the themed look of a rounded button that is only as wide as its content. The order within
 * each record matters: the theme's corner radius is spread after the fixed 6 and replaces it where
 * given, and the text colour follows the font so that the font can't change it.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { IsTablet } from '../../runtime/runtimeGlobals';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';

interface SeasonPickerSheet {
  pickerContainer: ViewStyle;
  pickerText: TextStyle;
}

/** Look of the button that chooses a season above its episodes. */
export const getSeasonPickerStyles = createThemedStyles<SeasonPickerSheet>(({ color }, theme) => ({
  pickerContainer: {
    paddingVertical: 4,
    paddingHorizontal: 7,
    backgroundColor: color.primary1,
    borderRadius: 6,
    ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
    flexDirection: 'row',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    marginLeft: IsTablet.get() ? 32 : 20,
  },
  pickerText: { ...getFont(theme, 'tertiaryButton'), color: color.textPrimary },
}));
