/*
 * Checks the stepping of dates, the phone picker with its dialog and the television picker with
 * its arrows. The platform's date control is mocked and records its inputs, so a test plays the
 * user by calling the recorded callbacks. The television tests use fake timers because closing
 * hangs on delays, and a small parent with state because the picker does not keep its value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import i18next from 'i18next';
import { useState } from 'react';
import { fakes } from '@/platform/testing';
import { KitHost } from '../../testing/KitHost';
import { TIME_DIFFS } from './constants';
import { getDiffedDate } from './dates';
import { MobileDateTimePicker } from './MobileDateTimePicker';
import { TvDateTimePicker, type TvDateTimePickerProps } from './TvDateTimePicker';

/**
 * Jest lifts `jest.mock` above the declarations and lets its factory refer to this variable only
 * because the name begins with `mock`.
 */
const mockDialogs: { onChange: (date: Date) => void; onDismiss: () => void }[] = [];

jest.mock('@/platform/dateControl', () => ({
  isDateControlDialog: true,
  DateControl: (inputs: (typeof mockDialogs)[0]) => {
    // Each render adds an entry, so `at(-1)` is the latest one.
    mockDialogs.push(inputs);
    return null;
  },
}));

const { P_YEAR, M_YEAR, P_MONTH, M_MONTH, P_DAY, P_MINUTE } = TIME_DIFFS;

// Months count from 0. The first row starts at 31 January 2023, 20:00: one month on, `setMonth`
// runs over to 3 March, and `setDate(0)` falls back to 28 February.
test.each([
  ['a month without that day', [2023, 0, 31, 20], P_MONTH, [2023, 1, 28, 20]],
  ['back from such a day', [2024, 2, 31, 20], M_MONTH, [2024, 1, 29, 20]],
  ['a leap day', [2024, 1, 29, 20], P_YEAR, [2025, 1, 28, 20]],
  ['the last minutes of a year', [2023, 11, 31, 23, 59], P_MONTH, [2024, 0, 31, 23, 59]],
  ['the first minutes of a month', [2024, 0, 1, 0, 5], M_MONTH, [2023, 11, 1, 0, 5]],
  ['a year back', [2024, 5, 15], M_YEAR, [2023, 5, 15]],
  ['over midnight', [2024, 5, 30, 23, 59], P_MINUTE, [2024, 6, 1, 0, 0]],
  ['a day', [2024, 5, 30, 8], P_DAY, [2024, 6, 1, 8]],
] as const)('a step over %s', (_name, from, step, to) => {
  const toDate = ([year, month, ...rest]: readonly number[]) =>
    new Date(year as number, month as number, ...rest);
  expect(getDiffedDate(toDate(from), step)).toEqual(toDate(to));
});

test('on phones a press opens the dialog, and only a choice is told', () => {
  const onChange = jest.fn();
  // Has to be set before rendering, as the texts looked for below are written in the German way.
  fakes.locale.preferred = 'de-DE';
  const value = new Date(2024, 1, 29, 20, 15);
  render(
    <>
      <MobileDateTimePicker value={value} onChange={onChange} />
      <MobileDateTimePicker value={value} mode={MobileDateTimePicker.TIME} />
    </>,
  );
  expect(screen.getByText('20:15')).toBeTruthy();
  const open = () => fireEvent.press(screen.getByText('29.02.24'));
  open();
  act(() => mockDialogs.at(-1)?.onDismiss());
  expect(onChange).not.toHaveBeenCalled();
  open();
  // Two openings gave two entries, so nothing drew the dialog a further time in between.
  expect(mockDialogs).toHaveLength(2);
  const next = new Date(2024, 2, 1);
  act(() => mockDialogs.at(-1)?.onChange(next));
  expect(onChange.mock.calls).toEqual([[{ type: 'set' }, next]]);
});

/**
 * Feeds each new value back as a parent must. `inputs` are spread last and can replace even
 * `value` and `onChange`.
 */
function Sample(inputs: Partial<TvDateTimePickerProps>) {
  const [value, setValue] = useState(new Date(2024, 11, 20));
  return <TvDateTimePicker value={value} onChange={(_event, next) => setValue(next)} {...inputs} />;
}

describe('on televisions', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const getArrow = (label: string) => screen.getByRole('button', { name: label });

  test('arrows step within the bounds', () => {
    render(<Sample minimumDate={new Date(2024, 11, 19)} maximumDate={new Date(2024, 11, 31)} />);
    fireEvent.press(screen.getByText('20.12.24'));
    // A month on from 20 December is 20 January, past the maximum, so it stops at the 31st. A year
    // back from there lies before the minimum, so it stops at the 19th.
    fireEvent.press(getArrow('+M'));
    expect(screen.getByText('31.12.24')).toBeTruthy();
    fireEvent.press(getArrow('-Y'));
    expect(screen.getByText('19.12.24')).toBeTruthy();
  });

  test('an application may name the steps', () => {
    i18next.addResource('en', 'vebo-datetimepicker', '+M', 'Next month');
    render(<Sample />, { wrapper: KitHost });
    fireEvent.press(screen.getByText('20.12.24'));
    expect(getArrow('Next month')).toBeTruthy();
    // Resources are shared through the i18next instance, so the name is taken out again for the
    // test that follows.
    i18next.removeResourceBundle('en', 'vebo-datetimepicker');
  });

  test('it stays open while the focus is on an arrow or on its way to one', () => {
    const onBlur = jest.fn();
    render(<Sample onBlur={onBlur} />);
    fireEvent.press(screen.getByText('20.12.24'));
    expect(onBlur).toHaveBeenCalledTimes(1);
    const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

    fireEvent(getArrow('+D'), 'focus');
    pass(500);
    // Left at 0 ms, the close is due at 250. The focus reaches the next arrow at 100 and has
    // settled at 200, in time to cancel it.
    fireEvent(getArrow('+D'), 'blur');
    pass(100);
    fireEvent(getArrow('-D'), 'focus');
    pass(1000);
    expect(getArrow('-D')).toBeTruthy();

    // Too short on the last arrow to have settled there.
    fireEvent(getArrow('-D'), 'blur');
    fireEvent(getArrow('-M'), 'focus');
    pass(50);
    fireEvent(getArrow('-M'), 'blur');
    // The blur at 50 ms stopped the settling due at 100 and started the close anew, so it comes at
    // 300 ms, just when this wait ends.
    pass(250);
    expect(screen.queryByText('-D')).toBeNull();
  });
});
