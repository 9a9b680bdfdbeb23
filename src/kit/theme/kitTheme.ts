// The shapes are those of the CMS document; its guard is imported for its types alone.
import type { Theme } from '../guards/theme';
import type { IconGroups } from './kitIcons';

export type { BlurColor, GradientColor } from '../guards/themeColors';
export type { ThemeIconSpec } from './kitIcons';

export type KitColors = Theme['color'];

export type KitFonts = Theme['fonts'];
export type FontBucket = keyof KitFonts;
type FontVariants = NonNullable<KitFonts[FontBucket]>;
export type FontVariantName = keyof FontVariants;
export type FontVariant = NonNullable<FontVariants[FontVariantName]>;

export type KitElements = Theme['elements'];
export type ElementKey = keyof KitElements;
export type CornerRadiusKey = Extract<ElementKey, `${string}-cornerRadius`>;

/** Styles by slot; a slot holds one style or a nested list of styles. */
export type StyleMap = Record<string, unknown>;

/**
 * The theme document of the kit as readers meet it: whatever the CMS sent, so any member may be missing.
 * Read colours and icons through `readTheme`, fonts through `getFont`, corner radii through `getBorderRadius`.
 */
export interface KitTheme extends Partial<Omit<Theme, 'color' | 'icons'>> {
  color?: Partial<KitColors>;
  icons?: { [Group in keyof IconGroups]?: Partial<IconGroups[Group]> };
  components?: Record<string, StyleMap>;
  /** The background that start-up picked for this device. */
  backgroundImageUri?: string;
}
