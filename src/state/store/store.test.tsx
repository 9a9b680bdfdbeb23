/*
 * Checks the store through real components: small probes read it with `useStore` or `withStore`
 * under a provider, while the tests change it through its own setters. Two lists at module level
 * outlive a render and are never reset, so a probe's count stays right only while one test renders
 * it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ProgramModel } from '@/models/items';
import { makeDetail } from '@/models/testing/records';
import { createAppStore } from './createAppStore';
import { StoreContext, useStore, withStore } from './useStore';

/**
 * Counts the renders of `Tile`; only the first test draws it, so the expected numbers are
 * absolute.
 */
let redraws = 0;

function Tile() {
  // This record is new on each call, so the tile stays still only because records are compared
  // field by field.
  const { isBlocked, setPlayerData } = useStore((store) => ({
    isBlocked: store.isVideoBlocked,
    setPlayerData: store.setPlayerData,
  }));
  redraws += 1;
  return <Text onPress={() => setPlayerData(null)}>{isBlocked ? 'blocked' : 'free'}</Text>;
}

const played: unknown[] = [];

function Player() {
  const playerData = useStore((store) => store.playerData);
  // Depends on the whole record, not on its item: a new record around the same item must run it
  // again.
  useEffect(() => {
    if (playerData) played.push(playerData.item);
  }, [playerData]);
  return null;
}

function CategoryCount() {
  const count = useStore((store) => store.categories.length);
  return <Text>{count} categories</Text>;
}

test('a tile is drawn again for the fields it selects only', () => {
  const store = createAppStore();
  render(
    <StoreContext value={store}>
      <Tile />
      <CategoryCount />
    </StoreContext>,
  );
  const { setCategories, setIsVideoBlocked, setUserData, setTolvaConfig } = store.getState();
  act(() => {
    setCategories([{ id: 1, name: 'News', adult: false, channels: [] }]);
  });
  // None of these fields is selected by `Tile`, so its count stays 1 while the other probe shows
  // the new category.
  act(() => setUserData({ id: 7, login: 'viewer' }));
  act(() => setTolvaConfig(undefined));
  screen.getByText('1 categories');
  expect(redraws).toBe(1);

  act(() => setIsVideoBlocked(true));
  screen.getByText('blocked');
  expect(redraws).toBe(2);
  // A setter that changed its identity would redraw whoever selects it.
  expect(store.getState().setIsVideoBlocked).toBe(setIsVideoBlocked);
});

test('the same item set again reaches the player', () => {
  const store = createAppStore();
  render(
    <StoreContext value={store}>
      <Player />
    </StoreContext>,
  );
  const item = new ProgramModel(makeDetail());
  act(() => store.getState().setPlayerData({ item }));
  act(() => store.getState().setPlayerData({ item }));
  expect(played).toEqual([item, item]);
});

test('a wrapped component gets the fields of the store, over its own inputs', () => {
  const Show = withStore(({ language, title }: { language?: string; title: string }) => (
    <Text>{`${title} ${language}`}</Text>
  ));
  // Spread in, because the wrapper's props leave out names that the store has.
  const own = { language: 'own' };
  render(
    <StoreContext value={createAppStore({ language: 'sk' })}>
      <Show title="In" {...own} />
    </StoreContext>,
  );
  screen.getByText('In sk');
});

test('who has television at home', () => {
  const store = createAppStore();
  const isAvailable = () => store.getState().isIPTVAvailable;
  // Three answers: undefined without a user, false for `['GO']`, true once `'IPTV'` is in the
  // list.
  expect(isAvailable()).toBeUndefined();
  store.getState().setUserData({ platforms: ['GO'] });
  expect(isAvailable()).toBe(false);
  store.getState().setUserData({ platforms: ['IPTV', 'GO'] });
  expect(isAvailable()).toBe(true);
  store.getState().setUserData(null);
  expect(isAvailable()).toBeUndefined();
});
