import type { KitNavigation } from '../../clients/kitNavigation';

let latest = 0;

/**
 * Call at a press that opens something after a while. Tells whether it still may: not once the viewer
 * has pressed something else, in whichever rail, or has left the page.
 */
export function startPress(navigation: Pick<KitNavigation, 'isFocused'>): () => boolean {
  latest += 1;
  const own = latest;
  return () => own === latest && navigation.isFocused();
}
