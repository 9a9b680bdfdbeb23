import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useThemeData } from '@/kit/clients/ThemeData';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import { View } from '@/kit/primitives';
import { useAppSettingsData } from '@/kit/settings/AppSettingsData';
import { useAppConfigQuery } from '@/kit/settings/useAppConfigQuery';
import { KitThemeProvider, mockTheme, readTheme } from '@/kit/theme';
import { NotLoaded } from './parts/NotLoaded';

const theme = mockTheme();
const WAITING = { flex: 1, backgroundColor: readTheme(theme).color.background1 };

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
  if (isLoading || themeQuery.isLoading || !isPassedOn) return <View style={WAITING} />;
  if (!settings || !themeQuery.data) {
    const retry = () => void Promise.all([refetch(), themeQuery.refetch()]);
    return (
      <KitThemeProvider theme={theme}>
        <NotLoaded onRetry={retry} />
      </KitThemeProvider>
    );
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
