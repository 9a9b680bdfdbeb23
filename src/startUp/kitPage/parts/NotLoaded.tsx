import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { SideButton } from './buttons';
import { getPageStyles } from './pageStyles';

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
});

/** Stands in place of what could not be had. */
export function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  return (
    <View style={[sheet.page, styles.page]}>
      <Text style={[sheet.heading, styles.text]} accessibilityRole="header">
        {t('error.B00.title')}
      </Text>
      <Text style={[sheet.body, styles.text]}>{t('error.B00.body')}</Text>
      <SideButton title={t('common.retry')} onPress={onRetry} />
    </View>
  );
}
