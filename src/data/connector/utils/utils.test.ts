/*
 * Pins down what the connector's small helpers promise: the exact URL and filter texts they build,
 * the claims read out of a token, and how the item cache and the shared requests behave. Each test
 * calls the real helper with plain values; no network and no mocks are involved. Expected texts
 * are compared whole, so a change in parameter order or escaping fails here too.
 */
import { DataCache } from './dataCache';
import { makeEpgFilter, quoteFilterText } from './filters';
import { parseToken } from './parseToken';
import { makeTolvaUrlBuilder } from './query';
import { SharedRequests } from './sharedRequests';

/**
 * Only the middle of the three parts carries data. Node's base64url leaves out padding, so the
 * parser has to cope without it.
 */
const encodeToken = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;

test('writes one query value for each key, whatever the value holds', () => {
  const build = makeTolvaUrlBuilder('https://tv.example/api');
  const url = build(
    '/x',
    { text: 'a b&c=d#e', list: [1, 2], flag: false, unset: undefined, none: null, empty: '' },
    'SK',
  );
  // Undefined drops the key, while null, false and an empty text are still written. The list
  // becomes `1,2` with its comma escaped, and the third argument ends up as `lang`.
  expect(url).toBe(
    'https://tv.example/api/x?text=a%20b%26c%3Dd%23e&list=1%2C2&flag=false&none=null&empty=&lang=SK',
  );
  expect(Object.fromEntries(new URL(url).searchParams)).toMatchObject({
    text: 'a b&c=d#e',
    list: '1,2',
    lang: 'SK',
  });
  expect(build('/x', { unset: undefined })).toBe('https://tv.example/api/x');
  expect(build('/x', undefined, 'CZ')).toBe('https://tv.example/api/x?lang=CZ');
});

test('keeps quoted text inside its quotes', () => {
  expect(quoteFilterText('The "Big" \\ Question')).toBe('"The \\"Big\\" \\\\ Question"');
});

test('selects the programmes of a window by their edges', () => {
  // The window's start is compared with the end time and its end with the start time, so a
  // programme that began at 07:30 and runs until 08:15 is selected as well.
  expect(makeEpgFilter({ channelIds: [1, 2], from: 1709625600000, to: 1709629200000 })).toBe(
    'channel.id=in=(1,2);endTime=ge=2024-03-05T08:00:00.000Z;startTime=le=2024-03-05T09:00:00.000Z',
  );
  expect(makeEpgFilter({})).toBe('');
});

test('reads tokens in URL form, with letters beyond ASCII and without padding', () => {
  const claims = { clientId: 7, name: 'Žofia ÿÿ>>??' };
  expect(parseToken(encodeToken(claims))).toEqual(claims);
  expect(parseToken(`a.${Buffer.from('no json').toString('base64url')}.b`)).toBeUndefined();
  expect(() => parseToken('no token')).toThrow();
});

test('the item cache compares ids as text and keeps the newest item', () => {
  const cache = new DataCache<{ id: number | string; name: string }>(({ id }) => id);
  cache.addItems([
    { id: 5, name: 'old' },
    { id: '5', name: 'new' },
  ]);
  expect(cache.findItem(5)?.name).toBe('new');
  // A plain object used as the lookup table would answer this key with its prototype.
  expect(cache.findItem('__proto__')).toBeUndefined();
});

test('shares a request while it runs and starts a new one afterwards, also after a failure', async () => {
  const requests = new SharedRequests();
  let runs = 0;
  const start = async () => {
    // Counts real starts: the two failing calls share run 1, then both new calls for `a` share run
    // 2 and `b` gets run 3.
    runs += 1;
    if (runs === 1) throw new Error('lost');
    return runs;
  };
  const first = [requests.run('a', start), requests.run('a', start)];
  await expect(first[0]).rejects.toThrow('lost');
  await expect(first[1]).rejects.toThrow('lost');
  expect(
    await Promise.all([
      requests.run('a', start),
      requests.run('a', start),
      requests.run('b', start),
    ]),
  ).toEqual([2, 2, 3]);
});
