/*
 * Builds the themed sheet of a rail and picks from it the style of a part. `pickStyle` looks first
 * for an entry made for one section, which an application's sheet may add, and falls back to the
 * shared style of that part.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { IsTablet } from '../../runtime/runtimeGlobals';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';

/** Sheets of applications may add styles for one section: its row id with "Container", "Title" or "Content". */
export interface SingleRowSheet {
  container?: ViewStyle;
  content?: ViewStyle;
  indicator?: ViewStyle;
  seeAllButtonContainer?: ViewStyle;
  title?: TextStyle;
  titleContainer?: ViewStyle;
  titleIconContainer?: ViewStyle;
}

/**
 * The corner radius below is half of this, which makes the button round.
 */
const BUTTON_SIZE = 20;

/**
 * Called while the sheet is built and not on import. Title and content share it, so that they
 * start at the same left edge.
 */
const getInset = () => (IsTablet.get() ? 32 : 20);

export const getSingleRowStyles = createThemedStyles<SingleRowSheet>(({ color }, theme) => ({
  container: { flexGrow: 1, marginTop: 25 },
  content: { paddingLeft: getInset(), paddingRight: 10, paddingBottom: 10 },
  indicator: { width: '100%', height: 176, marginBottom: 10 },
  seeAllButtonContainer: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: color.lighterBlur1.color,
    overflow: 'hidden',
  },
  title: {
    paddingLeft: getInset(),
    color: color.textPrimary,
    ...getFont(theme, 'h3'),
    flexShrink: 1,
  },
  titleContainer: { flexDirection: 'row', alignItems: 'center', marginBottom: 14 },
  titleIconContainer: { width: 32, alignItems: 'center' },
}));

/** The style of a part, or the one that the sheet holds for this section alone. */
export function pickStyle<Part extends 'container' | 'title' | 'content'>(
  sheet: SingleRowSheet,
  part: Part,
  rowId: string | null | undefined,
): SingleRowSheet[Part] {
  // Row id "news" and part "title" give "newsTitle". Without a row id the name is just "Title",
  // and a name that the sheet lacks leads to `sheet.title`.
  const name = `${rowId ?? ''}${part.charAt(0).toUpperCase()}${part.slice(1)}`;
  return (sheet as Record<string, SingleRowSheet[Part]>)[name] ?? sheet[part];
}
