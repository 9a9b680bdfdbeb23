/*
 * Checks the fitting of pictures into their box and the order in which ThumbnailLoader asks, drops
 * and shows. The loader runs against a stub player whose answers stay open until the test gives
 * them, so wishes can be made while a request is under way.
 */
import type { PlayerThumbnail, PlayerTrack } from '../../core/types';
import { getThumbnailBox } from './boxSize';
import { ThumbnailLoader } from './thumbnailLoader';

// The loader's module imports expo-image, which is replaced here; the pictures used below have no
// url, so `prefetch` is not reached.
jest.mock('expo-image', () => ({ Image: { prefetch: jest.fn() } }));

const BOX = { width: 224, height: 224 };
const shape = (width?: number, height?: number) => ({ width, height }) as PlayerThumbnail;

// The last case has no size of its own and takes the video's 4:3 shape: 224 wide gives 168 high.
test.each([
  ['wide', shape(1280, 720), undefined, { width: 224, height: 126 }],
  ['tall', shape(720, 1280), undefined, { width: 126, height: 224 }],
  [
    'as the video',
    shape(),
    { width: 640, height: 480 } as PlayerTrack,
    { width: 224, height: 168 },
  ],
])('a %s picture fits its box', (_name, thumbnail, video, expected) => {
  expect(getThumbnailBox(BOX, thumbnail, video)).toEqual(expected);
});

function setUp() {
  const asked: number[] = [];
  const waiting: ((thumbnail: PlayerThumbnail | null) => void)[] = [];
  const shown: (PlayerThumbnail | null)[] = [];
  const player = {
    logger: { warn: jest.fn() },
    getThumbnails: ([position = 0]: number[]) => {
      asked.push(position);
      return new Promise<(PlayerThumbnail | null)[]>((resolve) => {
        waiting.push((thumbnail) => resolve([thumbnail]));
      });
    },
  };
  const loader = new ThumbnailLoader((thumbnail) => shown.push(thumbnail));
  // Answers the oldest open request, then waits one turn of the event loop, so that the loader's
  // awaits are through before anything is expected.
  const answer = async (thumbnail: PlayerThumbnail | null) => {
    waiting.shift()?.(thumbnail);
    await new Promise(setImmediate);
  };
  return { asked, shown, player, loader, answer };
}

/**
 * Spans ten units from `start`. With an image size given, includeImageSize returns it unchanged
 * and measures nothing.
 */
const picture = (start: number) => ({ start, end: start + 10, imageWidth: 1, imageHeight: 1 });

test('one request at a time; of ten wishes meanwhile only the last is loaded', async () => {
  const { asked, shown, player, loader, answer } = setUp();
  loader.request(player, 5);
  // Each wish replaces the one before while 5 is loading, so 90 is what remains.
  for (let position = 10; position < 100; position += 10) loader.request(player, position);
  expect(asked).toEqual([5]);
  await answer(picture(0));
  expect(asked).toEqual([5, 90]);
  await answer(picture(90));
  // 95 lies within the picture from 90 to 100 that is already shown, so nothing is asked.
  loader.request(player, 95);
  expect(asked).toEqual([5, 90]);
  expect(shown).toHaveLength(2);
});

test('a late answer is dropped, and a missing picture is no reason to end the others', async () => {
  const { shown, player, loader, answer } = setUp();
  loader.request(player, 5);
  // Cancelled with the request still open: its answer must not reach `shown`. The same loader
  // works again after `start`.
  loader.cancel();
  await answer(picture(0));
  expect(shown).toEqual([]);
  loader.start();
  loader.request(player, 5);
  await answer(null);
  loader.request(player, 25);
  await answer(picture(20));
  expect(shown).toEqual([null, picture(20)]);
});
