import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { IconButton } from '@/kit/controls';
import { SafeAreaView, Text, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { getInset, getPageStyles } from './pageStyles';

const BACK = { iconFont: 'materialIcons', iconName: 'arrow-back' };
const BUTTON = 44;
/** The arrow itself stands at the edge of the page's texts. */
const ICON_RIM = 8;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 64 },
  button: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});

export function BackButton({ onBack }: { onBack?: () => void }) {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  return (
    <IconButton
      icon={BACK}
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
