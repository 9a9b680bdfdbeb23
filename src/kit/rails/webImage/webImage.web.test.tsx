/*
 * Draws the picture into a real document and checks the attributes that browsers read, the change
 * between waiting, loaded and failed, and the order of the click handlers. Calls of `draw` within
 * one case go to the same root, so the component keeps its state and just its props change.
 */
import { act, type ComponentProps, type ReactNode } from 'react';
import { Text } from 'react-native';

// Read while the module loads.
Object.assign(window, { devicePixelRatio: 2, IS_REACT_ACT_ENVIRONMENT: true });
/**
 * Loaded by `require`, because imports are hoisted and would run before the assignment above. With
 * a pixel ratio of 2 a width of 300 gives the hint of 150 expected below.
 */
const { ImageWithFallback } =
  require('./ImageWithFallback') as typeof import('./ImageWithFallback');

interface Root {
  render: (content: ReactNode) => void;
  unmount: () => void;
}
const { createRoot } = require('react-dom/client') as {
  createRoot: (element: HTMLElement | null) => Root;
};

let root: Root;
beforeEach(() => {
  document.body.innerHTML = '<div id="root"></div>';
  root = createRoot(document.getElementById('root'));
});
// Unmounted inside `act`, so that effects are cleaned up before the next case replaces the
// document.
afterEach(() => act(() => root.unmount()));

const draw = (props: ComponentProps<typeof ImageWithFallback>) =>
  act(() =>
    root.render(<ImageWithFallback fallbackImage={() => <Text>no picture</Text>} {...props} />),
  );
const findPicture = () => document.querySelector('img');
/**
 * The event is dispatched by hand, so the outcome does not hang on a real request.
 */
const fail = () => act(() => findPicture()?.dispatchEvent(new Event('error')));
const hasFallback = () => document.body.textContent?.includes('no picture');
/**
 * Waiting shows only in the background of the outer box, so the colour here must equal `darker1`
 * of the theme.
 */
const isWaiting = () => {
  const box = document.getElementById('root')?.firstElementChild as HTMLElement;
  return getComputedStyle(box).backgroundColor === 'rgb(26, 26, 26)';
};

// Rows hold the source, the expected `sizes` and the first entry of `srcset`. The embedded picture
// has neither hint nor other sizes.
test.each([
  ['a.jpg?w=300&q=80&x=1', '(min-width: 150px) 150px, 100vw', 'a.jpg?x=1&w=160&q=80 160w'],
  // A poster, which is asked for by its height.
  ['a.jpg?h=200', '(min-width: 100px) 100px, 100vw', 'a.jpg?&w=160&q=75 160w'],
  ['a.jpg', '100vw', 'a.jpg?&w=160&q=75 160w'],
  ['data:image/png;base64,AAAA', '', ''],
])('browsers choose the size of %s', (source, sizes, firstSize) => {
  draw({ source });
  // An "auto" that may stand in front of the sizes is cut off before comparing.
  expect(findPicture()?.sizes.replace('auto, ', '')).toBe(sizes);
  expect(findPicture()?.srcset.split(', ')[0]).toBe(firstSize);
  expect(findPicture()?.getAttribute('src')).toBe(source);
});

test('a failed picture is replaced until another address comes, and never one that must stay hidden', () => {
  draw({ source: 'a.jpg' });
  expect([hasFallback(), isWaiting()]).toEqual([false, true]);
  fail();
  expect([hasFallback(), isWaiting()]).toEqual([true, false]);
  // The same component now gets another address. The failure is remembered for "a.jpg" and so no
  // longer applies.
  draw({ source: 'b.jpg' });
  expect([hasFallback(), isWaiting()]).toEqual([false, true]);
  act(() => findPicture()?.dispatchEvent(new Event('load')));
  expect(isWaiting()).toBe(false);

  draw({ source: 'c.jpg', noFallback: true });
  fail();
  // After a failure with `noFallback` both the picture and its replacement are gone, and the box
  // keeps its waiting background.
  expect([hasFallback(), findPicture(), isWaiting()]).toEqual([false, null, true]);
  // No source at all leads straight to the fallback, without any event.
  draw({ source: undefined });
  expect(hasFallback()).toBe(true);
});

test('a click reaches both of its handlers', () => {
  const calls: string[] = [];
  draw({
    source: 'a.jpg',
    onClick: () => calls.push('click'),
    onPress: () => calls.push('press'),
  });
  act(() => findPicture()?.click());
  expect(calls).toEqual(['press', 'click']);
});
