/*
 * Renders the button, the field and the double row, and checks what a viewer would meet: colours,
 * texts and their order. The pairing helpers behind DoubleRow are also called directly, as their
 * keys don't show on screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { DoubleRow } from './doubleRow/DoubleRow';
import { highlightAndPairUpData, pairUpData } from './doubleRow/pairs';
import { Input } from './Input';
import { KitButton } from './KitButton';

test('a chosen button with the focus keeps the ground of a chosen one', () => {
  const heard: string[] = [];
  const button = (isActive: boolean) => (
    <KitButton
      title="Season 1"
      color="#ff0000"
      isActive={isActive}
      onFocus={() => heard.push('focus')}
      onBlur={() => heard.push('blur')}
    />
  );
  render(button(false));
  // Read through a function, because each event or rerender brings new props.
  const getStyle = () => StyleSheet.flatten(screen.getByRole('button').props.style);
  expect(getStyle()).toMatchObject({ backgroundColor: 'transparent', borderColor: '#ff0000' });
  fireEvent(screen.getByRole('button'), 'focus');
  expect(getStyle()).toMatchObject({ backgroundColor: '#ff0000' });
  // A rerender keeps the component's state, so the button still has the focus here while isActive
  // turns true. The ground changes to that of a chosen button and the label stays white.
  screen.rerender(button(true));
  expect(getStyle()).toMatchObject({ backgroundColor: 'rgba(100,100,170, 0.5)' });
  expect(screen.getByText('Season 1')).toHaveStyle({ color: 'white' });
  fireEvent(screen.getByRole('button'), 'blur');
  expect(screen.getByText('Season 1')).toHaveStyle({ color: '#ff0000' });
  expect(heard).toEqual(['focus', 'blur']);
});

test('the switch of a field hides and shows its text, whatever the caller says later', () => {
  const field = (isHidden: boolean) => (
    <Input
      value="secret"
      secureTextEntry={isHidden}
      renderVisibilitySwitch={(hidden) => <Text>{hidden ? 'Show' : 'Hide'}</Text>}
    />
  );
  render(field(true));
  const isHidden = () => screen.getByDisplayValue('secret').props.secureTextEntry;
  // The field was mounted as hidden; the new prop must not uncover the text. Only the press below
  // does.
  screen.rerender(field(false));
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByText('Show'));
  expect(isHidden()).toBe(false);
  expect(screen.getByText('Hide')).toBeTruthy();
});

describe('DoubleRow', () => {
  const items = ['a', 'b', 'c', 'd', 'e'].map((key) => ({ key }));
  const renderItem = ({ item, index }: { item: { key: string }; index: number }) => (
    <Text>{`${item.key}${index}`}</Text>
  );
  // The pattern matches any text that isn't empty, so the result lists the drawn texts in tree
  // order.
  const getTexts = () => screen.getAllByText(/./).map(({ props }) => props.children);

  // Numbers are places in the data, not on the screen. Lines of their own take every other item,
  // so the first holds 0, 2 and 4 and the second 1 and 3. A highlight is drawn instead of item 0,
  // and the others keep their numbers.
  test.each([
    ['columns', {}, ['a0', 'b1', 'c2', 'd3', 'e4']],
    ['lines', { independentScrolling: true }, ['a0', 'c1', 'e2', 'b0', 'd1']],
    [
      'a highlight',
      { renderHighlight: () => <Text>first</Text> },
      ['first', 'b1', 'c2', 'd3', 'e4'],
    ],
  ])('draws %s with the place of each item', (_, inputs, texts) => {
    render(<DoubleRow data={items} renderItem={renderItem} {...inputs} />);
    expect(getTexts()).toEqual(texts);
  });

  test('refuses a highlight among lines of their own', () => {
    // React also logs an error thrown while rendering; the mock keeps that out of the test's
    // output.
    const report = jest.spyOn(console, 'error').mockImplementation(() => {});
    const both = { independentScrolling: true, renderHighlight: () => null };
    expect(() => render(<DoubleRow data={items} renderItem={renderItem} {...both} />)).toThrow(
      'DoubleRow cannot have highlight and independent scrolling at the same time',
    );
    report.mockRestore();
  });

  test('no two columns share a key', () => {
    // Simply joining the keys would give 'abc' for both 'a' + 'bc' and 'ab' + 'c'. The items
    // without a key must not collide either.
    const similar = [{ key: 'a' }, { key: 'bc' }, { key: 'ab' }, { key: 'c' }, {}, {}, {}, {}];
    for (const pairs of [pairUpData(similar), highlightAndPairUpData(similar)]) {
      expect(new Set(pairs.map(({ key }) => key)).size).toBe(pairs.length);
    }
    // Even without data there is one column, which leaves room for the highlight.
    expect(highlightAndPairUpData([])).toMatchObject([{ items: [undefined, undefined] }]);
  });
});
