/*
 * Tests the path of styles from theme and caller to a wrapped component, the cache behind it, and
 * media entries that follow the window. A small component records the props it gets at each draw,
 * and `stylesFor` draws it under a given theme and returns the latest record. Several tests
 * compare by identity, since equal but new styles would defeat the cache.
 */
import { act, render } from '@testing-library/react-native';
import { createRef, type Ref } from 'react';
import { Dimensions, View, type ViewInstance } from 'react-native';
import { View as ZindarsView } from '../primitives/View';
import { getMargins } from './boxStyles';
import type { KitTheme, StyleMap } from './kitTheme';
import { KitThemeProvider, ThemeContext } from './ThemeContext';
import { createThemeCache } from './themeCache';
import { type ThemedProps, withTheme } from './withTheme';

/**
 * Grows through the whole run and is never cleared, so only the last entry is meaningful.
 */
const received: ThemedProps[] = [];

function Meter(props: ThemedProps & { ref?: Ref<ViewInstance> }) {
  received.push(props);
  return <View ref={props.ref} />;
}

const ThemedMeter = withTheme(Meter, 'Meter');

function stylesFor(
  theme: KitTheme | undefined,
  styles?: StyleMap | StyleMap[],
): StyleMap | undefined {
  render(
    <ThemeContext value={{ theme, setTheme: () => {} }}>
      <ThemedMeter styles={styles} />
    </ThemeContext>,
  );
  return received.at(-1)?.styles;
}

const themed: KitTheme = { components: { Meter: { track: { height: 4 } } } };

// With theme slots present, they decide which slots exist: `extra` is dropped in 'both', and the
// caller's `track` comes after the theme's so that it wins. In a list of maps, a later map
// replaces a slot whole: `width: 1` is lost, and the remaining list is flattened to height 2 and
// top 3.
test.each<[string, KitTheme | undefined, StyleMap | StyleMap[] | undefined, StyleMap | undefined]>([
  ['neither', {}, undefined, undefined],
  ['no theme yet', undefined, { track: { height: 8 } }, { track: { height: 8 } }],
  ['the theme only', themed, undefined, { track: { height: 4 } }],
  [
    'both',
    themed,
    { track: { height: 8 }, extra: { width: 2 } },
    { track: [{ height: 4 }, { height: 8 }] },
  ],
  [
    'a list of maps',
    {},
    [{ track: { height: 1, width: 1 } }, { track: [{ height: 2 }, { top: 3 }] }],
    { track: { height: 2, top: 3 } },
  ],
])('styles from %s', (_case, theme, input, expected) => {
  expect(stylesFor(theme, input)).toEqual(expected);
});

test('equal inputs get the identical styles until the theme changes', () => {
  const first = stylesFor(themed, { track: { height: 8 } });
  expect(stylesFor(themed, { track: { height: 8 } })).toBe(first);
  // The copy has equal content but is another object, and the cache goes by the identity of the
  // theme.
  expect(stylesFor({ ...themed }, { track: { height: 8 } })).not.toBe(first);
});

test('the cache of a theme drops what was unused for longest', () => {
  const cached = createThemeCache<object>(2);
  const a = cached(themed, 'a', () => ({}));
  const b = cached(themed, 'b', () => ({}));
  // Reading 'a' makes it the newest, so the order is now b, a. Adding 'c' exceeds the limit of 2
  // and drops 'b'; 'a' is still the same object, while 'b' has to be made anew.
  expect(cached(themed, 'a', () => ({}))).toBe(a);
  cached(themed, 'c', () => ({}));
  expect(cached(themed, 'a', () => ({}))).toBe(a);
  expect(cached(themed, 'b', () => ({}))).not.toBe(b);
});

test('the wrapper hands on the reference handle and refuses an empty namespace when drawn', () => {
  const ref = createRef<ViewInstance>();
  render(<ThemedMeter {...{ ref }} />);
  expect(ref.current).not.toBeNull();
  expect(ThemedMeter.displayName).toBe('withTheme(Meter+Meter)');

  // Wrapping with an empty namespace succeeds; the error comes only when the result is drawn.
  const Nameless = withTheme(Meter, '');
  // React reports errors thrown while drawing through `console.error`, which would clutter the
  // output of a passing test.
  const silence = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<Nameless />)).toThrow(/^Theme namespace is missing for /);
  silence.mockRestore();
});

test('media entries follow the width of the window', () => {
  const screenSize = Dimensions.get('screen');
  // Changes the width alone and runs in `act`, so components that listen for the new size are
  // drawn again before the next check.
  const resize = (width: number) =>
    act(() =>
      Dimensions.set({ window: { ...Dimensions.get('window'), width }, screen: screenSize }),
    );

  // Set before the first draw, so the page starts in the narrowest range; 1000 and 1700 then move
  // the same mounted page through the wider ones.
  resize(700);
  const { getByTestId } = render(
    <KitThemeProvider>
      <ZindarsView testID="page" style={[getMargins(), { top: 1 }]} />
    </KitThemeProvider>,
  );
  const page = () => getByTestId('page');
  expect(page()).toHaveStyle({ marginLeft: 20, top: 1 });
  resize(1000);
  expect(page()).toHaveStyle({ marginLeft: 32 });
  resize(1700);
  expect(page()).toHaveStyle({ marginLeft: '4%' });
});
