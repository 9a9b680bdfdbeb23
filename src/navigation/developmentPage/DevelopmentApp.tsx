import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { ThemeProvider } from '@/base/theme';
import { appManager } from '@/state/manager';
import { logEvent, StoreProvider } from '@/state/store';
import { ActivityIndicator } from '@/ui';
import { AppModal } from '../appModal';
import { AppErrorHandlerProvider } from '../errors/AppErrorHandlerProvider';

const Stack = createNativeStackNavigator();

/** A page with the back end, the store and the app modal behind it, and nothing else of the app. */
export function DevelopmentApp({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(false);
  useEffect(() => void appManager.initialize().then(() => setReady(true)), []);
  if (!isReady) return <ActivityIndicator />;
  return (
    <NavigationContainer>
      <ThemeProvider>
        <StoreProvider>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Page">
              {() => (
                <AppModal>
                  <AppErrorHandlerProvider logErrorFunction={logEvent}>
                    {children}
                  </AppErrorHandlerProvider>
                </AppModal>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </StoreProvider>
      </ThemeProvider>
    </NavigationContainer>
  );
}
