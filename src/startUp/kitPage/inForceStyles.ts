/*
 * Builds the themed styles for sections of rows with names and details, a strip of colours and
 * samples of text. A helper inside takes each font and colour from the theme, so that no text
 * style has fixed values.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Device } from '@/base/device';
import { type FontVariantName, getFont } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';

/**
 * The columns stand two margins apart: 32 on phones, 64 elsewhere.
 */
const MARGIN = Device.isPhone ? 16 : 32;

export const getInForceStyles = createThemedStyles(({ color }, theme) => {
  // The colour follows the spread so that it wins over one in the font.
  const text = (variant: FontVariantName, colour = color.textPrimary): TextStyle => ({
    ...getFont(theme, variant),
    color: colour,
  });
  // `samples` covers five variants and is typed as partial, so a lookup by another variant gives
  // undefined and has to be handled.
  return {
    columns: { flexDirection: 'row', gap: 2 * MARGIN },
    column: { gap: 32 },
    half: { flex: 1 },
    section: { gap: 4 },
    sectionTitle: { ...text('h4', color.textSecondary), marginBottom: 8 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 16,
      minHeight: 56,
      paddingVertical: 12,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lighterBlur1.color,
    },
    rowTexts: { flex: 1, gap: 4 },
    name: { ...text('body1'), flex: 1 },
    detail: text('body2', color.textSecondary),
    on: text('h4'),
    off: text('body2', color.textSecondary),
    colours: {
      flexDirection: 'row',
      height: 48,
      borderRadius: 8,
      overflow: 'hidden',
      marginVertical: 16,
    },
    colour: { flex: 1 },
    samples: {
      h2: text('h2'),
      h3: text('h3'),
      h4: text('h4'),
      body1: text('body1'),
      body2: text('body2', color.textSecondary),
    } as Partial<Record<FontVariantName, TextStyle>>,
  };
});
