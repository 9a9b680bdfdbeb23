import type { Page } from '@playwright/test';

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: {
    route?: { name?: string };
    navigation?: { isFocused?(): boolean; navigate(name: string, params?: object): void };
  } | null;
}

/**
 * Opens a page by its route, as the page on the screen would. For pages whose own way in has a
 * journey elsewhere, or that only the operator's demand opens.
 */
export async function openPage(page: Page, name: string, params?: object): Promise<void> {
  await page.waitForFunction(
    ([routeName, routeParams]) => {
      const root = document.getElementById('root');
      const key = Object.keys(root ?? {}).find((name) => name.startsWith('__reactContainer$'));
      const first = key && (root as unknown as Record<string, Fiber>)[key];
      const waiting = first ? [first] : [];
      // The innermost page comes last.
      let current: NonNullable<Fiber['memoizedProps']>['navigation'];
      while (waiting.length > 0) {
        const { child, sibling, memoizedProps } = waiting.pop() as Fiber;
        const { route, navigation } = memoizedProps ?? {};
        if (route && navigation?.isFocused?.()) {
          if (route.name === routeName) return true;
          current = navigation;
        }
        if (sibling) waiting.push(sibling);
        if (child) waiting.push(child);
      }
      // Too early an attempt is lost, so the next look tells whether it worked.
      current?.navigate(routeName, routeParams);
      return false;
    },
    [name, params] as const,
    { polling: 200 },
  );
}
