import { render, screen } from '@testing-library/react-native';
import { limitTextScale } from '.';

test('texts and fields drawn from now on are limited, unless they say otherwise', () => {
  limitTextScale(1.2);
  const { Text, TextInput } = require('react-native') as typeof import('react-native');
  render(
    <>
      <Text>plain</Text>
      <Text maxFontSizeMultiplier={3}>large</Text>
      <TextInput placeholder="field" />
    </>,
  );
  const fields = [
    screen.getByText('plain'),
    screen.getByText('large'),
    screen.getByPlaceholderText('field'),
  ];
  expect(fields.map(({ props }) => props.maxFontSizeMultiplier)).toEqual([1.2, 3, 1.2]);
  expect(TextInput.State.currentlyFocusedInput).toEqual(expect.any(Function));
});
