import type { IconGroups } from './kitIcons';
import type { KitColors, KitTheme } from './kitTheme';
import { mockTheme } from './mockTheme';

/** The colours and icons of a theme with every member in place. */
export interface ThemeReading {
  color: KitColors;
  icons: IconGroups;
}

const { color, icons } = mockTheme();
const DEFAULTS: ThemeReading = { color, icons };

const readings = new WeakMap<KitTheme, ThemeReading>();

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** True when `value` can stand where `expected` stands: same kind, and no member or stop fewer. */
function canReplace(value: unknown, expected: unknown): boolean {
  if (Array.isArray(expected)) {
    return Array.isArray(value) && value.length >= expected.length;
  }
  if (isRecord(expected)) {
    return (
      isRecord(value) &&
      Object.entries(expected).every(([key, member]) => canReplace(value[key], member))
    );
  }
  return typeof value === typeof expected && value !== '';
}

function isIcon(value: unknown): boolean {
  return isRecord(value) && Boolean(value.iconImage || (value.iconFont && value.iconName));
}

/** `sent` with the members that it lacks, or holds in an unusable form, taken from `fallback`. */
function complete<Shape extends object>(
  fallback: Shape,
  sent: unknown,
  isUsable: (value: unknown, expected: unknown) => boolean,
): Shape {
  const known = isRecord(sent) ? sent : {};
  const result: Record<string, unknown> = { ...known };
  for (const [key, expected] of Object.entries(fallback)) {
    if (!isUsable(known[key], expected)) {
      result[key] = expected;
    }
  }
  return result as Shape;
}

function completeIcons(sent: KitTheme['icons']): IconGroups {
  const groups: Record<string, unknown> = { ...sent };
  for (const [name, fallback] of Object.entries(DEFAULTS.icons)) {
    // An icon is taken whole: half of one and half of another would name a glyph that its font lacks.
    groups[name] = complete(fallback, groups[name], (value, expected) =>
      isRecord(expected) && 'iconFont' in expected
        ? isIcon(value)
        : canReplace(value, isRecord(expected) ? {} : expected),
    );
  }
  const result = groups as unknown as IconGroups;
  const iconsMap = complete(DEFAULTS.icons.menu.iconsMap, result.menu.iconsMap, isRecord);
  return { ...result, menu: { ...result.menu, iconsMap } };
}

/**
 * The one way for components to read colours and icons: a CMS document may lack any of them,
 * and then the default document's stand in. Gives the same record for the same theme.
 */
export function readTheme(theme: KitTheme | null | undefined): ThemeReading {
  if (!theme) {
    return DEFAULTS;
  }
  let reading = readings.get(theme);
  if (!reading) {
    reading = {
      color: complete(DEFAULTS.color, theme.color, canReplace),
      icons: completeIcons(theme.icons),
    };
    readings.set(theme, reading);
  }
  return reading;
}
