/*
 * Assembles the theme that the configuration hands to clients: fonts, colours, corner radii,
 * pictures and icons. Compact tables hold the values, and createTheme unfolds them into the nested
 * objects of the answer. Fonts are worked out once for each screen bucket, colours come ready from
 * themeColours, and the icons receive the same address builder as the theme's own pictures, so all
 * of them share one base address.
 */
import { themeColours } from './themeColours.ts';
import { createThemeIcons } from './themeIcons.ts';

/** The operator's typeface has one family for each weight. */
const FAMILIES: Readonly<Record<string, string>> = {
  '500': 'BrevaneNext-Regular',
  '600': 'BrevaneNext-Medium',
  '700': 'BrevaneNext-Bold',
};

/**
 * The order is tied to VARIANTS: the position of a bucket here selects the pair of sizes there.
 * Each sizes text therefore needs four pairs, from S to XL.
 */
const BUCKETS = ['S', 'M', 'L', 'XL'] as const;
type Bucket = (typeof BUCKETS)[number];

/** Size and line height for S, M, L and XL, then the weight and what differs from plain letters. */
const VARIANTS: Readonly<
  Record<string, { sizes: string; weight: string; transform?: string; character?: number }>
> = {
  hero: { sizes: '34/40 48/60 64/79 100/112', weight: '700' },
  h1: { sizes: '32/38 32/38 48/63 80/104', weight: '700' },
  h2: { sizes: '24/32 24/28 32/42 48/63', weight: '700' },
  h3: { sizes: '20/26 20/26 24/31 39/51', weight: '700' },
  h4: { sizes: '16/21 16/21 18/23 30/39', weight: '700' },
  h5: { sizes: '13/17 13/17 15/20 24/31', weight: '600', character: -0.1 },
  h6: { sizes: '12/16 12/16 13/17 24/31', weight: '700', transform: 'uppercase' },
  body1: { sizes: '16/24 16/24 18/25 28/40', weight: '500' },
  body2: { sizes: '15/20 15/20 16/23 27/34', weight: '500' },
  error: { sizes: '14/19 14/19 16/22 26/34', weight: '500' },
  'menuItem-active': { sizes: '11/16 13/16 16/21 32/42', weight: '700' },
  'menuItem-inactive': { sizes: '11/16 13/16 16/21 32/42', weight: '500' },
  primaryButton: { sizes: '18/23 18/23 20/26 32/40', weight: '700' },
  secondaryButton: { sizes: '18/23 18/23 20/26 32/40', weight: '700' },
  tertiaryButton: { sizes: '14/18 14/18 16/21 24/30', weight: '600' },
};

/**
 * Gives every text variant its values for one bucket. The weight is also the key into FAMILIES, so
 * a new weight needs a family there or the font has none.
 */
function fontsOf(bucket: Bucket): object {
  return Object.fromEntries(
    Object.entries(VARIANTS).map(([name, { sizes, weight, transform = 'none', character = 0 }]) => {
      // For "hero" in bucket L the index is 2, which picks "64/79" and yields size 64 and line
      // height 79.
      const [size, line] = (sizes.split(' ')[BUCKETS.indexOf(bucket)] ?? '').split('/').map(Number);
      return [
        name,
        { family: FAMILIES[weight], weight, style: 'normal', size, character, line, transform },
      ];
    }),
  );
}

/**
 * createTheme adds "-cornerRadius" to each key, so epgItem becomes epgItem-cornerRadius with the
 * value 6px. The label is descriptive text sent along with the value.
 */
const RADII: Readonly<Record<string, readonly [value: string, label: string]>> = {
  buttonPrimary: ['4px', 'Primary corner radius'],
  buttonSecondary: ['4px', 'Secondary corner radius'],
  buttonTertiary: ['4px', 'Tertiary corner radius'],
  generalTile: ['8px', 'General corner radius'],
  headerTile: ['8px', 'Header corner radius'],
  textField: ['4px', 'Text corner radius'],
  searchField: ['4px', 'Search corner radius'],
  pinField: ['8px', 'PIN corner radius'],
  epgItem: ['6px', 'EPG corner radius'],
  label: ['4px', 'Label corner radius'],
  progressBar: ['100px', 'Progress bar corner radius'],
};

/**
 * The background picture is set at the top level, while the element of the same name carries null.
 * Both entries exist side by side, so changing one leaves the other as it is.
 */
export function createTheme(baseUrl: string): object {
  const image = (name: string) => `${baseUrl}/images/${name}.png`;
  const imageElement = (value: string | null, label: string) => ({ type: 'image', value, label });
  return {
    id: 'tavelo-dark',
    name: 'Tavelo dark',
    logo: image('background/client-logo'),
    backgroundImage: image('background/app-1920x1080'),
    splashBackgroundImage: image('background/splash'),
    fonts: Object.fromEntries(BUCKETS.map((bucket) => [bucket, fontsOf(bucket)])),
    color: themeColours,
    elements: {
      ...Object.fromEntries(
        Object.entries(RADII).map(([name, [value, label]]) => [
          `${name}-cornerRadius`,
          { type: 'cornerRadius', value, label },
        ]),
      ),
      clientLogo: imageElement(image('background/client-logo'), 'Logo'),
      backgroundImage: imageElement(null, 'Background image'),
      landingImageLandscape: imageElement(
        image('background/landing-landscape'),
        'Landing image, landscape',
      ),
      landingImagePortrait: imageElement(
        image('background/landing-portrait'),
        'Landing image, portrait',
      ),
    },
    icons: createThemeIcons(image),
  };
}
