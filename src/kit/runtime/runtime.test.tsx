/*
 * Tests small runtime pieces: flags and sizes that depend on the build, the registers, the size of
 * an icon, the margin in a button and the report of a refused link. The tests of flags and sizes
 * load a fresh copy of the module for each platform, with faked values beneath it. The others use
 * the modules imported at the top.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { links } from '@/platform/links';
import type * as BuildValues from './buildValues';
import type * as Flags from './flags';
import { IconComponent, type IconComponentProps } from './IconComponent';
import { useOpenURL } from './openUrl';
import * as registers from './runtimeGlobals';
import { UnvexaButton } from './UnvexaButton';

// The substitute glyph writes its size as text, so that a test can read which size the icon passed
// on.
jest.mock('./iconFonts', () => {
  // Jest lifts this mock above the imports, so the factory has to fetch its own `Text`.
  const { Text: MockText } = jest.requireActual('react-native');
  return {
    ICON_FONTS: {
      fontAwesome: ({ size }: { size?: number }) => <MockText>{size}</MockText>,
    },
  };
});

function flagsOf(platform: string, factor: string): typeof Flags {
  let flags: typeof Flags | undefined;
  // Within a registry of its own, `./flags` is evaluated anew against the values mocked just
  // before; a copy loaded earlier would keep its platform.
  jest.isolateModules(() => {
    jest.doMock('./buildValues', () => ({ platform, factor, engine: 'engine-rn' }));
    flags = require('./flags');
  });
  return flags as typeof Flags;
}

test('flags follow the build', () => {
  const android = flagsOf('android', 'mobile');
  expect(android).toMatchObject({
    isPlatformAndroid: true,
    isFactorMobile: true,
    isEngineNative: true,
  });
  expect(android).toMatchObject({
    isPlatformWeb: false,
    isFactorTv: false,
    isFactorBrowser: false,
    isEngineWeb: false,
  });
  expect([android.isAndroid(), android.isMobile(), android.isWeb()]).toEqual([true, true, false]);
  // `flagsOf` gives the same engine for each platform, so these flags can't rest on the engine
  // alone: macOS counts as web, Xbox as neither.
  expect(flagsOf('macos', 'desktop')).toMatchObject({ isEngineWeb: true, isEngineNative: false });
  expect(flagsOf('xbox', 'tv')).toMatchObject({ isEngineWeb: false, isEngineNative: false });
});

// The factors are 1, 3, 2 and 1.5, in the order of the rows.
test.each([
  ['android', 20],
  ['tizenmobile', 60],
  ['tvos', 40],
  ['xbox', 30],
])('a size of 20 on %s is %d', (os, expected) => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/deviceInfo', () => ({ deviceInfo: { os } }));
    const { getScaledValue } = jest.requireActual<typeof BuildValues>('./buildValues');
    expect(getScaledValue(20)).toBe(expected);
  });
});

test('registers keep what they are given until cleared', () => {
  const { IsTablet, LastFocusedPageTags, LayoutScrollView, TvDrawer } = registers;
  expect(IsTablet.get()).toBe(false);

  LastFocusedPageTags.set('home', 5);
  expect([LastFocusedPageTags.get('home'), LastFocusedPageTags.get('guide')]).toEqual([
    5,
    undefined,
  ]);
  LastFocusedPageTags.clear();
  expect(LastFocusedPageTags.get('home')).toBeUndefined();

  LayoutScrollView.set('rail', 1);
  expect(LayoutScrollView.get()).toEqual({ rail: 1 });
  LayoutScrollView.clear();
  expect(LayoutScrollView.get()).toEqual({});

  // The holder is fetched once and has to outlive `clear`, which replaces only the list inside it.
  const drawer = TvDrawer.get();
  TvDrawer.set(1, 'ref', 7, 'home');
  expect(drawer.menuItemRefs[1]).toEqual({ current: 'ref', tag: 7, route: 'home' });
  TvDrawer.clear();
  expect(TvDrawer.get()).toBe(drawer);
  expect(drawer.menuItemRefs).toEqual([]);
});

// An explicit size wins, then the width, then the height of a plain style object. A style given as
// a list is not searched, so it yields no size.
test.each<[Partial<IconComponentProps>, number | undefined]>([
  [{ size: 24, style: { width: 30 } }, 24],
  [{ style: { width: 30, height: 40 } }, 30],
  [{ style: { height: 40 } }, 40],
  [{ style: [{ width: 30 }] }, undefined],
  [{}, undefined],
])('icon with %p draws a glyph of size %p', (props, expected) => {
  render(<IconComponent iconFont="fontAwesome" iconName="caret-up" testID="icon" {...props} />);
  // The anchors make the match exact: with no size expected the pattern is `^$`, which a number
  // would fail.
  expect(screen.getByTestId('icon')).toHaveTextContent(new RegExp(`^${expected ?? ''}$`));
  expect(screen.queryByRole('button')).toBeNull();
});

test('a button gives its icon a margin only beside a title', () => {
  const onPress = jest.fn();
  const button = (title?: string) => (
    <UnvexaButton
      title={title}
      iconName="caret-up"
      iconSize={10}
      onPress={onPress}
      activeOpacity={null}
    />
  );
  // Reads the style from the icon's own props, since the substitute glyph ignores it.
  const iconStyle = () => screen.UNSAFE_getByType(IconComponent).props.style;
  render(button('Open'));
  expect(iconStyle()).toMatchObject({ marginRight: 20 });
  fireEvent.press(screen.getByRole('button', { name: 'Open' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(button());
  expect(iconStyle()).toMatchObject({ marginRight: 0 });
});

function Opener() {
  const openURL = useOpenURL();
  return <Text onPress={() => openURL('javascript:alert(1)')}>open</Text>;
}

test('a refused link is reported without the link', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const open = jest.spyOn(links, 'open').mockResolvedValue(false);
  render(<Opener />);
  fireEvent.press(screen.getByText('open'));
  // The press has already queued the rest of `openURL` behind its await, so one turn of the queue
  // is enough for the report to be made.
  await Promise.resolve();
  expect(open).toHaveBeenCalledWith('javascript:alert(1)');
  expect(report.mock.calls).toEqual([['An error occurred', expect.any(Error)]]);
  // `expect.any(Error)` would also accept an error that quotes the link, so its text is searched
  // separately.
  expect(String(report.mock.calls[0]?.[1])).not.toContain('alert');
  report.mockRestore();
});
