/*
 * Assembles a whole default theme document from the colour, font and icon builders beside it, plus
 * elements made here from a table of corner radii. The table is shared between calls but only
 * read: its rows become new element records each time, so a caller who edits an element of one
 * document leaves later documents as they were.
 */
import type { IconGroups } from './kitIcons';
import type { CornerRadiusKey, KitColors, KitElements, KitTheme } from './kitTheme';
import { mockColors } from './mockColors';
import { mockFonts } from './mockFonts';
import { mockIcons } from './mockIcons';

/**
 * The tuple type lets the compiler reject a key that CornerRadiusKey doesn't allow, but it doesn't
 * notice a missing row.
 */
const CORNER_RADII: [key: CornerRadiusKey, value: string, label: string][] = [
  ['buttonPrimary-cornerRadius', '100px', 'Primary corner radius'],
  ['buttonSecondary-cornerRadius', '100px', 'Secondary corner radius'],
  ['buttonTertiary-cornerRadius', '100px', 'Tertiary corner radius'],
  ['generalTile-cornerRadius', '8px', 'General corner radius'],
  ['headerTile-cornerRadius', '8px', 'Header corner radius'],
  ['textField-cornerRadius', '100px', 'Text corner radius'],
  ['searchField-cornerRadius', '100px', 'Search corner radius'],
  ['pinField-cornerRadius', '8px', 'PIN corner radius'],
  ['epgItem-cornerRadius', '6px', 'EPG corner radius'],
  ['label-cornerRadius', '4px', 'Label corner radius'],
  ['progressBar-cornerRadius', '100px', 'Progress bar corner radius'],
];

function mockElements(): KitElements {
  const elements: KitElements = {
    clientLogo: { type: 'image', value: null, label: 'Logo' },
    backgroundImage: { type: 'image', value: null, label: 'Background image' },
  };
  for (const [key, value, label] of CORNER_RADII) {
    elements[key] = { type: 'cornerRadius', value, label };
  }
  return elements;
}

/**
 * Colours and icons are required here, so readTheme can take its fallbacks from such a document
 * without checking for gaps.
 */
export interface CompleteTheme extends KitTheme {
  color: KitColors;
  icons: IconGroups;
}

/** The default document, new on every call: callers may change their copy. */
export function mockTheme(): CompleteTheme {
  return {
    id: 'default',
    name: 'Default -> Lumbra Duplicate 2',
    color: mockColors(),
    fonts: mockFonts(),
    icons: mockIcons(),
    elements: mockElements(),
    components: {},
    logo: null,
    backgroundImage: null,
    splashBackgroundImage: null,
  };
}
