/*
 * Checks both store providers through their hooks: how a list of profiles affects the selected
 * one, how a provider's inputs merge with the store's own members, and that one variant's provider
 * leaves the other's hook on its default. State is read from `result.current` after `act`, as a
 * change shows only once React has rendered again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createProfile } from '../../guards/profile';
import { ApplicationStoreProvider, useStore } from './mobileStore';
import { TvApplicationStoreProvider, useTvStore } from './tvStore';

const createMember = (id: string, isPinProtected = false) => createProfile({ id, isPinProtected });
const ANNA = createMember('anna');
const BORIS = createMember('boris');
const LOCKED = createMember('locked', true);

const drawStore = () =>
  renderHook(useStore, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApplicationStoreProvider runtimeConfig={{ a: 1 }} value={{ userData: 'other', extra: 2 }}>
        {children}
      </ApplicationStoreProvider>
    ),
  });

test.each([
  ['one', [BORIS], [BORIS], BORIS],
  ['one with a PIN', [LOCKED], [LOCKED], ANNA],
  ['several', [BORIS, LOCKED], [BORIS, LOCKED], ANNA],
  ['none', [], null, ANNA],
  ['no list', null, null, ANNA],
])('an account with %s', (_, given, profiles, selectedProfile) => {
  const { result } = drawStore();
  // Selecting ANNA first makes an untouched selection visible: `[BORIS, LOCKED]` is stored while
  // ANNA stays, and `[]` returns early, leaving `profiles` at its initial null.
  act(() => result.current.setSelectedUserProfile(ANNA));
  act(() => result.current.setProfilesAndPossiblySelectOne(given));
  expect(result.current).toMatchObject({ profiles, selectedProfile });
});

test("the store's own members win, and its setters stay the same", () => {
  const { result } = drawStore();
  const { setUserData } = result.current;
  expect(result.current).toMatchObject({ userData: null, runtimeConfig: { a: 1 }, extra: 2 });
  act(() => void setUserData({ id: 7 }));
  expect(result.current.userData).toEqual({ id: 7 });
  expect(result.current.setUserData).toBe(setUserData);
});

test('the variants know nothing of each other', () => {
  const { result } = renderHook(() => ({ tv: useTvStore(), mobile: useStore() }), {
    wrapper: TvApplicationStoreProvider,
  });
  act(() => {
    result.current.tv.setUserData({ id: 7 });
    // No mobile provider stands above, so this setter is the default's idle one and `userData`
    // stays null.
    result.current.mobile.setUserData({ id: 8 });
  });
  expect(result.current.tv.userData).toEqual({ id: 7 });
  expect(result.current.mobile.userData).toBeNull();
});
