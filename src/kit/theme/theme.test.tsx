/*
 * Tests how a theme document reaches components and how gaps in it are filled. The first group
 * covers the context: the default outside a provider, replacement inside one, and the choice of a
 * default theme from a fetched list. The second covers readTheme, which completes a partial
 * document from the default one. The last test checks the default document itself against the real
 * icon fonts, since a fallback with an unknown glyph would help nobody.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { hasGlyph, type IconFontKey } from '../runtime/iconFonts';
import type { KitTheme, ThemeIconSpec } from './kitTheme';
import { mockTheme } from './mockTheme';
import { readTheme } from './readTheme';
import { KitThemeProvider, type ThemeContextValue, useTheme } from './ThemeContext';

/**
 * Draws 'none' when there is no document or it has no name, so a lost theme shows up as a wrong
 * text and not as a crash.
 */
function ThemeName() {
  return <Text>{useTheme().theme?.name ?? 'none'}</Text>;
}

describe('kit theme context', () => {
  test('a reader without a provider has a default document that nobody can replace', () => {
    const { result } = renderHook(useTheme);
    const before = result.current.theme;

    // Outside a provider the setter ignores what it is sent and answers with the default document.
    expect(result.current.setTheme({ name: 'other' })).toEqual(mockTheme());
    // Compared by identity: a second reader gets the same object, which would fail if each reader
    // had its own copy.
    expect(renderHook(useTheme).result.current.theme).toBe(before);
    expect(before).toEqual(mockTheme());
  });

  test('the provider starts empty and replaces documents whole', () => {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <KitThemeProvider>{children}</KitThemeProvider>
    );
    const { result } = renderHook((): ThemeContextValue => useTheme(), { wrapper });
    expect(result.current.theme).toBeUndefined();

    act(() => void result.current.setTheme(mockTheme()));
    // This document has no colours or name; if the provider merged documents, those of the one
    // before would still be there in the comparison below. `void` keeps the setter's result from
    // being handed to `act`.
    act(() => void result.current.setTheme({ backgroundImageUri: 'a.jpg' }));
    expect(result.current.theme).toEqual({ backgroundImageUri: 'a.jpg' });
  });

  // The last column is the name on screen in the end: 'second' when the list is followed, 'own'
  // when the provider's initial document has to survive.
  test.each<[string, () => Promise<KitTheme[]>, string | undefined, string]>([
    [
      'picks the document that the settings name',
      async () => [{ id: 'a' }, { id: 'b', name: 'second' }],
      'b',
      'second',
    ],
    ['keeps its document for an unknown id', async () => [{ id: 'a', name: 'first' }], 'c', 'own'],
    ['keeps its document without an id', async () => [{ name: 'nameless' }], undefined, 'own'],
    [
      'keeps its document when the list fails',
      () => Promise.reject(new Error('offline')),
      'a',
      'own',
    ],
  ])('default theme: %s', async (_case, fetchAllThemes, defaultThemeId, expected) => {
    render(
      <KitThemeProvider theme={{ name: 'own' }} source={{ fetchAllThemes, defaultThemeId }}>
        <ThemeName />
      </KitThemeProvider>,
    );
    // The list is fetched in an effect, after the first draw. An empty async `act` lets those
    // promises settle and the new state be drawn; without it the text would be read too early.
    await act(async () => {});
    expect(screen.getByText(expected)).toBeTruthy();
  });
});

describe('readTheme', () => {
  const defaults = mockTheme();

  test.each<[string, KitTheme | undefined]>([
    ['no theme', undefined],
    ['a theme with a background only', { backgroundImageUri: 'a.jpg' }],
    [
      'members of a wrong kind',
      { color: { textPrimary: 5 }, icons: { common: null } } as unknown as KitTheme,
    ],
  ])('%s reads as the default document', (_case, theme) => {
    expect(readTheme(theme)).toEqual(readTheme(undefined));
    // The line above compares two readings, which would also agree if both were wrong in the same
    // way; this one ties the result to a known value.
    expect(readTheme(theme).color.textPrimary).toBe(defaults.color.textPrimary);
  });

  test('what the CMS sends wins, each icon taken whole', () => {
    // Mixes usable and unusable members. `gradient2` has one colour where the default has more, so
    // the whole gradient falls back; `arrowUp` has a font but no name, so it isn't an icon;
    // `search` is a picture, which the menu map accepts because it asks only for a record there.
    const { color, icons } = readTheme({
      color: {
        textPrimary: '#123456',
        gradient2: { ...defaults.color.gradient2, colors: ['#111111'] },
      },
      icons: {
        common: {
          modalClose: { iconFont: 'feather', iconName: 'x' },
          arrowUp: { iconFont: 'feather' } as never,
        },
        menu: { iconsMap: { search: { uri: 'search.png' } } },
      },
    });

    expect(color.textPrimary).toBe('#123456');
    expect(color.background1).toBe(defaults.color.background1);
    // A gradient needs two colours to be drawn.
    expect(color.gradient2).toEqual(defaults.color.gradient2);
    expect(icons.common.modalClose).toEqual({ iconFont: 'feather', iconName: 'x' });
    expect(icons.common.arrowUp).toEqual(defaults.icons.common.arrowUp);
    expect(icons.menu.iconsMap.search).toEqual({ uri: 'search.png' });
    // The sent map holds `search` alone, so its other entries must be filled in one by one and not
    // lost with the replaced map.
    expect(icons.menu.iconsMap.account).toEqual(defaults.icons.menu.iconsMap.account);
  });

  test('gives one reading for each document', () => {
    const theme = mockTheme();
    // Identity matters here: a new record for each call would look like a change to memoised
    // readers.
    expect(readTheme(theme)).toBe(readTheme(theme));
  });
});

test('the default document names only glyphs that its fonts have', async () => {
  const { icons } = mockTheme();
  const groups: object[] = Object.values(icons);
  // Menu entries call their members `font` and `name`, so they are renamed to the form of the
  // other icons; pictures pass unchanged and drop out in the filter below.
  const menuIcons = Object.values(icons.menu.iconsMap).map((icon) =>
    'font' in icon ? { iconFont: icon.font, iconName: icon.name } : icon,
  );
  const glyphs = [...groups.flatMap((group) => Object.values(group)), ...menuIcons].filter(
    (icon): icon is ThemeIconSpec => typeof icon === 'object' && 'iconFont' in icon,
  );

  // Guards the filter: if it matched nothing, the final comparison would pass on an empty list.
  expect(glyphs.length).toBeGreaterThan(100);
  const areKnown = await Promise.all(
    glyphs.map(({ iconFont, iconName }) => hasGlyph(iconFont as IconFontKey, iconName)),
  );
  // Compares the unknown glyphs themselves with an empty list, so a failure prints which ones are
  // wrong.
  expect(glyphs.filter((_glyph, index) => !areKnown[index])).toEqual([]);
});
