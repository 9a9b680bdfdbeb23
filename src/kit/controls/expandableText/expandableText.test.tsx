/*
 * Checks how an expandable text finds out that its limit hides something, and what its toggle then
 * does. The `measure` of the native text is replaced by one that counts words, and fake timers
 * hold back the frames in which it is called. The usual course is to draw, let both measurements
 * run and read the limit last drawn with.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type Ref } from 'react';
import { Text } from 'react-native';
import '@/platform/testing';
import { KitExpandableText } from './KitExpandableText';
import type { TextView } from './useMeasuredText';

const LINE = 20;

// Tests lay nothing out: a text has as many lines as words, unless it is cut.
const { prototype } = Text as unknown as { prototype: { measure: jest.Mock } };

const getShown = () => screen.getByTestId('text');

beforeEach(() => {
  jest.useFakeTimers();
  // Five words report 20 * 5 = 100 with a limit of 0 and 20 * 3 = 60 with a limit of 3; that
  // difference is what calls for a toggle.
  prototype.measure.mockImplementation((report) => {
    const { children, numberOfLines } = getShown().props;
    const lines = String(children).split(' ').length;
    report(0, 0, 100, LINE * Math.min(lines, numberOfLines || lines));
  });
});
afterEach(() => jest.useRealTimers());

const draw = (text: string, ref?: Ref<TextView>) => (
  <KitExpandableText ref={ref} testID="text" numberOfLines={3}>
    {text}
  </KitExpandableText>
);
/**
 * Two turns, as the whole height must be stored and drawn before the frame for the cut one is
 * asked for; a single run covers only what is pending at its start.
 */
const measure = () => {
  act(() => jest.runOnlyPendingTimers());
  act(() => jest.runOnlyPendingTimers());
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getLimit = () => getShown().props.numberOfLines;

test('a long text is cut after it was measured, and opens', () => {
  render(draw('one two three four five'));
  expect(getLimit()).toBe(0);
  measure();
  expect(getLimit()).toBe(3);
  press('Read more');
  expect(getLimit()).toBe(0);
  press('Show less');
  expect(getLimit()).toBe(3);
});

test('another text is measured anew', () => {
  render(draw('one two'));
  measure();
  press('Read more');
  // Both heights are 40, so the limit stays although the text counts as expanded. That choice
  // outlives the change of text: the longer one comes up whole.
  expect(getLimit()).toBe(3);
  screen.rerender(draw('one two three four five'));
  measure();
  expect(getLimit()).toBe(0);
  screen.rerender(draw('one two'));
  measure();
  expect(getLimit()).toBe(3);
});

test('a text on a covered page is measured when it is seen again', () => {
  const { measure: measureText } = prototype;
  const measureShown = measureText.getMockImplementation();
  // Without a height nothing is stored, and no further frame is asked for until a layout event
  // reports one.
  measureText.mockImplementation((report) => report(0, 0, 0, 0));
  render(draw('one two three four five'));
  measure();
  measureText.mockImplementation(measureShown);
  fireEvent(getShown(), 'layout', { nativeEvent: { layout: { height: LINE } } });
  measure();
  expect(getLimit()).toBe(3);
  press('Read more');
  expect(getLimit()).toBe(0);
});

test('a reference reaches the text, and a text that goes while measured is left alone', () => {
  const ref = createRef<TextView>();
  const { unmount } = render(draw('text', ref));
  expect(ref.current).toHaveProperty('measure');
  unmount();
  act(() => jest.runAllTimers());
  expect(ref.current).toBeNull();
});
