import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { IconButton } from '@/kit/controls';
import { SafeAreaView, Text, View } from '@/kit/primitives';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme';
import { getInset, getPageStyles } from './pageStyles';

const BACK = { iconFont: 'materialIcons', iconName: 'arrow-back' };
/** Televisions draw everything larger. */
export const BACK_BUTTON = isFactorTv ? 64 : 44;
const ICON = isFactorTv ? 44 : 27;
/** The arrow itself stands at the edge of the page's texts. */
const ICON_RIM = 8;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, height: BACK_BUTTON + 20 },
  button: {
    width: BACK_BUTTON,
    height: BACK_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
});

export function BackButton({ onBack }: { onBack?: () => void }) {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  return (
    <IconButton
      icon={BACK}
      iconSize={ICON}
      accessibilityLabel={t('common.back')}
      onPress={onBack ?? (() => navigation.canGoBack() && navigation.goBack())}
      additionalContainerStyles={styles.button}
    />
  );
}

interface PageHeaderProps {
  title: string;
  /** Without it the button leads to the page before. */
  onBack?: () => void;
}

export function PageHeader({ title, onBack }: PageHeaderProps) {
  const sheet = getPageStyles(useTheme().theme);
  return (
    <SafeAreaView edges={['top']}>
      <View style={[styles.line, { paddingHorizontal: getInset() - ICON_RIM }]}>
        <BackButton onBack={onBack} />
        <Text style={[sheet.subheading, styles.title]} numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
      </View>
    </SafeAreaView>
  );
}
