/*
 * Describes the styles a caller can give the parts of the seek bar, and supplies the defaults
 * taken from the theme. The defaults name a colour for the dot and the fill, and the fill's final
 * colour is picked afterwards from the merged styles.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { KitTheme } from '@/kit/theme/kitTheme';

type BoxStyle = StyleProp<ViewStyle>;
/** Entries whose colour is read, so they are plain records. */
type ColorStyle = ViewStyle | null;

export interface ProgressTimeStyles {
  container?: BoxStyle;
  backgroundContainer?: BoxStyle;
  time?: StyleProp<TextStyle>;
}

export interface ThumbnailStyles {
  width?: number;
  height?: number;
  borderRadius?: number;
}

export interface TimelineStyles {
  container?: BoxStyle;
  backgroundContainer?: BoxStyle;
  buffered?: BoxStyle;
  dvrWindow?: BoxStyle;
  midrolls?: BoxStyle;
  /** Carried for callers; nothing is drawn with it. */
  progress?: BoxStyle;
  progressDot?: ColorStyle;
  progressBar?: ColorStyle;
  /** Colour of the fill at the live edge. */
  progressLive?: ColorStyle;
  progressTime?: ProgressTimeStyles;
  thumbnail?: ThumbnailStyles;
}

export function getDefaultTimelineStyles(
  theme: KitTheme | undefined,
  isLiveEdge = false,
): TimelineStyles {
  // The accent colours the dot and also stands in for the fill when the theme lacks the colour for
  // the current state. Without a theme both are white.
  const accent = theme?.color?.progressBarAccent ?? 'white';
  const bar = isLiveEdge ? theme?.color?.progressBarLive : theme?.color?.progressBarPreAccent;
  return {
    container: null,
    backgroundContainer: null,
    buffered: null,
    dvrWindow: null,
    progress: null,
    midrolls: null,
    progressDot: { backgroundColor: accent },
    progressBar: { backgroundColor: bar ?? accent },
    progressTime: {},
    thumbnail: {},
  };
}

/**
 * At the live edge the fill is transparent unless progressLive has a colour, so the stream window
 * drawn beneath it shows through. Elsewhere the fill takes its own colour, or the dot's when a
 * caller's progressBar has none.
 */
export const getFillColor = (styles: TimelineStyles, isLiveEdge: boolean) =>
  isLiveEdge
    ? (styles.progressLive?.backgroundColor ?? 'transparent')
    : (styles.progressBar?.backgroundColor ?? styles.progressDot?.backgroundColor);
