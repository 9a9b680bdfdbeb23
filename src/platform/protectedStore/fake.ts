import type { ProtectedStore } from './types';

export function createFakeProtectedStore() {
  const fake: ProtectedStore & { secret: string | null; isAvailable: boolean } = {
    isAvailable: true,
    secret: null,
    read: async () => fake.secret,
    write: async (secret) => {
      fake.secret = secret;
    },
    remove: async () => {
      fake.secret = null;
    },
  };
  return fake;
}
