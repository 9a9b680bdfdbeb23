import { type ParamListBase, useFocusEffect } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, useCallback } from 'react';
import { Device } from '@/app/device';
import { type AppNavigation, NavigationService } from '@/app/manager';
import { Theme } from '@/app/theme';
import { iconMenu } from '@/ui/content/header';
import type { SectionRouteOptions } from '../menu/types';
import { GetAppRouteConfigMap } from './GetAppRouteConfigMap';
import { beginWith, returningRouter } from './returningRouter';
import { SectionHeader } from './SectionHeader';

const Stack = createNativeStackNavigator<ParamListBase>();

const screenOptions = {
  header: (props: Parameters<typeof SectionHeader>[0]) => <SectionHeader {...props} />,
  headerLeft: Device.isWeb ? undefined : () => iconMenu,
  headerTintColor: Theme.primaryTextColor,
  animation: Device.isWeb ? 'none' : 'slide_from_bottom',
  contentStyle: { backgroundColor: Theme.primaryBackgroundColor },
} as const;

interface PageOnScreenProps {
  navigation: AppNavigation;
  children: ReactElement;
}

/** Header controls and code outside screens act on the page that the viewer sees. */
function PageOnScreen({ navigation, children }: PageOnScreenProps) {
  useFocusEffect(
    useCallback(() => NavigationService.setAppNavigationInstance(navigation), [navigation]),
  );
  return children;
}

interface CreateRootStackProps {
  options: SectionRouteOptions;
  /** Named by the address; the viewer finds the section's own page below it. */
  openingPage?: string;
}

/** The pages of one menu section: its own, and above it those that open from anywhere. */
export function CreateRootStack({ options, openingPage }: CreateRootStackProps) {
  const table = { ...GetAppRouteConfigMap(), [options.route]: options.rootStack };
  return (
    <Stack.Navigator
      initialRouteName={options.route}
      screenOptions={{ ...screenOptions, headerTitle: options.title }}
      screenLayout={({ navigation, children }) => (
        <PageOnScreen navigation={navigation as unknown as AppNavigation}>{children}</PageOnScreen>
      )}
      UNSTABLE_router={openingPage ? beginWith(openingPage) : returningRouter}
    >
      {Object.entries(table).map(([name, { screen, navigationOptions, params }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen as ComponentType}
          options={navigationOptions as never}
          initialParams={params}
        />
      ))}
    </Stack.Navigator>
  );
}
