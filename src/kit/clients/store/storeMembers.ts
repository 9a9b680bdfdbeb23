import type { Profile } from '../../guards/profile';
import type { User } from '../../guards/user';

/** What both variants of the store hold. */
export interface StoreMembers {
  /** Null while nobody is signed in. */
  userData: User | null;
  /** The user's record in the CMS. */
  corvaneUserData: unknown;
  isAppLoading: boolean;
  runtimeConfig: object | null;
  selectedProfile: Profile | null;
  profiles: Profile[] | null;
  /** This device was taken off the account. */
  deviceRemoved: boolean;
}

export const INITIAL_MEMBERS: StoreMembers = {
  userData: null,
  corvaneUserData: null,
  isAppLoading: true,
  runtimeConfig: null,
  selectedProfile: null,
  profiles: null,
  deviceRemoved: false,
};

export type Change<Members> = (changed: Partial<Members>) => void;

export const createSharedSetters = (change: Change<StoreMembers>) => ({
  setUserData: (userData: User | null): unknown => change({ userData }),
  setCorvaneUserData: (corvaneUserData: unknown) => change({ corvaneUserData }),
  setIsAppLoading: (isAppLoading: boolean) => change({ isAppLoading }),
  setSelectedUserProfile: (selectedProfile: Profile | null) => change({ selectedProfile }),
  setProfiles: (profiles: Profile[] | null) => change({ profiles }),
  setDeviceRemoved: (deviceRemoved: boolean) => change({ deviceRemoved }),
  /** The only profile is chosen at once, unless it asks for a PIN. */
  setProfilesAndPossiblySelectOne: (profiles: Profile[] | null | undefined) => {
    const [first, ...others] = profiles ?? [];
    if (!profiles || !first) return;
    const isChosen = others.length === 0 && !first.isPinProtected;
    change(isChosen ? { profiles, selectedProfile: first } : { profiles });
  },
});

export type SharedSetters = ReturnType<typeof createSharedSetters>;

/** Where no provider stands, nothing takes the record of the CMS. */
function createIdleSetters(): Omit<SharedSetters, 'setCorvaneUserData'> {
  const { setCorvaneUserData: _missing, ...setters } = createSharedSetters(() => {});
  return { ...setters, setUserData: () => null };
}

export const DEFAULT_STORE = { ...INITIAL_MEMBERS, profiles: [], ...createIdleSetters() };
