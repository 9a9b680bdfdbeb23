import type { TextStyle, ViewStyle } from 'react-native';
import { isPlatformWeb } from '../../../runtime/flags';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles } from '../../../theme/createThemedStyles';
import { getFont } from '../../../theme/getFont';
import { withAlpha } from '../../../utilities/colors';

export interface CustomItemTitleSheet {
  gradientWrapper?: ViewStyle;
  textWrapper?: ViewStyle;
  textContainer?: ViewStyle;
  titleContainer?: ViewStyle;
  titleBelow?: TextStyle;
  titleOver?: TextStyle;
  itemTextSubs?: TextStyle;
  customItemSubtitle?: TextStyle;
}

export const getCustomItemTitleStyles = createThemedStyles<CustomItemTitleSheet>(
  ({ color }, theme) => {
    const corners = getBorderRadius(theme.elements, 'generalTile-cornerRadius');
    const title: TextStyle = {
      fontWeight: 'bold',
      color: color.textPrimary,
      ...getFont(theme, 'h4'),
    };
    const subtitle: TextStyle = {
      textAlign: 'left',
      color: withAlpha(color.textPrimary, 0.6),
      ...getFont(theme, 'h5'),
    };
    return {
      gradientWrapper: { position: 'absolute', ...corners },
      textWrapper: { marginTop: 6, height: 70, justifyContent: 'flex-start' },
      textContainer: {
        position: 'absolute',
        width: '100%',
        height: '100%',
        alignItems: 'center',
        justifyContent: 'center',
        // Devices draw the gradient as a view of its own, around this one.
        ...((isPlatformWeb ? { backgroundImage: color.gradient2.color } : {}) as ViewStyle),
        paddingHorizontal: 18,
        paddingVertical: 16,
        ...corners,
      },
      titleContainer: { flexDirection: 'row', alignItems: 'center' },
      titleBelow: title,
      titleOver: { ...title, textAlign: 'center' },
      itemTextSubs: subtitle,
      customItemSubtitle: { ...subtitle, textAlign: 'center' },
    };
  },
);
