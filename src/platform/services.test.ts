import { frameSize } from './face/frameSize';
import { readFace } from './face/readFace';
import { createFakeKeyValueStore } from './keyValueStore/fake';
import { splitLargeValues } from './keyValueStore/largeValues';
import { isAllowedToAsk, isAllowedToOpen } from './links/allowedSchemes';
import { createFakeNotifications } from './notifications/fake';
import { createFakeOrientation } from './orientation/fake';

test.each([
  ['https://example.com/a', true, true],
  ['HTTPS://example.com', true, true],
  ['mailto:help@example.com', true, true],
  ['sk.voyo://film/1', true, true],
  ['partner://', false, true],
  ['javascript:alert(1)', false, false],
  [' javascript:alert(1)', false, false],
  ['intent://scan#Intent;end', false, false],
  ['file:///etc/hosts', false, false],
  ['/relative', false, false],
  ['', false, false],
])('link %j: open %s, ask %s', (url, mayOpen, mayAsk) => {
  expect([isAllowedToOpen(url), isAllowedToAsk(url)]).toEqual([mayOpen, mayAsk]);
});

test('values above the size of a row are kept in parts and leave none behind', async () => {
  const rows = {
    ...createFakeKeyValueStore(),
    keys: async () => [...rows.records.keys()],
  };
  const open = () => splitLargeValues(rows, 4);
  await open().setMany([
    ['a', '0123456789'],
    ['b', 'short'.slice(0, 4)],
  ]);
  expect([...rows.records.values()].every((value) => value.length <= 8)).toBe(true);
  expect(await open().getMany(['a', 'b', 'c'])).toEqual(['0123456789', 'shor', null]);

  await open().setMany([['a', '01234']]);
  expect(await open().getMany(['a'])).toEqual(['01234']);
  await open().setMany([['a', 'x']]);
  expect(rows.records.size).toBe(2);

  await open().setMany([['a', '0123456789']]);
  await open().removeMany(['a']);
  expect([...rows.records.keys()]).toEqual(['b']);
});

test('a tab remembers the device that it plays', () => {
  const kept = new Map<string, string>();
  const tab = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => void kept.set(key, value),
  };
  const phone = { device: 'phone', os: 'ios' };
  expect(readFace('', tab)).toBeNull();
  expect(readFace('?device=phone&os=ios', tab)).toEqual(phone);
  expect(readFace('?page=home', tab)).toEqual(phone);
  expect(readFace('?device=tablet', tab)).toEqual({
    device: 'tablet',
    os: 'android',
  });
  expect(readFace('?device=web', tab)).toBeNull();
  expect(readFace('', tab)).toBeNull();
});

test.each([
  ['phone', false, [390, 844], [390, 844]],
  ['phone', false, [1440, 900], [390, 844]],
  ['phone', false, [1280, 700], [390, 700]],
  ['phone', true, [1440, 900], [844, 390]],
  ['phone', true, [390, 844], [390, 844]], // no room to turn: the window is the device
  ['phone', false, [360, 640], [360, 640]],
  ['tablet', true, [1440, 900], [1180, 820]],
  ['tablet', true, [1280, 720], [1280, 720]],
] as const)('%s, landscape %s, in a window of %j', (device, isLandscape, browser, expected) => {
  const size = frameSize(device, isLandscape, {
    width: browser[0],
    height: browser[1],
  });
  expect([size.width, size.height]).toEqual(expected);
});

test('a lock turns the device and its end lets it fall back', async () => {
  const orientation = createFakeOrientation('PORTRAIT');
  const seen: string[] = [];
  orientation.addOrientationListener((name) => seen.push(name));
  await orientation.lockToPortrait();
  await orientation.lockToLandscape();
  orientation.turn('LANDSCAPE-RIGHT');
  orientation.turn('PORTRAIT');
  await orientation.unlockAllOrientations();
  expect(seen).toEqual(['LANDSCAPE-LEFT', 'LANDSCAPE-RIGHT', 'LANDSCAPE-LEFT', 'PORTRAIT']);
});

test('reminders outlive the app and start it when tapped', async () => {
  jest.useFakeTimers({ now: 1000 });
  let saved: string | null = null;
  let isInForeground = true;
  const start = () =>
    createFakeNotifications(() => isInForeground, {
      load: () => saved,
      save: (state) => {
        saved = state;
      },
    });

  const first = start();
  const film = {
    title: 'Film',
    message: 'In 5 minutes',
    data: { itemId: '7' },
  };
  await first.schedule({ ...film, title: 'Seen in the app' }, 1500);
  const id = await first.schedule(film, 3000);
  jest.advanceTimersByTime(500);
  first.stop();
  expect(first.state.delivered).toEqual([]);

  const second = start();
  expect(await second.getScheduled()).toEqual([{ id, ...film }]);
  isInForeground = false;
  jest.advanceTimersByTime(1500);
  expect(second.state.delivered).toEqual([{ id, ...film }]);
  second.tapToLaunch(id);

  const third = start();
  expect(await third.getInitialNotification()).toEqual({ id, ...film });
  expect(await third.getInitialNotification()).toBeNull();
  jest.useRealTimers();
});
