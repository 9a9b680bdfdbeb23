import { createListeners } from '../listeners';
import type { SystemBars } from './types';

export function createFakeSystemBars(os: 'android' | 'ios') {
  const changes = createListeners<void>();
  let latest = {
    isStatusBarHidden: false,
    isNavigationBarHidden: false,
    background: '',
  };

  function change(next: Partial<typeof latest>) {
    if (os === 'android') latest = { ...latest, ...next };
    changes.emit();
  }

  const service: SystemBars = {
    hide: () => change({ isStatusBarHidden: true, isNavigationBarHidden: true }),
    show: () => change({ isStatusBarHidden: false, isNavigationBarHidden: false }),
    paint: (background) => change({ background }),
  };
  return { ...service, getLatest: () => latest, subscribe: changes.add };
}
