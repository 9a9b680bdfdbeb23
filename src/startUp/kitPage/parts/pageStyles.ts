import { Dimensions, StyleSheet, type TextStyle } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import { type FontVariantName, getFont } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { Ratio } from '@/kit/theme/ratio';

const NARROW = 800;
const WIDE = 1200;
const READABLE_WIDTH = 720;
const TV_INSET = 96;

export const isNarrow = (): boolean => Dimensions.get('window').width <= NARROW;

/** Room beside everything on a page. */
export function getInset(): number {
  if (isFactorTv) return Ratio(TV_INSET);
  if (isNarrow()) return 20;
  return Dimensions.get('window').width <= WIDE ? 32 : 48;
}

export const getPageStyles = createThemedStyles(({ color }, theme) => {
  const text = (variant: FontVariantName, colour = color.textPrimary): TextStyle => ({
    ...getFont(theme, variant),
    color: colour,
  });
  const inset = getInset();
  return {
    page: { flex: 1, backgroundColor: color.background1 },
    inset: { paddingHorizontal: inset },
    column: { paddingHorizontal: inset, width: '100%', maxWidth: READABLE_WIDTH + 2 * inset },
    end: { height: 48 },
    title: text('h1'),
    heading: text('h2'),
    subheading: text('h3'),
    name: text('h4'),
    body: text('body1'),
    note: text('body2', color.textSecondary),
    fact: text('body2', color.lighter3),
    warning: text('body2', color.error),
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      minHeight: 64,
      paddingVertical: 12,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lighterBlur1.color,
    },
    lineTexts: { flex: 1, gap: 4 },
    waiting: { backgroundColor: color.darker2, borderRadius: 8 },
  } as const;
});
