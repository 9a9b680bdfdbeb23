import { useTranslation } from 'react-i18next';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { overridable } from '@/kit/runtime/overridable';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { useTheme } from '@/kit/theme/ThemeContext';
import { getFontSizeForDevice, getSizeForDevice } from '../../overlayState/sizes';

const getStyles = createThemedStyles((_reading, theme) => ({
  box: {
    backgroundColor: theme.color?.progressBarLive || '#00addd',
    height: getSizeForDevice(18, 32),
    marginLeft: getSizeForDevice(6, 16),
    marginTop: getSizeForDevice(0, 3),
    paddingHorizontal: getSizeForDevice(4, 6),
    borderRadius: getSizeForDevice(4, 6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {
    color: '#ffffff',
    fontWeight: 'bold',
    textAlign: 'center',
    letterSpacing: -0.1,
    fontSize: getFontSizeForDevice(12, 24),
    padding: getSizeForDevice(2, 0),
    textTransform: 'uppercase',
  },
}));

function LiveBadgeView() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = getStyles(theme);
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{t('asset.liveBadge')}</Text>
    </View>
  );
}

export const LiveBadge = overridable(LiveBadgeView, 'LiveBadge');
