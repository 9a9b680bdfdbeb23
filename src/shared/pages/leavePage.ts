import type { AppNavigation } from '@/state/manager';

/** Back to the page that opened this one; a page opened by its address has none. */
export function leavePage(navigation: Pick<AppNavigation, 'canGoBack' | 'goBack' | 'reset'>): void {
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.reset({ index: 0, routes: [{ name: 'Main' }] });
}
