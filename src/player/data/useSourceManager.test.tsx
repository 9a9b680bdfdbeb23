/*
 * Checks how the source hook turns an asset into a source, an error or a text, and that late
 * answers don't replace newer ones. setUp renders the hook without an asset; the tests then show
 * assets to it or call getStream directly. Films with an address need no client, while the others
 * go through a mocked prepareStream whose answers the tests control.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DAY, HOUR } from '@/base/time/units';
import type { ContentDataClient } from '@/kit/clients/clientTypes';
import { ContentDataProvider } from '@/kit/clients/dataClients';
import type { Asset } from '@/kit/guards/asset';
import { KitHost } from '@/kit/testing/KitHost';
import { CastConnectionContext } from './castConnection';
import { useSourceManager } from './useSourceManager';

/**
 * In seconds, as assets carry their times, while HOUR and DAY are milliseconds; hence the
 * divisions by 1000 below.
 */
const EVENING = 1_709_668_800;
const asset = (details: object) => ({ id: 'a', type: 'movie', ...details }) as unknown as Asset;

/**
 * Without prepareStream there is no client, so an asset that needs one cannot be prepared.
 */
async function setUp(prepareStream?: unknown) {
  // The wrapper reads this object each time it is drawn, so a test can change it and then show an
  // asset to start casting.
  const cast = { isConnected: false };
  const client = prepareStream ? ({ prepareStream } as ContentDataClient) : undefined;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <KitHost>
      <ContentDataProvider client={client}>
        <CastConnectionContext value={cast.isConnected}>{children}</CastConnectionContext>
      </ContentDataProvider>
    </KitHost>
  );
  const props: { asset?: Asset; isEnabled?: boolean } = {};
  const hook = renderHook(
    (one: typeof props) => useSourceManager(one.asset, undefined, one.isEnabled),
    {
      wrapper,
      initialProps: props,
    },
  );
  await act(async () => {});
  return { cast, current: () => hook.result.current, show: hook.rerender };
}

test('a stream with an address is described by its asset', async () => {
  const { current, show } = await setUp();
  const film = asset({
    stream: 'https://tv.example/film',
    type: 'hls',
    title: 'Film',
    still: 'still.jpg',
    poster: 'poster.jpg',
    startsAt: EVENING,
    endsAt: EVENING + (23 * HOUR) / 1000,
  });
  await act(async () => show({ asset: film }));
  // The posters keep the order still, background, poster, and the missing background leaves no
  // gap. A span of 23 hours is within a day, so it counts as a programme and its times become
  // milliseconds.
  expect(current().source).toEqual({
    url: 'https://tv.example/film',
    mimeType: 'application/vnd.apple.mpegurl',
    posters: [{ url: 'still.jpg' }, { url: 'poster.jpg' }],
    metadata: {
      title: 'Film',
      description: '',
      programStart: EVENING * 1000,
      programEnd: EVENING * 1000 + 23 * HOUR,
    },
  });
  // Now the span is 25 hours, more than a day, so both times are left out.
  await act(async () => show({ asset: asset({ ...film, endsAt: EVENING + (DAY + HOUR) / 1000 }) }));
  expect(current().source?.metadata).toEqual({ title: 'Film', description: '' });
});

// A film is a known kind without a format of its own, so the format stays undefined; a kind that
// is not in the table is itself taken for the format.
test.each([
  ['movie', undefined],
  ['application/dash+xml', 'application/dash+xml'],
])('the format of a stream of the kind "%s"', async (type, mimeType) => {
  const { current } = await setUp();
  // getStream takes any asset, also while the hook shows none.
  const source = await current().getStream(asset({ stream: 'https://tv.example', type }));
  expect(source).toHaveProperty('mimeType', mimeType);
});

/**
 * The extra field shows that the details of a failure survive next to its code.
 */
const busy = Object.assign(new Error('maximum number of concurrent streams reached'), { limit: 2 });

// Each row holds the details of the asset, what the preparer rejects with, the error expected and
// the text that getStream gives. In the row of the unknown form the stream is an object, neither
// an address nor a function, so the preparer is never called.
test.each<[string, object, unknown, object, string]>([
  ['too many streams', {}, busy, { code: 'E08', limit: 2 }, busy.message],
  [
    'a package is missing',
    {},
    { message: 'PRODUCTS_MISMATCH_BLOCKED', status: 403 },
    { code: 'E21', message: 'PRODUCTS_MISMATCH_BLOCKED' },
    'PRODUCTS_MISMATCH_BLOCKED',
  ],
  ['another failure', {}, new Error('down'), { code: 'F00', message: 'down' }, 'down'],
  ['one with a code', {}, { message: 'down', code: 'X1' }, { code: 'X1', message: 'down' }, 'down'],
  [
    'a stream of an unknown form',
    { stream: { url: 'https://tv.example' } },
    undefined,
    { name: 'SOURCE_TYPE_EXCEPTION', message: '' },
    '',
  ],
])('%s', async (_name, details, failure, error, message) => {
  const { current, show } = await setUp(() => Promise.reject(failure));
  await act(async () => show({ asset: asset(details) }));
  expect(current().source).toBeUndefined();
  expect(current().sourceError).toMatchObject(error);
  // With no argument getStream resolves the shown asset once more, and it answers with the text of
  // the failure and does not reject.
  expect(await current().getStream()).toBe(message);
});

test('without an asset or a client the text says so', async () => {
  const { current } = await setUp();
  expect(await current().getStream()).toMatch(/\(Code F00\) - No Asset$/);
  // This asset has no stream, so a preparer is looked up; that fails without a client and ends in
  // the same text as a missing asset.
  expect(await current().getStream(asset({}))).toMatch(/No Asset$/);
});

test('an answer that comes after the asset has changed is dropped, and so is the one before', async () => {
  // Holds the resolver of the latest request for each id, so a test chooses when and in which
  // order answers come.
  const answers = new Map<string, (stream: object) => void>();
  const answer = (id: string) => act(async () => answers.get(id)?.({ url: id }));
  const prepareStream = jest.fn(
    ({ id }: Asset) => new Promise<object>((resolve) => void answers.set(id, resolve)),
  );
  const { cast, current, show } = await setUp(prepareStream);
  const [first, second] = [
    asset({ id: 'first' }),
    asset({ id: 'second', editionId: 'e', stream: 'x' }),
  ];
  await act(async () => show({ asset: first }));
  await act(async () => show({ asset: second }));
  // The answers come in reverse order. The effect for the first asset has been cleaned up by then,
  // so its late answer is dropped.
  await answer('second');
  await answer('first');
  expect(current().source?.url).toBe('second');

  // Returning to the first asset asks again; until that answer is there, the source of the second
  // must not show.
  show({ asset: first });
  expect(current().source).toBeUndefined();
  await answer('first');
  expect(current().source?.url).toBe('first');
  expect(prepareStream).toHaveBeenLastCalledWith(first, 'first', false);

  // The asset stays the same, but a change of the player alone discards the source and prepares
  // the stream anew, this time with true.
  cast.isConnected = true;
  show({ asset: first });
  expect(current().source).toBeUndefined();
  expect(prepareStream).toHaveBeenLastCalledWith(first, 'first', true);

  // The request made for casting is still open; once the hook is disabled, its answer has no
  // effect.
  await act(async () => show({ asset: first, isEnabled: false }));
  await answer('first');
  expect(current().source).toBeUndefined();
});
