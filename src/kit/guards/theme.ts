/*
 * Describes the look of an application: colours, fonts, icons and shapes, put together from
 * smaller guards into one theme. The font and element parts require nothing inside them, while the
 * icons must be complete. Functions at the end create a theme, test it and look into its menu
 * icons.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';
import { ColorsGuard } from './themeColors';
import { IconMapIconGuard, IconMapImageGuard, MergedDefaultIconsGuard } from './themeIcons';

/**
 * A font may set just some of these, so a reader needs a fallback for each.
 */
const Font = createGuard('Font', null, {
  family: t.string,
  weight: t.string,
  style: t.string,
  size: t.number,
  /** Letter spacing. */
  character: t.number,
  /** Line height. */
  line: t.number,
  transform: t.string,
});

const FontVariant = createGuard('FontVariant', null, {
  hero: Font,
  h1: Font,
  h2: Font,
  h3: Font,
  h4: Font,
  h5: Font,
  h6: Font,
  body1: Font,
  body2: Font,
  error: Font,
  'menuItem-active': Font,
  'menuItem-inactive': Font,
  primaryButton: Font,
  secondaryButton: Font,
  tertiaryButton: Font,
});

/**
 * One set of text styles for each size; a size may be missing, as may a style within it.
 */
export const FontsGuard = createGuard('FontsGuard', null, {
  S: FontVariant,
  M: FontVariant,
  L: FontVariant,
  XL: FontVariant,
});

/**
 * The value may be text or a number, so a reader must tell the two apart before calculating with
 * it.
 */
const Element = createGuard('Element', null, {
  type: t.string,
  value: nullable(t.union([t.string, t.number])),
  label: t.string,
});

export const ElementsGuard = createGuard('Elements', null, {
  'buttonPrimary-cornerRadius': Element,
  'buttonSecondary-cornerRadius': Element,
  'buttonTertiary-cornerRadius': Element,
  'generalTile-cornerRadius': Element,
  'headerTile-cornerRadius': Element,
  'textField-cornerRadius': Element,
  'searchField-cornerRadius': Element,
  'pinField-cornerRadius': Element,
  'epgItem-cornerRadius': Element,
  'label-cornerRadius': Element,
  'progressBar-cornerRadius': Element,
  clientLogo: Element,
  backgroundImage: Element,
  landingImageLandscape: Element,
  landingImagePortrait: Element,
});

/**
 * The parts up to elements must be present. Empty objects do for fonts and elements, but not for
 * icons, whose groups are required.
 */
export const ThemeGuard = createGuard('Theme', {
  id: t.string,
  name: t.string,
  color: ColorsGuard,
  fonts: FontsGuard,
  icons: MergedDefaultIconsGuard,
  elements: ElementsGuard,
  logo: nullable(t.union([t.string, t.number])),
  backgroundImage: nullable(t.string),
  splashBackgroundImage: nullable(t.string),
});
export type Theme = t.TypeOf<typeof ThemeGuard>;

export const createTheme = makeCreate(ThemeGuard, 'Theme');
export const isTheme = makeTest(ThemeGuard);
export const isIconMapIcon = makeTest(IconMapIconGuard);
export const isIconMapImage = makeTest(IconMapImageGuard);
export const isThemeMenuImage = isIconMapImage;

/**
 * Looks for the name among the map's own keys, so 'toString' isn't found by way of the prototype.
 * An empty, null or undefined name gives false before the lookup; the fallback after ?? is there
 * for the type alone. The entry found may be an icon or an image.
 */
export const isThemeMenuIcon = (name: string | null | undefined, theme: Theme): boolean =>
  Boolean(name) && Object.hasOwn(theme.icons.menu.iconsMap, name ?? '');
