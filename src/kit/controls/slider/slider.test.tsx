import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/platform/testing';
import { TvSlider, type TvSliderProps } from './TvSlider';
import { stepifyValue } from './values';

test.each([
  ['halfway goes up', 12.5, 5, 0, 100, 15],
  ['also below zero', -2.5, 1, -10, 10, -2],
  ['the grid starts at the minimum', 14, 3, 10, 20, 13],
  ['the maximum may lie beside the grid', 20, 3, 10, 20, 19],
  ['outside', 140, 5, 0, 100, 100],
  ['no grid', 140, 0, 0, 100, 140],
])('allowed values: %s', (_name, value, step, min, max, expected) => {
  expect(stepifyValue(value, step, min, max)).toBe(expected);
});

function show(inputs: TvSliderProps) {
  const heard: [string, number][] = [];
  const hear = (name: string) => (value: number) => heard.push([name, value]);
  const draw = (more: TvSliderProps) => (
    <TvSlider
      onSlidingStart={hear('start')}
      onValueChange={hear('change')}
      onSlidingComplete={hear('complete')}
      {...more}
    />
  );
  render(draw(inputs));
  return { heard, redraw: (more: TvSliderProps) => screen.rerender(draw(more)) };
}

const getThumb = () => screen.getByRole('button', { name: /\d/ });

describe('TvSlider', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('two presses on the thumb begin and end a change by the buttons', () => {
    const { heard } = show({ maximumValue: 100, step: 5, value: 95 });
    fireEvent(getThumb(), 'focus');
    fireEvent.press(getThumb());
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByText('+'));
    fireEvent.press(screen.getByText('+'));
    fireEvent.press(screen.getByText('-'));
    fireEvent.press(getThumb());
    expect(screen.queryByText('+')).toBeNull();
    expect(heard).toEqual([
      ['start', 95],
      ['change', 100],
      ['change', 100],
      ['change', 95],
      ['complete', 95],
    ]);
  });

  test('a press without the focus ends by itself', () => {
    const { heard } = show({ value: 0.5 });
    fireEvent.press(getThumb());
    expect(screen.getByText('+')).toBeTruthy();
    act(() => jest.advanceTimersByTime(100));
    expect(screen.queryByText('+')).toBeNull();
    expect(heard).toEqual([
      ['start', 0.5],
      ['complete', 0.5],
    ]);
  });

  test('follows its inputs, and tells only what a bound has changed', () => {
    const { heard, redraw } = show({ maximumValue: 100, step: 5, value: 33 });
    expect(getThumb()).toHaveStyle({ left: '33%' });
    redraw({ maximumValue: 100, step: 5, value: 42 });
    expect(getThumb()).toHaveStyle({ left: '40%' });
    expect(heard).toEqual([]);
    redraw({ maximumValue: 10, step: 5, value: 42 });
    expect(getThumb()).toHaveStyle({ left: '100%' });
    expect(heard).toEqual([['change', 10]]);
  });
});
