import type { ReactNode } from 'react';
import { createListeners } from '../listeners';

interface PortalEntry {
  id: number;
  host: string;
  content: ReactNode;
}

const changes = createListeners<void>();
let entries: readonly PortalEntry[] = [];
let lastId = 0;

/** What the open portals show, oldest first. */
export const portalContent = {
  subscribe: changes.add,
  get: () => entries,
  createId: () => ++lastId,
  put(next: PortalEntry) {
    const isNew = !entries.some(({ id }) => id === next.id);
    entries = isNew
      ? [...entries, next]
      : entries.map((entry) => (entry.id === next.id ? next : entry));
    changes.emit();
  },
  remove(id: number) {
    entries = entries.filter((entry) => entry.id !== id);
    changes.emit();
  },
};
