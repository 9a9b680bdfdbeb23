import { createTheme } from '../cms/theme.ts';
import { themeColours } from '../cms/themeColours.ts';

export const DEFAULT_THEME = 'kit-magenta';

const BLUE = '#0078B4';
const BLUE_COLOURS = Object.fromEntries(
  Object.entries(themeColours).map(([name, colour]) => [
    name,
    colour === '#E20074' ? BLUE : colour,
  ]),
);

/** The kit puts the weight behind the name of a family, which the operator's typeface doesn't know. */
const withFamily = (_name: string, value: unknown) =>
  typeof value === 'string' && value.startsWith('BrevaneNext') ? 'HK Grotesk' : value;

export function createKitThemes(baseUrl: string): { id: string }[] {
  const theme = JSON.parse(JSON.stringify(createTheme(baseUrl), withFamily));
  return [
    { ...theme, id: 'kit-blue', name: 'Blue', color: BLUE_COLOURS },
    { ...theme, id: DEFAULT_THEME, name: 'Magenta' },
  ];
}
