/*
 * Checks how a switch behaves while its value is being saved, and that a settings row can be
 * pressed only when it has a handler. The switch tests keep each save pending by storing its
 * `resolve` and settle it by hand, which makes the time between press and answer observable.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LabeledSwitch } from './LabeledSwitch';
import { SectionListItem } from './sectionList';

function showSwitch(save: (value: boolean) => unknown) {
  const onValueChange = jest.fn(save);
  // `value` belongs to the parent, so a saved value shows up only through a rerender.
  const draw = (value: boolean) => (
    <LabeledSwitch label="Lock" value={value} onValueChange={onValueChange} testID="lock" />
  );
  const { rerender } = render(draw(false));
  return { onValueChange, setValue: (value: boolean) => rerender(draw(value)) };
}

const isOn = () => screen.getByTestId('lock').props.value;
const flip = () => fireEvent(screen.getByTestId('lock'), 'valueChange', !isOn());

test('a switch shows the new position while it is saved, then what was saved', async () => {
  const answers: (() => void)[] = [];
  const { onValueChange, setValue } = showSwitch(
    () => new Promise<void>((resolve) => answers.push(resolve)),
  );
  flip();
  expect(isOn()).toBe(true);
  await act(async () => answers[0]?.());
  // Not saved: the switch goes back, and the next press asks for the same again.
  expect(isOn()).toBe(false);
  flip();
  setValue(true);
  // The new value arrived before the answer did, so dropping the awaited position leaves the
  // switch on.
  await act(async () => answers[1]?.());
  expect(isOn()).toBe(true);
  expect(onValueChange.mock.calls).toEqual([[true], [true]]);
});

test('of two quick presses the last one counts', async () => {
  const answers: (() => void)[] = [];
  const { onValueChange } = showSwitch(() => new Promise<void>((resolve) => answers.push(resolve)));
  flip();
  flip();
  // Answers the first press only; the second is still pending and holds the switch at off.
  await act(async () => answers[0]?.());
  expect(onValueChange.mock.calls).toEqual([[true], [false]]);
  expect(isOn()).toBe(false);
});

test('a row without a press handler is a plain text', () => {
  const onPress = jest.fn();
  render(
    <>
      <SectionListItem title="Language" onPress={onPress} />
      <SectionListItem title="Version" />
    </>,
  );
  const rows = screen.getAllByRole('button');
  expect(rows).toHaveLength(1);
  fireEvent.press(screen.getByText('Language'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
