import { face, storagePrefix } from '../face';
import type { ProtectedStore } from './types';

const RECORD = `${storagePrefix}protected`;

const none: ProtectedStore = {
  isAvailable: false,
  read: async () => null,
  write: async () => {
    throw new Error('Browsers have no protected store');
  },
  remove: async () => {},
};

/** Protects nothing. It lets the phone in the browser take the same road as a real one. */
const standIn: ProtectedStore = {
  isAvailable: true,
  read: async () => localStorage.getItem(RECORD),
  write: async (secret) => localStorage.setItem(RECORD, secret),
  remove: async () => localStorage.removeItem(RECORD),
};

export const protectedStore: ProtectedStore = face ? standIn : none;
