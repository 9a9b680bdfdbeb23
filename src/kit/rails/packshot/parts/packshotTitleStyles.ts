import type { TextStyle, ViewStyle } from 'react-native';
import { isWebBased } from '../../../runtime/buildValues';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles } from '../../../theme/createThemedStyles';
import { getFont } from '../../../theme/getFont';
import { Ratio } from '../../../theme/ratio';
import { withAlpha } from '../../../utilities/colors';

export interface PackshotTitleSheet {
  textWrapper?: ViewStyle;
  textContainer?: ViewStyle;
  itemText?: TextStyle;
  genreText?: TextStyle;
  itemTextSubs?: TextStyle;
  itemTextSecondarySubs?: TextStyle;
  titleContainer?: ViewStyle;
  itemTextFocused?: TextStyle;
  seeAllIcon?: ViewStyle;
  bottomDescription?: TextStyle;
}

/** Only browsers would otherwise move a long word to a line of its own, which isn't shown. */
const BREAKS_ANYWHERE = (isWebBased ? { wordBreak: 'break-all' } : {}) as TextStyle;

export const getPackshotTitleStyles = createThemedStyles<PackshotTitleSheet>(({ color }, theme) => {
  const secondary: TextStyle = {
    paddingTop: 2,
    color: withAlpha(color.textPrimary, 0.6),
    ...getFont(theme, 'h5'),
  };
  return {
    textWrapper: { marginTop: 6, justifyContent: 'flex-start', height: 70 },
    textContainer: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
    itemText: {
      fontWeight: 'bold',
      paddingTop: 2,
      color: color.textPrimary,
      ...BREAKS_ANYWHERE,
      ...getFont(theme, 'h4'),
    },
    genreText: { color: color.textPrimary, ...getFont(theme, 'h3') },
    itemTextSubs: { textAlign: 'left', ...secondary },
    itemTextSecondarySubs: secondary,
    titleContainer: {
      position: 'absolute',
      top: 0,
      left: 0,
      width: '100%',
      height: '100%',
      paddingHorizontal: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.4)',
      ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
    },
    itemTextFocused: {},
    seeAllIcon: { height: Ratio(40), width: Ratio(40), marginLeft: Ratio(9) },
  };
});
