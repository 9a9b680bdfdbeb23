import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback } from 'react';
import { type AppNavigation, NavigationService } from '@/app/manager';

interface PageOnScreenProps {
  navigation: unknown;
  children: ReactElement;
}

/** Header controls and code outside screens act on the page that the viewer sees. */
export function PageOnScreen({ navigation, children }: PageOnScreenProps) {
  useFocusEffect(
    useCallback(
      () => NavigationService.setAppNavigationInstance(navigation as AppNavigation),
      [navigation],
    ),
  );
  return children;
}
