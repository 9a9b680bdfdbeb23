import type { IconGroups, MenuIconGlyph, MenuIconImage, ThemeIconSpec } from './kitIcons';

export type { IconGroups, MenuIconGlyph, MenuIconImage, ThemeIconSpec };

export interface FontVariant {
  family?: string;
  weight?: string;
  style?: string;
  size?: number;
  /** Letter spacing. */
  character?: number;
  /** Line height. */
  line?: number;
  transform?: string;
}

export type FontBucket = 'S' | 'M' | 'L' | 'XL';

export type FontVariantName =
  | 'hero'
  | 'h1'
  | 'h2'
  | 'h3'
  | 'h4'
  | 'h5'
  | 'h6'
  | 'body1'
  | 'body2'
  | 'error'
  | 'menuItem-active'
  | 'menuItem-inactive'
  | 'primaryButton'
  | 'secondaryButton'
  | 'tertiaryButton';

export type KitFonts = Partial<Record<FontBucket, Partial<Record<FontVariantName, FontVariant>>>>;

export interface BlurColor {
  color: string;
  type: string;
  blur: number;
}

export interface GradientColor {
  /** A linear gradient in CSS form; its angle stands before "deg". */
  color: string;
  colors: string[];
  percentages: number[];
  type: string;
}

type Tone = 'primary' | 'lighter' | 'darker' | 'contrast';
type BlurName = `${Tone}Blur${1 | 2}`;

export type PlainColorName =
  | 'background1'
  | `${Tone}${1 | 2 | 3 | 4}`
  | 'contrast5'
  | 'error'
  | 'warning'
  | 'success'
  | 'textPrimary'
  | 'textSecondary'
  | `textButton${'Primary' | 'Secondary' | 'Tertiary'}`
  | `button${'Primary' | 'Secondary' | 'Tertiary'}`
  | 'labelPrimary'
  | 'labelSecondary'
  | `progressBar${'Accent' | 'PreAccent' | 'Live' | 'Background'}`
  | 'menuFocus'
  | 'menuItemActive'
  | 'menuItemInactive'
  | 'epgRowActive'
  | 'epgRowInactive'
  | 'epgRowActiveWhole'
  | 'epgRowActivePassed'
  | 'epgTop'
  | 'epgSide'
  | 'epgBackground'
  | 'tileMainButton'
  | 'statusBarTheme'
  | `${BlurName}Fallback`;

export type KitColors = Record<PlainColorName, string> &
  Record<BlurName, BlurColor> &
  Record<`gradient${1 | 2 | 3}`, GradientColor>;

export type CornerRadiusKey = `${
  | 'buttonPrimary'
  | 'buttonSecondary'
  | 'buttonTertiary'
  | 'generalTile'
  | 'headerTile'
  | 'textField'
  | 'searchField'
  | 'pinField'
  | 'epgItem'
  | 'label'
  | 'progressBar'}-cornerRadius`;

export type ElementKey =
  | CornerRadiusKey
  | 'clientLogo'
  | 'backgroundImage'
  | 'landingImageLandscape'
  | 'landingImagePortrait';

export interface ThemeElement {
  type?: string;
  value?: string | number | null;
  label?: string;
}

export type KitElements = Partial<Record<ElementKey, ThemeElement>>;

/** Styles by slot; a slot holds one style or a nested list of styles. */
export type StyleMap = Record<string, unknown>;

/**
 * The theme document of the kit as readers meet it: whatever the CMS sent, so any member may be missing.
 * Read colours and icons through `readTheme`, fonts through `getFont`, corner radii through `getBorderRadius`.
 */
export interface KitTheme {
  id?: string;
  name?: string;
  color?: Partial<KitColors>;
  fonts?: KitFonts;
  icons?: { [Group in keyof IconGroups]?: Partial<IconGroups[Group]> };
  elements?: KitElements;
  components?: Record<string, StyleMap>;
  logo?: string | number | null;
  backgroundImage?: string | null;
  splashBackgroundImage?: string | number | null;
  /** The background that start-up picked for this device. */
  backgroundImageUri?: string;
}
