import '@/platform/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Image, type ImageProps } from './Image';
import { isSvgUrl, parseImgUrl, splitUrlAtQueryParams } from './imageUrl';

const mockDraws: unknown[] = [];

jest.mock('expo-image', () => {
  const { View } = jest.requireActual('react-native');
  return {
    Image: (props: { source: unknown }) => {
      mockDraws.push(props.source);
      return <View {...props} testID="picture" />;
    },
  };
});

const draw = (props: ImageProps) => (
  <Image fallbackImage={() => <Text>no picture</Text>} {...props} />
);
const fail = () => fireEvent(screen.getByTestId('picture'), 'error', {});
const hasFallback = () => screen.queryByText('no picture') !== null;

test('a failed picture is covered until another address comes', () => {
  const onError = jest.fn();
  render(draw({ source: 'a.jpg', onError }));
  expect(hasFallback()).toBe(false);

  fail();
  expect(onError.mock.calls).toEqual([[]]);
  expect(hasFallback()).toBe(true);

  screen.rerender(draw({ source: { uri: 'a.jpg' }, onError }));
  expect(hasFallback()).toBe(true);
  screen.rerender(draw({ source: { uri: 'b.jpg' }, onError }));
  expect(hasFallback()).toBe(false);
});

test.each<[ImageProps['source'], boolean, boolean]>([
  [undefined, false, true],
  ['', false, true],
  [undefined, true, false],
  ['a.jpg', false, false],
  [7, false, false],
])('source %p with noFallback %p: fallback %p', (source, noFallback, isShown) => {
  render(draw({ source, noFallback, children: <Text>badge</Text> }));
  expect(hasFallback()).toBe(isShown);
  expect(screen.getByText('badge')).toBeTruthy();
});

test('a drawing has no badge and always a fallback', () => {
  render(draw({ source: { uri: 'a.svg' }, noFallback: true, children: <Text>badge</Text> }));
  expect(screen.queryByText('badge')).toBeNull();
  fail();
  expect(hasFallback()).toBe(true);
});

test('a new record with the same address asks for nothing anew', () => {
  const fallbackImage = () => null;
  render(<Image source={{ uri: 'a.jpg' }} fallbackImage={fallbackImage} />);
  const drawn = mockDraws.length;
  screen.rerender(<Image source={{ uri: 'a.jpg' }} fallbackImage={fallbackImage} />);
  expect(mockDraws).toHaveLength(drawn);
});

test.each([
  [
    'img.jpg?w=300&h=200&q=80&x=1',
    { src: 'img.jpg?x=1', width: '300', height: '200', quality: '80' },
  ],
  ['img.jpg', { src: 'img.jpg?', width: null, height: null, quality: null }],
  [
    { uri: 'img.jpg?w=10&w=20&t=a%20b' },
    { src: 'img.jpg?t=a+b', width: '10', height: null, quality: null },
  ],
  [null, { src: undefined, width: null, height: null, quality: null }],
])('parseImgUrl(%p)', (source, expected) => {
  expect(parseImgUrl(source)).toEqual(expected);
});

test('image addresses', () => {
  expect(splitUrlAtQueryParams('a&b?c=1')).toEqual(['a&b?c=1']);
  expect(splitUrlAtQueryParams('a?b?c')).toEqual(['a', 'b?c']);
  expect(['a.svg', { uri: 'a.svg' }, 'a.SVG', 'a.svg?v=2', undefined].map(isSvgUrl)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
