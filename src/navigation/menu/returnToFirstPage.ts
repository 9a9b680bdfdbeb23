import { type NavigationState, StackActions, TabActions } from '@react-navigation/native';
import type { AppNavigation } from '@/state/manager';

interface SectionPresses {
  emit(event: { type: 'sectionPress'; target: string; canPreventDefault: true }): {
    defaultPrevented: boolean;
  };
}

/** Leads the open section back to its first page, unless that page would rather be built anew. */
export function returnToFirstPage(navigation: AppNavigation, state: NavigationState): boolean {
  const section = state.routes[state.index];
  const pages = section?.state;
  const [first] = pages?.routes ?? [];
  if (!section || !pages?.key || first?.name !== section.name) return false;
  const { emit } = navigation as unknown as SectionPresses;
  const press = emit({ type: 'sectionPress', target: section.key, canPreventDefault: true });
  if (!press.defaultPrevented) return false;
  navigation.dispatch({ ...StackActions.popToTop(), target: pages.key });
  const tabs = first.state;
  const [firstTab] = tabs?.routes ?? [];
  if (firstTab && tabs?.index && tabs.key) {
    navigation.dispatch({ ...TabActions.jumpTo(firstTab.name), target: tabs.key });
  }
  return true;
}
