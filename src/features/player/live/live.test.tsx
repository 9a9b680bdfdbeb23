import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { HOUR, MINUTE } from '@/base/time/units';
import type { ProgramModel } from '@/models/items';
import type { ChannelItem } from '@/models/records/television';
import { ChannelsServiceContext } from '@/state/contexts';
import { createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext } from '@/ui';
import { makeProgramme } from '../testing';
import { findChannel } from './findChannel';
import { findNeighbours } from './neighbours';
import type { Move } from './useMoves';
import { useParentalGate } from './useParentalGate';
import { useZapping } from './useZapping';

describe('programmes around the one that plays', () => {
  const archive = { archiveFrom: Date.now() - 10 * HOUR, archiveTo: Date.now() + HOUR };
  const older = makeProgramme({ id: 1, ...archive }, -4 * HOUR);
  const middle = makeProgramme({ id: 2, ...archive }, -3 * HOUR);
  const onAir = makeProgramme({ id: 3 }, -MINUTE);
  const coming = makeProgramme({ id: 4, start: onAir.getEndTime() }, 59 * MINUTE);
  const afterPause = makeProgramme({ id: 5 }, 3 * HOUR);
  const expired = makeProgramme({ id: 0, archiveFrom: null, archiveTo: null }, -5 * HOUR);

  const find = (
    item: ProgramModel,
    { hasArchive = true, programs = [expired, older, middle, onAir, coming, afterPause] } = {},
  ) => {
    const answer = { totalCount: 1, items: [{ channel: { channelId: 7, hasArchive }, programs }] };
    const { archiveAvailable, previous, following, before } = findNeighbours(answer as never, item);
    return [archiveAvailable, previous?.getId(), following?.getId(), before?.getId()];
  };

  test.each([
    ['archived', middle, [true, 1, 3, 1]],
    ['the one before is gone', older, [true, undefined, 2, 0]],
    ['the first known one', expired, [true, undefined, 1, undefined]],
    ['on air', onAir, [true, 2, 4, 2]],
    ['nothing is sent after it for a while', coming, [true, undefined, undefined, 3]],
  ] as const)('%s', (_, item, expected) => {
    expect(find(item)).toEqual(expected);
  });

  test('a channel without archive has none to go to, but one that may be locked', () => {
    expect(find(middle, { hasArchive: false })).toEqual([false, undefined, undefined, 1]);
  });
});

describe('channel to go to', () => {
  const row = (channelId: number, startsIn = -MINUTE) =>
    ({
      channel: { channelId },
      live: makeProgramme({ id: channelId, channelId }, startsIn).data,
    }) as ChannelItem;
  /** A service whose current channel is the first. */
  const makeService = (pages: ChannelItem[][], fresh: ChannelItem[] = []) => {
    const service = {
      channels: pages[0] ?? [],
      getChannel: async (step = 0, rows: readonly ChannelItem[] = []) => {
        if (rows[step]) return rows[step];
        service.channels = pages.flat();
        return service.channels[step];
      },
      refreshChannels: async () => {
        service.channels = fresh;
        return fresh;
      },
    };
    return () => service;
  };
  const isHidden = ({ channel }: ChannelItem) => channel.channelId === 2;

  test('hidden ones count as not there, on pages still to come as well', async () => {
    const all = [row(1), row(2), row(3)];
    expect((await findChannel(1, makeService([all]), isHidden))?.getId()).toBe(3);
    const paged = makeService([all.slice(0, 1), all.slice(1)]);
    expect((await findChannel(1, paged, isHidden))?.getId()).toBe(3);
    expect(await findChannel(1, makeService([all.slice(0, 2)]), isHidden)).toBeUndefined();
  });

  test('a list that is behind the plan is asked for again', async () => {
    const next = { ...row(3), live: makeProgramme({ id: 33, channelId: 3 }).data } as ChannelItem;
    const service = makeService([[row(1), row(3, -2 * HOUR)]], [row(1), next]);
    expect((await findChannel(1, service, isHidden))?.getId()).toBe(33);
  });
});

test('a swipe waits for the list of channels', async () => {
  jest.useFakeTimers();
  const row = { channel: { channelId: 2 }, live: makeProgramme({ id: 2, channelId: 2 }).data };
  const service = {
    isInitialized: { current: false },
    channelsAreLoading: true,
    channels: [] as unknown[],
    initialize: async () => {
      await new Promise((resolve) => setTimeout(resolve, MINUTE));
      service.channels = [row];
    },
    getChannel: async () => service.channels[0],
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ChannelsServiceContext value={{ getState: () => service } as never}>
      {children}
    </ChannelsServiceContext>
  );
  const found: unknown[] = [];
  const move = async (find: () => Promise<unknown>) => found.push(await find()) > 0;
  const { result } = renderHook(() => useZapping(makeProgramme(), move as Move), { wrapper });
  act(() => result.current(1));
  await act(() => jest.advanceTimersByTimeAsync(2 * MINUTE));
  expect(found).toEqual([expect.objectContaining({ data: row.live })]);
  jest.useRealTimers();
});

test('a locked channel that the viewer has left again asks for no PIN', () => {
  jest.useFakeTimers();
  const store = createAppStore();
  const { parentalLockConfig: config, setParentalLockConfig } = store.getState();
  setParentalLockConfig({ ...config, enabled: true, lockAdultContent: true, unlocked: false });
  let shown: unknown = null;
  const modal = {
    setModalContent: (content: unknown) => {
      shown = content;
    },
    setProtectedContent: (content: unknown) => {
      shown = content;
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreContext value={store}>
      <ConfirmationModalContext value={modal as never}>{children}</ConfirmationModalContext>
    </StoreContext>
  );
  const { result } = renderHook(() => useParentalGate(() => {}), { wrapper });
  const locked = makeProgramme({ id: 1, ao: true });
  const open = makeProgramme({ id: 2 });
  const move = jest.fn();
  act(() => result.current.passGate(locked, move));
  act(() => jest.runAllTimers());
  expect(shown).toBe(locked);
  act(() => result.current.passGate(open, move));
  act(() => jest.runAllTimers());
  expect(shown).toBeNull();
  expect(result.current.isGateOpen).toBe(false);
  expect(move.mock.calls).toEqual([[open]]);
  jest.useRealTimers();
});
