import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState';

/** Calls `action` whenever the viewer comes back to the application while `isWanted` holds. */
export function useOnActiveState(isWanted: boolean, action: () => void): void {
  const follow = useEffectEvent((state: string) => {
    if (state === 'active' && isWanted) action();
  });
  useEffect(() => appState.subscribe((state) => follow(state)), []);
}
