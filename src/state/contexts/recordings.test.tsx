import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { Api } from '@/data/api';
import type { AppManager } from '../manager';
import { createAppStore, StoreContext } from '../store';
import { FavoriteChannelsProvider, useFavoriteChannelsContext } from './favoriteChannels';
import { makeRecordingCalls } from './recordingCalls';
import { createRecordingsStore, RecordingsContextProvider, useRecordings } from './recordings';

type Answer = { items: unknown[]; ids: unknown[]; iptv?: object; go?: object };

function makeApi(answer: (params: { planned?: boolean }) => Promise<Answer>): Api {
  return { fetchAllRecordings: answer, corvaneConnector: {} } as unknown as Api;
}

const makeStore = (api: Api) => {
  const appManager = { getApi: () => api } as unknown as AppManager;
  const appStore = createAppStore({ appManager, userData: { id: 1 } });
  return { appStore, store: createRecordingsStore(appStore) };
};

test.each([
  ['go', 90, 0, false],
  ['go', 90.1, 0, true],
  ['go', 0, 95, false],
  ['iptv,go', 0, 95, true],
])('storage of %s with go %d %% and iptv %d %% used', async (platform, go, iptv, isFull) => {
  const use = (recordingTimeToUsed: number) => ({ recordingTimeToUsed, recordingTimeTotal: 100 });
  const api = makeApi(async () => ({ items: [], ids: [], go: use(go), iptv: use(iptv) }));
  await expect(makeRecordingCalls(api).isRecordingStorageFull(platform)).resolves.toBe(isFull);
});

test('each recorded programme is marked once, and the same marks stay the same list', async () => {
  const { store } = makeStore(makeApi(async () => ({ items: [], ids: [5, 7, 5, [8, 9]] })));
  await store.getState().updateRecordings();
  const { recordingIds } = store.getState();
  expect(recordingIds).toEqual([5, 7, [8, 9]]);
  await store.getState().updateRecordings();
  expect(store.getState().recordingIds).toBe(recordingIds);
});

test('an answer that is too late changes nothing', async () => {
  const answers: ((answer: Answer) => void)[] = [];
  const api = makeApi(({ planned }) =>
    planned
      ? Promise.resolve({ items: [], ids: [] })
      : new Promise((resolve) => answers.push(resolve)),
  );
  const { appStore, store } = makeStore(api);
  const loads = [1, 2, 3].map(() => store.getState().updateRecordings());
  answers[1]?.({ items: [], ids: [2] });
  await loads[1];
  answers[0]?.({ items: [], ids: [1] });
  await loads[0];
  expect(store.getState().recordingIds).toEqual([2]);

  appStore.getState().setUserData(undefined);
  answers[2]?.({ items: [], ids: [3] });
  await loads[2];
  expect(store.getState().recordingIds).toEqual([2]);
  await expect(store.getState().updateRecordings()).resolves.toEqual([]);
});

test('a failed load keeps what is known, and says so until the next one succeeds', async () => {
  const answers = [
    async () => ({ items: ['news'], ids: [5], go: { recordingTimeToUsed: 1 } }),
    async () => Promise.reject(new Error('No')),
  ];
  let answer = answers[0] as () => Promise<Answer>;
  const { store } = makeStore(makeApi(() => answer()));
  await store.getState().updateRecordings();
  const known = store.getState();
  answer = answers[1] as () => Promise<Answer>;
  await expect(store.getState().updateRecordings()).resolves.toEqual(['news']);
  expect(store.getState()).toEqual({ ...known, failure: new Error('No') });
  answer = answers[0] as () => Promise<Answer>;
  await store.getState().updateRecordings();
  expect(store.getState().failure).toBeUndefined();
});

function Belongings() {
  const recordingIds = useRecordings((value) => value.recordingIds);
  const { favoriteChannels, setFavoriteChannels } = useFavoriteChannelsContext();
  useEffect(() => void setFavoriteChannels(), [setFavoriteChannels]);
  const ids = favoriteChannels.map(({ channelId }) => channelId);
  return <Text>{`recorded: ${recordingIds.join()}, favourites: ${ids.join()}`}</Text>;
}

test("a viewer's recordings and favourites go with the sign-out", async () => {
  const api = makeApi(async () => ({ items: [], ids: [5] }));
  const fetchChannelsBrief = async () => ({ items: [{ channelId: 7 }] });
  const { appStore } = makeStore(Object.assign(api, { fetchChannelsBrief }) as unknown as Api);
  render(
    <StoreContext value={appStore}>
      <RecordingsContextProvider>
        <FavoriteChannelsProvider>
          <Belongings />
        </FavoriteChannelsProvider>
      </RecordingsContextProvider>
    </StoreContext>,
  );
  await screen.findByText('recorded: 5, favourites: 7');
  act(() => appStore.getState().setUserData(undefined));
  screen.getByText('recorded: , favourites: ');
});
