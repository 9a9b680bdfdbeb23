import { appState } from '../appState';
import { face } from '../face';
import type { OtherTabsService } from './types';

const CHANNEL = 'app';

function createOtherTabs(): OtherTabsService {
  // Older browsers only notice when the viewer comes back to the tab.
  const channel =
    typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel(CHANNEL);
  return {
    tell: () => channel?.postMessage(null),
    subscribe(listener) {
      channel?.addEventListener('message', listener);
      const end = appState.subscribe((state) => {
        if (state === 'active') listener();
      });
      listener();
      return () => {
        channel?.removeEventListener('message', listener);
        end();
      };
    },
  };
}

/** A played phone has none, like a real one. */
export const otherTabs: OtherTabsService = face
  ? { tell: () => {}, subscribe: () => () => {} }
  : createOtherTabs();
