import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactElement, use, useCallback } from 'react';
import { PageBoundary } from '@/shared/pages';
import { type AppNavigation, NavigationService } from '@/state/manager';
import { useReturningFocus } from './useReturningFocus';

/** Told whenever a page of a section comes on screen. */
export const PageShownContext = createContext(() => {});

interface PageOnScreenProps {
  navigation: unknown;
  children: ReactElement;
}

/** Header controls and code outside screens act on the page that the viewer sees. */
export function PageOnScreen({ navigation, children }: PageOnScreenProps) {
  const onShown = use(PageShownContext);
  useReturningFocus();
  useFocusEffect(
    useCallback(() => {
      NavigationService.setAppNavigationInstance(navigation as AppNavigation);
      onShown();
    }, [navigation, onShown]),
  );
  return <PageBoundary>{children}</PageBoundary>;
}
