import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { useLessMotion } from '@/platform/motion';
import { iconMenu } from '@/ui/header';
import type { Address } from '../address/readAddress';
import { SectionTabs } from '../menu/SectionTabs';
import type { SectionRouteOptions } from '../menu/types';
import { GetAppRouteConfigMap } from './GetAppRouteConfigMap';
import { PageArea } from './PageArea';
import { PageOnScreen } from './PageOnScreen';
import { beginBesideMenu, beginWith, beginWithTab, returningRouter } from './returningRouter';
import { SectionHeader } from './SectionHeader';

const Stack = createNativeStackNavigator<ParamListBase>();

const screenOptions = {
  header: (props: Parameters<typeof SectionHeader>[0]) => <SectionHeader {...props} />,
  headerLeft: Device.isWeb ? undefined : () => iconMenu,
  headerTintColor: Theme.primaryTextColor,
  contentStyle: { backgroundColor: Theme.primaryBackgroundColor },
} as const;

interface CreateRootStackProps {
  options: SectionRouteOptions;
  /** What the address names. Below a page of it the viewer finds the section's own page. */
  opening?: Address;
}

function chooseRouter({ page, params, tab, pageBesideMenu }: Address = {}) {
  if (pageBesideMenu) return beginBesideMenu(pageBesideMenu);
  if (page) return beginWith(page, params);
  return tab ? beginWithTab(tab) : returningRouter;
}

/**
 * The pages of one menu section: its own, and above it those that open from anywhere. The section and
 * its own page share a name, of which the navigation library warns in development: that way
 * `navigate(slug)` leads back to the page from inside the section and to the section from elsewhere.
 */
export function CreateRootStack({ options, opening }: CreateRootStackProps) {
  const isCalm = useLessMotion();
  const table = { ...GetAppRouteConfigMap(), [options.route]: options.rootStack };
  return (
    <Stack.Navigator
      initialRouteName={options.route}
      screenOptions={{
        ...screenOptions,
        animation: Device.isWeb || isCalm ? 'none' : 'slide_from_bottom',
        headerTitle: options.title,
      }}
      screenLayout={({ navigation, route, options: { headerShown = true }, children }) => (
        <PageArea hasHeader={headerShown}>
          {route.name === options.route && options.rootStack.screen === SectionTabs ? (
            // Its tabs announce themselves.
            children
          ) : (
            <PageOnScreen navigation={navigation}>{children}</PageOnScreen>
          )}
        </PageArea>
      )}
      UNSTABLE_router={chooseRouter(opening)}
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
