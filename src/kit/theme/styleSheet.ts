import { StyleSheet as PlatformStyleSheet, type StyleProp } from 'react-native';
import { getLayoutWidth } from './layoutWidth';
import { resolveMediaEntries } from './mediaQueries';
import { setTvDesignWidth } from './ratio';

export interface StyleSetup {
  /** Width that television layouts are drawn for. */
  designWidth?: number;
}

/** The platform's style sheets with media entries: `flatten` gives the style as it is at the present width. */
export const StyleSheet = {
  ...PlatformStyleSheet,
  flatten<Style>(style: StyleProp<Style>): Style | undefined {
    return PlatformStyleSheet.flatten(resolveMediaEntries(style, getLayoutWidth()) as never) as
      | Style
      | undefined;
  },
  build({ designWidth }: StyleSetup): void {
    if (designWidth) {
      setTvDesignWidth(designWidth);
    }
  },
};

export function initialize(values: StyleSetup): void {
  StyleSheet.build(values);
}
