import { createTheme } from '../cms/theme.ts';
import { themeColours } from '../cms/themeColours.ts';

export const DEFAULT_THEME = 'kit-magenta';

/** What lies over a picture reads best in white, on a shade that the picture shines through. */
const SHADE = ['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0)'];
const COLOURS = {
  ...themeColours,
  contrast1: '#FFFFFF',
  textButtonTertiary: '#FFFFFF',
  buttonTertiary: 'rgba(0, 0, 0, 0.6)',
  gradient3: {
    color: `linear-gradient(0deg, ${SHADE.join(', ')})`,
    colors: SHADE,
    percentages: [0, 100],
    type: 'gradient',
  },
};

const BLUE = '#0078B4';
const BLUE_COLOURS = Object.fromEntries(
  Object.entries(COLOURS).map(([name, colour]) => [name, colour === '#E20074' ? BLUE : colour]),
);

/** The kit puts the weight behind the name of a family, which the operator's typeface doesn't know. */
const withFamily = (_name: string, value: unknown) =>
  typeof value === 'string' && value.startsWith('BrevaneNext') ? 'HK Grotesk' : value;

export function createKitThemes(baseUrl: string): { id: string }[] {
  const theme = JSON.parse(JSON.stringify(createTheme(baseUrl), withFamily));
  return [
    { ...theme, id: 'kit-blue', name: 'Blue', color: BLUE_COLOURS },
    { ...theme, id: DEFAULT_THEME, name: 'Magenta', color: COLOURS },
  ];
}
