import { useEffect } from 'react';
import { otherTabs } from '@/platform/otherTabs';
import { startAnew, useStoreApi } from '@/state/store';
import { navigationRef } from '../address/linking';

/** Full-screen pages that hold nothing a viewer would miss. The others may be half filled in. */
const PAGES_TO_LEAVE = ['Main', 'Login'];

function isAtForm(): boolean {
  const pages = navigationRef.getRootState()?.routes[0]?.state;
  const page = pages?.routes[pages.index ?? 0];
  return page !== undefined && !PAGES_TO_LEAVE.includes(page.name);
}

/** When the viewer signs out or somebody else in, in another tab of this browser, this one follows. */
export function useOtherTabs() {
  const store = useStoreApi();
  useEffect(() => {
    let isOver = false;
    const follow = async () => {
      const { appManager } = store.getState();
      if (!(await appManager.isLoginReplaced()) || isOver) return;
      // Nobody's data is on the screen, so there is time.
      if (!store.getState().userData && isAtForm()) return;
      isOver = true;
      await startAnew(store);
    };
    const end = otherTabs.subscribe(() => void follow());
    return () => {
      isOver = true;
      end();
    };
  }, [store]);
}
