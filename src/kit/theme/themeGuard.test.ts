/*
 * Tests the guards that decide whether an unknown value is a whole theme document. One valid
 * document is built from the default theme with the surface icons and a few group members added;
 * each case then changes a single part of it, so a refusal can be put down to that part.
 */
import { SURFACE_ICONS } from '../guards/surfaceIcons';
import {
  createTheme,
  isIconMapIcon,
  isIconMapImage,
  isTheme,
  isThemeMenuIcon,
} from '../guards/theme';
import { mockTheme } from './mockTheme';

const icon = { iconFont: 'materialIcons', iconName: 'play-arrow' };
const { icons, ...theme } = mockTheme();
/**
 * Makes one flat entry for each surface and name, such as 'onDark-tvGuide', all sharing the same
 * icon.
 */
const surfaceIcons = Object.fromEntries(
  Object.entries(SURFACE_ICONS).flatMap(([surface, names]) =>
    names.map((name) => [`${surface}-${name}`, icon]),
  ),
);
const details = { ...icons.details, purchase: icon, rent: icon };
// Packaged pictures are numbers on devices, but not in tests.
const epg = {
  ...icons.epg,
  portraitChannelView: { iconImage: 1 },
  portraitTimeView: { iconImage: 2 },
};
/**
 * Later spreads win, so the extended `details` and `epg` groups replace those of the default
 * document.
 */
const document = { ...theme, icons: { ...icons, ...surfaceIcons, details, epg } };

/**
 * Copies the document and its icons before the change, so the cases can't affect each other.
 */
const withIcons = (changed: object) => ({ ...document, icons: { ...document.icons, ...changed } });

test('a whole document of the CMS passes', () => {
  // The guard hands back the very object it was given, not a copy.
  expect(createTheme(document)).toBe(document);
  // Counts groups and flat surface entries together; it has to change when either list does.
  expect(Object.keys(document.icons)).toHaveLength(128);
});

test.each<[string, unknown, boolean]>([
  ['empty fonts and elements', { ...document, fonts: {}, elements: {} }, true],
  ['a packaged logo', { ...document, logo: 12 }, true],
  ['no pictures', { ...document, logo: undefined, backgroundImage: undefined }, true],
  ['an element without a value', { ...document, elements: { clientLogo: { value: null } } }, true],
  ['no fonts', { ...document, fonts: undefined }, false],
  ['a colour too few', { ...document, color: { ...document.color, epgTop: undefined } }, false],
  ['a surface icon too few', withIcons({ 'onDark-tvGuide': undefined }), false],
  ['a group too few', withIcons({ about: undefined }), false],
  [
    'a packaged picture as an icon',
    withIcons({ 'onLabel-locked': { ...icon, iconImage: 1 } }),
    false,
  ],
])('a document with %s', (_case, value, expected) => {
  expect(isTheme(value)).toBe(expected);
});

test('entries of the menu', () => {
  expect(isIconMapIcon({ name: 'home', font: 'fontAwesome' })).toBe(true);
  expect(isIconMapImage({ uri: 'home.png' })).toBe(true);
  expect(isIconMapImage({ uri: 'home.png', size: { width: 8 } })).toBe(false);

  const known = createTheme(document);
  // 'constructor' is inherited by ordinary objects, so a lookup that counted inherited members
  // would take it for a menu icon.
  const names = ['search', 'constructor', '', undefined];
  expect(names.filter((name) => isThemeMenuIcon(name, known))).toEqual(['search']);
});
