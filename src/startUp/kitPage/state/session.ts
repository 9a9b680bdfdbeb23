import { useSyncExternalStore } from 'react';
import type { Profile } from '@/kit/guards/profile';
import type { User } from '@/kit/guards/user';
import type { Features } from '@/kit/settings/AppSettingsData';
import { keyValueStore } from '@/platform/keyValueStore';
import { createListeners } from '@/platform/listeners';

const STORED_SESSION = 'kitPage';

/** What builders of the player can't wait for: it happens to whatever is played. */
export interface Trial {
  /** A reason of the kit for which playback is stopped after a few seconds. */
  block?: string;
  isNearEnd?: boolean;
  /** A name of `CAST_SCRIPTS`. */
  castScript?: string;
}

interface Session {
  /** Null after a sign-out. */
  user: User | null;
  profileId?: string;
  /** Laid over what the back end sends. */
  features: Partial<Features>;
  trial: Trial;
}

const createProfile = (profile: Partial<Profile> & Pick<Profile, 'id' | 'name'>): Profile => ({
  userId: null,
  age: null,
  isPinProtected: false,
  defaultProfile: false,
  image: null,
  selected: false,
  ...profile,
});

export const PROFILES: Profile[] = [
  createProfile({ id: 'alex', name: 'Alex', age: 40, defaultProfile: true }),
  createProfile({ id: 'kim', name: 'Kim', age: 12 }),
  createProfile({ id: 'robin', name: 'Robin', age: 40, isPinProtected: true }),
];

/** A look around needs no sign-in: the page begins with the demo's everyday viewer. */
const FIRST_SESSION: Session = {
  user: { id: 'viewer', displayName: 'viewer' },
  features: {},
  trial: {},
};

const changes = createListeners<void>();
let current = FIRST_SESSION;

/** Who watches, and how the application was switched. It outlives the page. */
export const session = {
  get: () => current,
  async load() {
    const [stored] = await keyValueStore.getMany([STORED_SESSION]);
    try {
      if (stored) current = { ...FIRST_SESSION, ...JSON.parse(stored) };
    } catch {
      // An unreadable record counts as missing.
    }
  },
  change(next: Partial<Session>) {
    current = { ...current, ...next };
    changes.emit();
    keyValueStore
      .setMany([[STORED_SESSION, JSON.stringify(current)]])
      .catch((error) => console.warn('The session could not be stored', error));
  },
};

export const useSession = () => useSyncExternalStore(changes.add, session.get);

export const findProfile = ({ user, profileId }: Session): Profile | null =>
  user ? (PROFILES.find(({ id }) => id === profileId) ?? PROFILES[0] ?? null) : null;
