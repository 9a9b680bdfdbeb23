import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** Back to the page that opened this one; a page opened by its address has none. */
export function leavePage(navigation: Omit<NavigationProp<ParamListBase>, 'getState'>): void {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.reset({ index: 0, routes: [{ name: 'Main' }] });
}
