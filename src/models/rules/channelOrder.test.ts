import { orderByChannelMap } from './channelOrder';

test.each([
  [[], [1, 2, 3]],
  [
    [3, 9, 1],
    [3, 1, 2],
  ],
  [
    ['2', 2],
    [2, 1, 3],
  ],
])('the channel order %j', (order, expected) => {
  const channels = [1, 2, 3].map((channelId) => ({ channelId }));
  const ordered = orderByChannelMap(channels, order, ({ channelId }) => channelId);
  expect(ordered.map(({ channelId }) => channelId)).toEqual(expected);
});
