/*
 * Checks how `findSlot` shifts rows around a lifted one, and how `HeldRow` follows a pointer and
 * scrolls at the edge. Animation frames are queued and run by hand, so the scroll does not depend
 * on real time.
 */
import { HeldRow } from './heldRow';
import { findSlot } from './slots';

test.each([
  ['down', { from: 1, to: 3 }, [0, 3, 1, 2, 4]],
  ['up', { from: 3, to: 0 }, [1, 2, 3, 0, 4]],
  ['nowhere', { from: 2, to: 2 }, [0, 1, 2, 3, 4]],
])('rows make room for one that moves %s', (_, lift, slots) => {
  // From 1 to 3, rows 2 and 3 each move up one slot and row 1 takes slot 3.
  expect([0, 1, 2, 3, 4].map((index) => findSlot(index, lift))).toEqual(slots);
});

test('a row at the edge scrolls the list to its end and stops there', () => {
  const frames: FrameRequestCallback[] = [];
  const request = jest
    .spyOn(globalThis, 'requestAnimationFrame')
    .mockImplementation((frame) => frames.push(frame));
  const view = { offset: 0, size: 300 };
  const slots: number[] = [];
  let top = 0;
  const held = new HeldRow({
    top: 0,
    pageY: 100,
    rowHeight: 50,
    count: 20,
    view,
    scrollTo: () => {},
    moveRow: (next) => {
      top = next;
    },
    onSlot: (slot) => slots.push(slot),
  });
  held.follow(230);
  // The pointer went from 100 to 230, so the top is 130, or 2.6 rows, which gives slot 3.
  expect([frames.length, top, held.slot]).toEqual([0, 130, 3]);
  // Below the list: the row stays in view.
  held.follow(500);
  // A view of 300 less a row of 50 leaves 250 as the lowest top.
  expect(top).toBe(250);
  // The first frame began before the move.
  const start = performance.now() - 20;
  for (let count = 1; frames.length > 0; count += 1) frames.shift()?.(start + count * 16);
  // Twenty rows of 50 make 1000: the offset ends at 1000 - 300 = 700, the row at 1000 - 50 = 950.
  expect([view.offset, top, held.slot]).toEqual([700, 950, 19]);
  // The jump to 250 goes from slot 3 straight to 5; scrolling then reports every slot up to 19
  // once.
  expect(slots).toEqual([3, ...Array.from({ length: 15 }, (_, index) => index + 5)]);
  request.mockRestore();
});
