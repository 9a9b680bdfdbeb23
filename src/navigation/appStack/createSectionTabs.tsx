/*
 * Builds a tab navigator that draws a menu above its sections. TabRouter holds the state,
 * useNavigationBuilder turns it into descriptors, and the menu function gets that state with the
 * navigation object to draw and switch sections. Sections once shown stay mounted and are merely
 * hidden, so their scroll positions and local state survive a switch.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/state/manager';

export interface MenuInputs {
  state: TabNavigationState<ParamListBase>;
  navigation: AppNavigation;
}

type SectionTabsProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  Record<string, unknown>,
  Record<string, { data: undefined }>,
  AppNavigation
> &
  TabRouterOptions & { menu: (inputs: MenuInputs) => ReactNode };

const styles = StyleSheet.create({
  page: { flex: 1 },
  section: { flex: 1 },
  hidden: { display: 'none' },
});

/** A bar with the sections below it. A section is built when it is first opened, then kept. */
function SectionTabsNavigator({ menu, ...options }: SectionTabsProps) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    Record<string, unknown>,
    Record<string, { data: undefined }>
  >(TabRouter, options as never);
  // Without a current route the key is empty and no section counts as shown.
  const shown = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([shown]);
  // Setting state while rendering makes React render again at once, before the children. The
  // includes check ends the loop: with a opened and b shown, the list becomes a, b and the next
  // pass adds nothing.
  if (!opened.includes(shown)) setOpened([...opened, shown]);

  return (
    <NavigationContent>
      <View style={styles.page}>
        {menu({ state, navigation: navigation as unknown as AppNavigation })}
        {state.routes
          .filter(({ key }) => key === shown || opened.includes(key))
          .map(({ key }) => (
            <View
              key={key}
              aria-hidden={key !== shown}
              style={key === shown ? styles.section : styles.hidden}
            >
              {descriptors[key]?.render()}
            </View>
          ))}
      </View>
    </NavigationContent>
  );
}

export const createSectionTabs = createNavigatorFactory(SectionTabsNavigator);
