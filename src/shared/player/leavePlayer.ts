import { pageHistory } from '@/platform/pageHistory';
import type { AppStore } from '@/state/store';

/**
 * Closes the player and opens a page in its place. In browsers the player holds a step of the
 * history, which has to be gone before the page adds its own.
 */
export async function leavePlayerFor(store: AppStore, openPage: () => void): Promise<void> {
  store.getState().setPlayerData(null);
  // The player gives its step up when it is taken off the screen.
  await new Promise((resolve) => setTimeout(resolve, 0));
  await pageHistory.whenFree();
  openPage();
}
