/*
 * Derives the icon types of the theme from the guard's types and loosens them where documents
 * differ.
 */
import type { Theme } from '../guards/theme';
import type { IconProps } from '../guards/themeIcons';

export type { IconMapIcon as MenuIconGlyph } from '../guards/themeIcons';
export type ThemeIconSpec = IconProps;

type SentIcons = Theme['icons'];
type IconGroupName = Exclude<keyof SentIcons, `on${string}-${string}`>;

/** Older documents lack the icons of shops; some have more than the CMS promises. */
export interface IconGroups extends Pick<SentIcons, Exclude<IconGroupName, 'details'>> {
  menu: SentIcons['menu'] & Partial<Record<'menuScrollUp' | 'menuScrollDown', IconProps>>;
  settings: SentIcons['settings'] & Partial<Record<'android' | 'tabletAndroid', IconProps>>;
  /**
   * `details` is left out of the `Pick` above because an extending interface may not make
   * inherited members optional.
   */
  details: Omit<SentIcons['details'], 'purchase' | 'rent'> &
    Partial<Pick<SentIcons['details'], 'purchase' | 'rent'>>;
}
