/*
 * Checks how buttons, links and icons treat presses and styles, through what is rendered and not
 * through their internals. The button cases find their element by test id and read the flattened
 * style, so they hold for whatever mix of style arrays is used inside.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Icon } from '../icon/Icon';
import { Button } from './Button';
import { Link } from './Link';

/**
 * Takes the last child of the button's host element, so the lookup depends on the caret being
 * drawn last.
 */
const caret = () => screen.getByTestId('button').children.at(-1) as never;

test('a disabled dropdown button takes no presses, not even on its caret', () => {
  const onPress = jest.fn();
  const draw = (isDisabled: boolean) => (
    <Button testID="button" title="All" onPress={onPress} isDropdown isDisabled={isDisabled} />
  );
  const { rerender } = render(draw(true));
  fireEvent.press(screen.getByTestId('button'));
  // fireEvent searches upwards from the pressed element for a handler, so a caret with a handler
  // of its own would show up here.
  fireEvent.press(caret());
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('button')).toHaveStyle({ opacity: 0.5 });

  rerender(draw(false));
  fireEvent.press(caret());
  // No call came from the disabled button, so the single one belongs to the caret press just
  // before.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an imported style replaces the frame whole', () => {
  render(
    <Button
      testID="button"
      isDisabled
      importedStyle={{ height: 20 }}
      style={{ button: { margin: 5 } }}
    />,
  );
  expect(screen.getByTestId('button')).toHaveStyle({ height: 20 });
  // The first test shows that isDisabled brings this opacity; here it must stay away although the
  // button is disabled.
  expect(screen.getByTestId('button')).not.toHaveStyle({ opacity: 0.5 });
  expect(screen.getByTestId('button')).not.toHaveStyle({ margin: 5 });
});

test('only a plain style record reaches the label of a link', () => {
  const green = { color: 'green', fontSize: 30 };
  const { rerender } = render(<Link label="More" style={green} />);
  expect(screen.getByText('More')).toHaveStyle(green);
  rerender(<Link label="More" style={[green]} />);
  expect(screen.getByText('More')).not.toHaveStyle({ color: 'green' });
  // The link has no onPress, and pressing it must not throw.
  fireEvent.press(screen.getByText('More'));
});

test('an icon without a picture keeps its place, and a pressable one has a name', () => {
  const onPress = jest.fn();
  render(
    <>
      <Icon name="no such icon" testID="unknown" />
      <Icon name="player_pause" onPress={onPress} style={{ width: 29 }} />
    </>,
  );
  expect(screen.getByTestId('unknown')).toHaveStyle({ width: 32, height: 32 });
  const pause = screen.getByRole('button', { name: 'Pause' });
  // Width comes from the given style, while height stays at the 32 that the unknown icon shows as
  // well.
  expect(pause).toHaveStyle({ width: 29, height: 32 });
  fireEvent.press(pause);
  expect(onPress).toHaveBeenCalledTimes(1);
});
