import { useTranslation } from 'react-i18next';
import type { TextStyle, ViewStyle } from 'react-native';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { isFactorTv } from '../../../runtime/flags';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles, type StyleFunction } from '../../../theme/createThemedStyles';
import { getFont } from '../../../theme/getFont';
import { useTheme } from '../../../theme/ThemeContext';

interface SharedSheet {
  liveBadgeText?: TextStyle;
  /** Without a progress bar beneath. */
  liveBadgePosition?: ViewStyle;
}

export interface LiveBadgeSheet extends SharedSheet {
  liveBadgeContainer?: ViewStyle;
}

export interface LiveBadgeProps {
  styles?: StyleFunction<LiveBadgeSheet>;
  testID?: string;
  hasProgressBar?: boolean;
}

export const getSharedStyles = createThemedStyles<SharedSheet>(({ color }, theme) => ({
  liveBadgeText: { ...getFont(theme, 'h6'), fontWeight: 'bold', color: color.textPrimary },
  liveBadgePosition: { bottom: 11 },
}));

/** The texts of televisions are larger than the badge of the others. */
const SIZE: ViewStyle = isFactorTv ? { paddingHorizontal: 8 } : { width: 34, height: 20 };

export const getLiveBadgeStyles = createThemedStyles<LiveBadgeSheet>(({ color }, theme) => ({
  liveBadgeContainer: {
    position: 'absolute',
    zIndex: 2,
    ...SIZE,
    minWidth: 35,
    minHeight: 20,
    backgroundColor: color.progressBarLive,
    left: '5%',
    bottom: 21,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 4,
    ...getBorderRadius(theme.elements, 'label-cornerRadius'),
  },
  ...getSharedStyles(theme),
}));

export function LiveBadge({
  styles = getLiveBadgeStyles,
  testID = '',
  hasProgressBar = false,
}: LiveBadgeProps) {
  const { t } = useTranslation();
  const sheet = styles(useTheme().theme);
  return (
    <View
      style={[sheet.liveBadgeContainer, !hasProgressBar && sheet.liveBadgePosition]}
      testID={testID}
    >
      <Text style={sheet.liveBadgeText} numberOfLines={1}>
        {t('asset.liveBadge')}
      </Text>
    </View>
  );
}
