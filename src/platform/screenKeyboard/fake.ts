import { createListeners } from '../listeners';
import type { ScreenKeyboard } from './types';

export function createFakeScreenKeyboard() {
  const changes = createListeners<void>();
  let top = Number.POSITIVE_INFINITY;
  const service: ScreenKeyboard = { getTop: () => top, subscribe: changes.add };
  const setTop = (next: number) => {
    if (next === top) return;
    top = next;
    changes.emit();
  };
  return { ...service, open: setTop, close: () => setTop(Number.POSITIVE_INFINITY) };
}
