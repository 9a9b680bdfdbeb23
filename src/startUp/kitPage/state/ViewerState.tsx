/*
 * Copies the viewer and the profile from the session into both stores, and again whenever either
 * changes. The children wait until the first store is no longer loading, which the same effect
 * brings about.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useStore } from '@/kit/clients/store/mobileStore';
import { useTvStore } from '@/kit/clients/store/tvStore';
import type { Profile } from '@/kit/guards/profile';
import type { User } from '@/kit/guards/user';
import { findProfile, PROFILES, useSession } from './session';

/** Tells both variants of the store who watches: parts of the kit read that of phones on televisions, too. */
export function ViewerState({ children }: { children: ReactNode }) {
  const current = useSession();
  const { user } = current;
  const profile = findProfile(current);
  const stores = [useStore(), useTvStore()];
  // An effect event sees the stores of the latest render, so they need not be dependencies and
  // their own changes don't run the effect again.
  const tellStores = useEffectEvent((nextUser: User | null, nextProfile: Profile | null) => {
    for (const store of stores) {
      store.setUserData(nextUser);
      // After a sign-out the list goes as well; `findProfile` has then already made the selected
      // profile null.
      store.setProfiles(nextUser ? PROFILES : null);
      store.setSelectedUserProfile(nextProfile);
      store.setIsAppLoading(false);
    }
  });
  useEffect(() => tellStores(user, profile), [user, profile]);
  return stores[0]?.isAppLoading ? null : children;
}
