import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useThemeData } from '@/kit/clients/ThemeData';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import { TertiaryButton } from '@/kit/controls';
import { Text, View } from '@/kit/primitives';
import { useAppSettingsData } from '@/kit/settings/AppSettingsData';
import { useAppConfigQuery } from '@/kit/settings/useAppConfigQuery';
import { getFont, KitThemeProvider, mockTheme, readTheme } from '@/kit/theme';

const theme = mockTheme();
const { color } = readTheme(theme);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: color.background1,
  },
  text: { color: color.textPrimary, textAlign: 'center' },
});

function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <KitThemeProvider theme={theme}>
      <View style={styles.page}>
        <Text style={[getFont(theme, 'h2'), styles.text]} accessibilityRole="header">
          {t('error.B00.title')}
        </Text>
        <Text style={[getFont(theme, 'body1'), styles.text]}>{t('error.B00.body')}</Text>
        <TertiaryButton title={t('common.retry')} onPress={onRetry} />
      </View>
    </KitThemeProvider>
  );
}

/**
 * The theme provider looks for the default theme once, after its first drawing, and the settings name
 * that theme. So it waits for them.
 */
export function ThemeHost({ children }: { children: ReactNode }) {
  const { appSettings, isLoading, refetch } = useAppConfigQuery();
  const { data: settings } = useAppSettingsData().serviceConfigData;
  const client = useThemeData();
  const themeQuery = useQuery({
    queryKey: [QUERY_KEYS.appTheme],
    queryFn: () => client.fetchTheme(),
  });
  // The settings reach those who ask for a feature a moment after they have come.
  const isPassedOn = settings !== null || !appSettings;
  if (isLoading || themeQuery.isLoading || !isPassedOn) return <View style={styles.page} />;
  if (!settings || !themeQuery.data) {
    const retry = () => void Promise.all([refetch(), themeQuery.refetch()]);
    return <NotLoaded onRetry={retry} />;
  }
  const source = {
    fetchAllThemes: () => client.fetchAllThemes(),
    defaultThemeId: settings.features.themes?.defaultThemeId,
  };
  return (
    <KitThemeProvider theme={themeQuery.data} source={source}>
      {children}
    </KitThemeProvider>
  );
}
