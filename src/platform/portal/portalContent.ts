import type { ReactNode } from 'react';
import { createListeners } from '../listeners';

export interface PortalEntry {
  id: number;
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
  put(id: number, content: ReactNode) {
    const isNew = !entries.some((entry) => entry.id === id);
    entries = isNew
      ? [...entries, { id, content }]
      : entries.map((entry) => (entry.id === id ? { id, content } : entry));
    changes.emit();
  },
  remove(id: number) {
    entries = entries.filter((entry) => entry.id !== id);
    changes.emit();
  },
};
