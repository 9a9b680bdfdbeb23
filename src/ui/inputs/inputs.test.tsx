/*
 * Renders the input components and checks what their callers are told, and what the tree shows,
 * after presses and text changes. Where a changed prop matters, the same tree is drawn again
 * through `rerender`, so the component's state survives and its reaction to the new prop is what
 * gets tested.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CancelableTextInput } from './CancelableTextInput';
import { Checkbox } from './Checkbox';
import { OptionsSelectBox } from './OptionsSelectBox';
import { PasswordInput } from './PasswordInput';
import { SearchBox } from './SearchBox';

// Two presses report true and then false while `checked` keeps its default, so the state must live
// in the box. The later render with `checked` has to win over it.
test('a check box keeps its own state and follows a new one', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Checkbox onPress={onPress} />);
  // A function, so that each use looks the box up in the tree as it stands then.
  const box = () => screen.getByRole('checkbox');
  fireEvent.press(box());
  fireEvent.press(box());
  expect(onPress.mock.calls).toEqual([[true], [false]]);
  expect(box()).not.toBeChecked();
  rerender(<Checkbox checked onPress={onPress} />);
  expect(box()).toBeChecked();
});

test('a password is shown only by the eye or by the caller', () => {
  const onSecureIconPress = jest.fn();
  const props = { placeholder: 'Password', onSecureIconPress };
  // Callers in plain JavaScript may still try.
  const { rerender } = render(<PasswordInput {...props} {...{ secureTextEntry: false }} />);
  const isHidden = () => screen.getByPlaceholderText('Password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByTestId('password_eye_icon'));
  expect(isHidden()).toBe(false);
  expect(onSecureIconPress).toHaveBeenCalledWith(true);

  // From here on the eye is gone, so visibility can come from the caller alone. Dropping
  // `showPassword` returns it to its default of false, which must hide the text again.
  rerender(<PasswordInput {...props} showPassword showSecureIcon={false} />);
  expect(isHidden()).toBe(false);
  rerender(<PasswordInput {...props} showSecureIcon={false} />);
  expect(isHidden()).toBe(true);
  expect(screen.queryByTestId('password_eye_icon')).toBeNull();
});

test('the clear icon hands over the text field', () => {
  const onCancel = jest.fn();
  const { rerender } = render(<CancelableTextInput placeholder="Find" onCancel={onCancel} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<CancelableTextInput placeholder="Find" onCancel={onCancel} displayCancelIcon />);
  fireEvent.press(screen.getByRole('button'));
  // A `clear` function tells the field apart from null or a press event.
  expect(onCancel).toHaveBeenCalledWith(expect.objectContaining({ clear: expect.any(Function) }));
});

test('deleting the last letter ends a search', () => {
  const handlers = { onSearch: jest.fn(), onSearchCancel: jest.fn() };
  render(<SearchBox value="a" {...handlers} />);
  fireEvent.changeText(screen.getByTestId('search_input'), 'ab');
  expect(handlers.onSearch).toHaveBeenCalledWith('ab', expect.anything());
  // `value` stays "a" because the test never feeds edits back, so the icon is still there to press
  // after the empty text.
  fireEvent.changeText(screen.getByTestId('search_input'), '');
  fireEvent.press(screen.getByRole('button'));
  // The first call comes from the emptied text and carries the field, the second from the icon and
  // carries no argument.
  expect(handlers.onSearchCancel.mock.calls).toEqual([[expect.anything()], []]);
});

test('one option is chosen, another can be', () => {
  const onChange = jest.fn();
  const items = [
    { id: 'sk', label: 'Slovak' },
    { id: 'cs', label: 'Czech' },
  ];
  render(<OptionsSelectBox heading="LANGUAGE" items={items} selected="sk" onChange={onChange} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Slovak');
  // The label has no handler of its own; the press is taken by the row around it.
  fireEvent.press(screen.getByText('Czech'));
  expect(onChange).toHaveBeenCalledWith('cs');
});
