import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeDataProvider } from '@/kit/clients/ThemeData';
import { initApp } from '@/kit/runtime/initApp';
import { getMergedRuntimeConfig } from '@/kit/runtime/runtimeConfig';
import { AppSettingsDataProvider } from '@/kit/settings/AppSettingsData';
import { PortalHost } from '@/platform/portal';
import { settingsClient } from './clients/settingsClient';
import { themeClient } from './clients/themeClient';
import { CONFIGURATION } from './configuration';
import { InForce } from './InForce';
import { ThemeHost } from './ThemeHost';

getMergedRuntimeConfig(CONFIGURATION, {});
initApp();

const queryClient = new QueryClient();

/** An application built on the kit, as its makers would write one, over the demo back end. */
export default function KitPage() {
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <AppSettingsDataProvider client={settingsClient}>
          <ThemeDataProvider client={themeClient}>
            <ThemeHost>
              <PortalHost>
                <InForce />
              </PortalHost>
            </ThemeHost>
          </ThemeDataProvider>
        </AppSettingsDataProvider>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}
