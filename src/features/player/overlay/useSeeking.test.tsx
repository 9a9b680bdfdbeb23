/*
 * Checks how far repeated jumps back on a live channel may go under parental control. Each case
 * builds a player whose clock is tied to its positions, sets the lock in a store of its own, calls
 * the hook's onSeekBackward three times and compares the places reached, in seconds from the
 * programme's start.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SECOND } from '@/base/time/units';
import type { ProgramModel } from '@/models/items';
import { createAppStore, StoreContext } from '@/state/store';
import type { PlayerOperations } from '../screen/usePlayerData';
import type { PlayerSession } from '../session/types';
import { makeProgramme } from '../testing';
import { makePlayer } from './testing';
import { useSeeking } from './useSeeking';

const START = Date.parse('2026-03-05T20:00:00Z');
const item = makeProgramme({ start: START });
const open = makeProgramme({ id: 99, start: START - 50 * SECOND });
const adult = makeProgramme({ id: 99, start: START - 50 * SECOND, ao: true });

/** Jumps back three times, and tells how far from the beginning of the programme that led. */
async function jumpBack(before: ProgramModel | undefined, enabled: boolean) {
  const { player, driver } = await makePlayer({
    live: true,
    seekable: { start: 0, end: 600_000 },
    zeroInstant: START - 300_000,
  });
  // Engines stop at the nearest picture, which may be the last one of the programme before.
  const place = () => driver.position - 300_000;
  // Position 300,000 is the programme's start, so playback begins 20 s into it.
  driver.moveTo(320_000);
  const store = createAppStore();
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  setParentalLockConfig({
    ...parentalLockConfig,
    enabled,
    lockAdultContent: true,
    unlocked: false,
  });
  const session = { item, playerData: { item }, stream: { streamType: 'LIVE' } };
  const { result } = renderHook(
    () =>
      useSeeking({
        item,
        player,
        session: session as PlayerSession,
        data: { before } as PlayerOperations,
        isPlaying: false,
        setAlertMessage() {},
        showAlertForSeekingForbiden() {},
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <StoreContext value={store}>{children}</StoreContext>
      ),
    },
  );
  const places: number[] = [];
  for (let times = 0; times < 3; times++) {
    await act(async () => {
      result.current.onSeekBackward();
      await new Promise((resolve) => setTimeout(resolve, 5));
    });
    places.push(place() / SECOND);
    // Landing 10 ms early puts the player before the border, where the distance left is -10 ms.
    // The hook has to clamp that to 0, or the next jump would be computed from a negative step.
    driver.moveTo(driver.position - 10);
  }
  return places.map(Math.round);
}

// With the open programme, which starts at -50, a full step of 30 s leads from 20 to -10 and on to
// -40; then only 10 s remain.
test.each([
  ['a locked programme', adult, true, [0, 0, 0]],
  ['an unknown one', undefined, true, [0, 0, 0]],
  ['an open one, and what is before that', open, true, [-10, -40, -50]],
  ['a locked one without parental control', adult, false, [-10, -40, -70]],
])('jumps back towards %s', async (_, before, enabled, expected) => {
  // Rounding -0.01 gives -0, which toEqual tells apart from 0; adding 0 evens that out.
  expect((await jumpBack(before, enabled)).map((place) => place + 0)).toEqual(expected);
});
