import { fakes } from '@/platform/testing';
import { DeviceStorage, STORAGE_KEYS } from '.';

const { records } = fakes.keyValueStore;
const LOGIN = STORAGE_KEYS.LOGGED_USER_OBJECT;

let storage: DeviceStorage;
/** The next start of the app. */
const restart = () => new DeviceStorage();

beforeEach(() => {
  records.clear();
  fakes.protectedStore.secret = null;
  storage = new DeviceStorage();
});

afterEach(() => jest.restoreAllMocks());

test('keeps a record in both layers, or in memory alone', async () => {
  expect(await storage.getItem('a')).toEqual({ valid: false });
  await storage.setItem('a', { data: 5 });
  await storage.setItem('menus', { data: 'of this run' }, false, true);

  expect(await storage.getItem('a')).toEqual({ valid: true, data: 5 });
  expect(await storage.getItem('a', true)).toEqual({ valid: true, data: 5 });
  expect(await storage.getItem('menus')).toEqual({ valid: false });
  expect(await storage.getItem('menus', true)).toEqual({
    valid: true,
    data: 'of this run',
  });

  storage.clearInMemoryStore(['menus']);
  expect((await storage.getItem('a', true)).valid).toBe(false);
  expect((await storage.getItem('menus', true)).valid).toBe(true);
  expect(await restart().getItem('a')).toEqual({ valid: true, data: 5 });

  await storage.removeItem('a');
  expect(await restart().getItem('a')).toEqual({ valid: false });
});

test.each(['{"valid":tr', '5', 'null', '{"data":5}', '{"valid":"yes","data":5}'])(
  'the unreadable record %s counts as missing',
  async (text) => {
    records.set('a', text);
    expect((await storage.getItem('a')).valid).toBe(false);
  },
);

test('the last write of a key stays, however slow the device is', async () => {
  const { setMany } = fakes.keyValueStore;
  let delay = 20;
  jest.spyOn(fakes.keyValueStore, 'setMany').mockImplementation(async (entries) => {
    await new Promise((resolve) => setTimeout(resolve, delay));
    delay = 0;
    await setMany(entries);
  });

  const first = storage.setItem('a', { data: 1 });
  await Promise.resolve();
  await Promise.resolve();
  const others = [storage.setItem('a', { data: 2 }), storage.setItem('b', { data: 1 })];
  expect(await storage.getItem('a')).toEqual({ valid: true, data: 2 });
  const wipe = storage.removeItems(['b']);
  expect(await storage.getItem('b')).toEqual({ valid: false });

  await Promise.all([first, ...others, wipe]);
  expect(await restart().getItems(['a', 'b'])).toEqual([
    { valid: true, data: 2 },
    { valid: false },
  ]);
});

test('changes of one record follow each other and lose nothing', async () => {
  const add = (name: string) =>
    storage.updateItem<Record<string, boolean>>('config', (data) => ({
      ...data,
      [name]: true,
    }));
  const failing = storage.updateItem('config', () => {
    throw new Error('no');
  });
  await Promise.all([add('a'), expect(failing).rejects.toThrow('no'), add('b'), add('c')]);
  expect((await restart().getItem('config')).data).toEqual({
    a: true,
    b: true,
    c: true,
  });

  const change = add('d');
  await storage.setItem('config', { data: { fresh: true } });
  await change;
  expect((await restart().getItem('config')).data).toEqual({
    fresh: true,
    d: true,
  });
});

test('a record that the device refuses leaves the others alone', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { setMany } = fakes.keyValueStore;
  jest.spyOn(fakes.keyValueStore, 'setMany').mockImplementation(async (entries) => {
    if (entries.some(([key]) => key === 'large')) throw new Error('full');
    await setMany(entries);
  });

  const cache = storage.setItems([['large', { data: 'x' }]]);
  const single = storage.setItem('a', { data: 1 });
  await expect(cache).rejects.toThrow('full');
  await single;
  expect((await restart().getItem('a')).data).toBe(1);

  await storage.setItem('large', { data: 'y' });
  expect(warn).toHaveBeenCalled();
  expect((await storage.getItem('large', true)).data).toBe('y');
});

test('the login goes to the protected store where there is one', async () => {
  const login = { data: { accessToken: 'secret' } };
  await storage.setItem(LOGIN, login);
  expect([...records.values()].join()).not.toContain('secret');
  expect(await restart().getItem(LOGIN)).toEqual({ valid: true, ...login });
  await storage.removeItem(LOGIN);
  expect(fakes.protectedStore.secret).toBeNull();

  fakes.protectedStore.isAvailable = false;
  await storage.setItem(LOGIN, login);
  expect(records.get(LOGIN)).toContain('secret');
  fakes.protectedStore.isAvailable = true;
});
