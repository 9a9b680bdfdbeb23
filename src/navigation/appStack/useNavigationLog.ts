import type { NavigationAction } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '@/state/manager';
import { logEvent } from '@/state/store';
import { navigationRef } from '../address/linking';

/** Reports the pages that the viewer opens. Failures are reported with the one that was opened last. */
export function useNavigationLog() {
  useEffect(() => {
    const report = NavigationService.navigationChangeHandler(logEvent);
    let action: NavigationAction | undefined;
    const ends = [
      navigationRef.addListener('__unsafe_action__', ({ data }) => {
        if (!data.noop) action = data.action;
      }),
      navigationRef.addListener('state', () => {
        // The event's own state lacks the pages inside the sections.
        report(undefined, navigationRef.getRootState()?.routes[0]?.state, action);
        action = undefined;
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
