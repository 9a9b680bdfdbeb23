import { IsTablet } from '../runtime/runtimeGlobals';
import type { KitTheme } from './kitTheme';
import { getSizeBucket } from './layoutWidth';
import { readTheme, type ThemeReading } from './readTheme';
import { createThemeCache } from './themeCache';

export type StyleFunction<Sheet> = (theme: KitTheme | undefined) => Sheet;

/** Width buckets of one session, each with the phone's and the tablet's fonts. */
const SHEET_LIMIT = 8;

/**
 * The style function of a kit control: works its sheet out once for each theme and width bucket,
 * so that fifty tiles draw with the same records.
 */
export function createThemedStyles<const Sheet>(
  make: (reading: ThemeReading, theme: KitTheme) => Sheet,
): StyleFunction<Sheet> {
  const cached = createThemeCache<Sheet>(SHEET_LIMIT);
  return (theme) =>
    cached(theme, `${getSizeBucket()} ${IsTablet.get()}`, () =>
      make(readTheme(theme), theme ?? {}),
    );
}
