import type { TextStyle } from 'react-native';
import { isWebBased } from '../runtime/buildValues';
import {
  isFactorBrowser,
  isFactorTv,
  isPlatformIos,
  isPlatformTvos,
  isPlatformWeb,
} from '../runtime/flags';
import { IsTablet } from '../runtime/runtimeGlobals';
import type { FontBucket, FontVariant, FontVariantName, KitFonts, KitTheme } from './kitTheme';
import { getSizeBucket } from './layoutWidth';
import type { MediaStyle } from './mediaQueries';
import { Ratio } from './ratio';
import { createThemeCache } from './themeCache';

const WEIGHT_NAMES: Record<number, string> = {
  100: 'Thin',
  200: 'ExtraLight',
  300: 'Light',
  400: 'Regular',
  500: 'Medium',
  600: 'SemiBold',
  700: 'Bold',
  800: 'ExtraBold',
  900: 'Black',
};
const FINDS_WEIGHTS = isPlatformIos || isPlatformTvos;
const FAMILY_OF_ONE_WEIGHT = 'GT Super Display';

/** 15 variants with and without line height, in the width buckets that one session passes through. */
const FONT_CACHE_LIMIT = 120;
const NO_FONT: TextStyle = {};

function sizeValue(size: number | undefined): number | undefined {
  if (size === undefined) {
    return undefined;
  }
  // Browsers take sizes with their unit, which the native types don't know.
  return isPlatformWeb ? (`${size}px` as unknown as number) : Ratio(size);
}

function fontName(family: string, weight: string | undefined): string {
  // Only Apple's platforms find a weight by itself; elsewhere each weight is registered as a font of its own.
  if (FINDS_WEIGHTS || family === FAMILY_OF_ONE_WEIGHT) {
    return family;
  }
  return `${family} ${WEIGHT_NAMES[Number.parseInt(weight ?? '', 10)] ?? 'Regular'}`;
}

function fontFamily({ family, weight }: FontVariant): string | undefined {
  const name = family && fontName(family, weight);
  // A browser without the font would take its serif one.
  return name && isWebBased ? `${name}, system-ui, sans-serif` : name;
}

export function _getFontObj(
  fonts: KitFonts,
  bucket: FontBucket,
  variant: FontVariantName,
  noLineHeight = false,
): TextStyle {
  const font = fonts[bucket]?.[variant];
  if (!font) {
    return NO_FONT;
  }
  return {
    fontFamily: fontFamily(font),
    fontSize: sizeValue(font.size),
    fontWeight: (FINDS_WEIGHTS ? font.weight : 'normal') as TextStyle['fontWeight'],
    letterSpacing: font.character,
    fontStyle: font.style as TextStyle['fontStyle'],
    textTransform: font.transform as TextStyle['textTransform'],
    ...(noLineHeight ? undefined : { lineHeight: sizeValue(font.line) }),
  };
}

function bucketOfDevice(): FontBucket {
  if (IsTablet.get()) {
    return 'M';
  }
  if (isFactorBrowser) {
    return 'L';
  }
  return isFactorTv ? 'XL' : 'S';
}

function makeFont(fonts: KitFonts, variant: FontVariantName, noLineHeight: boolean): TextStyle {
  if (!isPlatformWeb) {
    return _getFontObj(fonts, bucketOfDevice(), variant, noLineHeight);
  }
  const style: MediaStyle<TextStyle> = {
    ..._getFontObj(fonts, 'L', variant, noLineHeight),
    '@media (maxWidth: 800px)': _getFontObj(fonts, 'S', variant, noLineHeight),
    '@media (minWidth: 801px) and (maxWidth: 1200px)': _getFontObj(
      fonts,
      'M',
      variant,
      noLineHeight,
    ),
  };
  return style;
}

const cachedFont = createThemeCache<TextStyle>(FONT_CACHE_LIMIT);

/** The text style of a variant: the same record on every call while theme and width bucket stay. */
export function getFont(
  theme: KitTheme | null | undefined,
  variant: FontVariantName,
  noLineHeight = false,
): TextStyle {
  const fonts = theme?.fonts;
  if (!theme || !fonts) {
    return NO_FONT;
  }
  const key = `${variant} ${noLineHeight} ${IsTablet.get()} ${getSizeBucket()}`;
  return cachedFont(theme, key, () => makeFont(fonts, variant, noLineHeight));
}
