/*
 * Holds the sizes, colours and text styles of the guide's grids as module constants. The two
 * timeline themes come from one function that is given the sizes in which they differ, while the
 * portrait theme is written out in full. All values are worked out once, as the module loads. The
 * timeline code uses them as styles but also calculates with some of them, so a size that serves
 * as a position or is taken off a layout is typed as a plain number. getTimeStep takes its
 * interval from the same themes.
 */
import { PixelRatio, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { SECOND } from '@/base/time/units';

/**
 * In density-independent pixels, as React Native measures layout.
 */
interface Size {
  width: number;
  height: number;
}

/** The list of days. */
export interface DatePickerTheme {
  toggler: { container: { height: number } };
  window: {
    container: ViewStyle;
    /**
     * The added type narrows the height to a plain number, where ViewStyle alone would also admit
     * a percentage such as '50%'.
     */
    line: ViewStyle & { height: number };
    activeLine: ViewStyle;
    lineText: TextStyle;
    lineTextActive: TextStyle;
    /** Day of the week, where it stands on a line of its own. */
    cellDOW?: TextStyle;
  };
}

/** The panel that narrows the guide to lists and categories. */
export interface FiltersTheme {
  window: {
    container: ViewStyle;
    line: ViewStyle;
    activeLine: ViewStyle;
    lineText: TextStyle;
    lineTextActive: TextStyle;
    categoryItemCount: TextStyle;
    filterRowItem: ViewStyle;
    icon: Size;
  };
}

/**
 * Shared by timeline and portrait themes, so that getTimeStep accepts either. With an interval of
 * 60, a time of 12:34:56 steps back to 12:34:00. The interval must not be zero, since the
 * remainder would then be NaN and so would the time.
 */
interface EpgGridTheme {
  /** Seconds between two steps of what shows the present time: whole minutes, as the clock goes. */
  currentTimeUpdateInterval: number;
}

/** Channels down the side, time across the top. */
export interface EpgTimelineTheme extends EpgGridTheme {
  /** Width of a programme's cell for each minute. */
  PIXELS_PER_MIN: number;
  /**
   * ProgramCell lays these over each other in a fixed order, and the later one wins:
   * selectedContainer covers activeContainer, and lockedTitle covers title and focusedTitle. The
   * container's height is a number because ChannelColumn multiplies it by the row's index.
   */
  cell: {
    container: { height: number };
    /** On air now. */
    activeContainer: ViewStyle;
    /** Under the finger, or the one whose details are open. */
    selectedContainer: ViewStyle;
    title: TextStyle;
    description: TextStyle;
    focusedTitle: TextStyle;
    focusedDescription: TextStyle;
    lockedTitle: TextStyle;
    icon: Size;
  };
  /**
   * The width has to be a number: both frames subtract it from the measured layout to learn how
   * much room the cells have, and HeldInView holds texts at it in browsers.
   */
  sidebar: { container: ViewStyle & { width: number }; logo: Size };
  /**
   * The height is a number for the same reason: the frames take it off the measured height.
   */
  timeline: { container: ViewStyle & { height: number }; text: TextStyle };
  /**
   * NowLabel halves the label's width to centre it on the present time, so a percentage would not
   * do here.
   */
  currentTime: { line: ViewStyle; label: ViewStyle & { width: number }; labelText: TextStyle };
}

interface EpgTabletTheme extends EpgTimelineTheme {
  datePicker: DatePickerTheme;
}

/** A list for each hour or each channel. */
export interface EpgPortraitTheme extends EpgGridTheme {
  topTabBar: { container: { height: number }; activeTab: ViewStyle; text: TextStyle };
  scrollableTabBar: {
    container: { height: number };
    /**
     * Tabs for hours and tabs for channels have widths of their own.
     */
    tab: { timeTabWidth: number; channelTabWidth: number; logo: Size };
    text: TextStyle;
  };
  row: {
    container: { height: number };
    titleContainerWithIcon: ViewStyle;
    title: TextStyle;
    description: TextStyle;
    lockedTitle: TextStyle;
    icon: Size;
    logo: { container: Size; image: Size };
    startTime: { text: TextStyle & { width: number } };
    /**
     * Bare colours and not styles, one for each state of the line.
     */
    timeElapsedLine: { height: number; activeColor: string; inactiveColor: string };
  };
  datePicker: DatePickerTheme;
  filters: FiltersTheme;
}

/** The last step of the present time. */
export const getTimeStep = (now: number, { currentTimeUpdateInterval }: EpgGridTheme) =>
  now - (now % (currentTimeUpdateInterval * SECOND));

/** Timeline colours are written as Android's own views read them, alpha first. */
const fromAlphaFirst = (color: string) => `#${color.slice(3)}${color.slice(1, 3)}`;

/** The densest phones are narrow for their number of pixels. */
const getLandscapeTitleSize = (pixelRatio: number) => (pixelRatio >= 4 ? 16 : 21);

/**
 * Read once at load: the themes below keep these values even if Theme were changed afterwards.
 */
const { regularFont, primaryTextColor, secondaryTextColor, primaryActiveColor } = Theme;
/**
 * Holds a colour and nothing else, so that a locked title keeps the font and size of the style
 * beneath it.
 */
const LOCKED = { color: '#7d7d7d' };
/**
 * The line height of the details in ProgramCell equals this height. Change both together, or cells
 * with marks and cells without would no longer align their texts.
 */
const MARK = { width: 22, height: 22 };
/** Opaque, since cells pass beneath. */
const EDGE = { backgroundColor: Theme.secondaryBackgroundColor };

/**
 * Builds a timeline theme from what differs between screens; the rest is fixed here. At 10 pixels
 * a minute, half an hour is 300 wide and a day of 24 hours 14400. The colour '#1affffff' turns
 * into '#ffffff1a', a white of about a tenth's opacity, because React Native reads alpha last.
 * focusedText is laid over both title and description, so it should hold only what focus changes.
 */
const makeTimelineTheme = (
  sizes: { row: number; title: number; sidebar: number; logo: Size; axis: number; marker: number },
  focusedText: TextStyle,
): EpgTimelineTheme => ({
  PIXELS_PER_MIN: 10,
  currentTimeUpdateInterval: 60,
  cell: {
    container: { height: sizes.row },
    icon: MARK,
    // Prepared once for the thousands of cells.
    ...StyleSheet.create({
      activeContainer: { backgroundColor: fromAlphaFirst('#1affffff') },
      selectedContainer: { backgroundColor: '#e40f74' },
      title: { fontFamily: regularFont, fontSize: sizes.title, color: primaryTextColor },
      description: { fontFamily: regularFont, fontSize: 14, color: secondaryTextColor },
      focusedTitle: focusedText,
      focusedDescription: focusedText,
      lockedTitle: LOCKED,
    }),
  },
  sidebar: { container: { ...EDGE, width: sizes.sidebar }, logo: sizes.logo },
  timeline: {
    container: { ...EDGE, height: sizes.axis },
    text: { fontFamily: regularFont, fontSize: 16, color: secondaryTextColor },
  },
  currentTime: {
    line: { width: sizes.marker, backgroundColor: primaryActiveColor },
    label: { width: 60, height: '50%', backgroundColor: primaryActiveColor },
    labelText: { fontFamily: regularFont, fontSize: 14, color: '#ffffff' },
  },
});

/**
 * The title size depends on the pixel ratio at load: a ratio of 3.5 gives 21, a ratio of 4 gives
 * 16. The empty style means that focus leaves the texts as they are.
 */
export const epgLandscapeTheme: EpgTimelineTheme = makeTimelineTheme(
  {
    row: 60,
    title: getLandscapeTitleSize(PixelRatio.get()),
    sidebar: 125,
    logo: { width: 50, height: 35 },
    axis: 52,
    marker: 2,
  },
  {},
);

/**
 * Alpha stands last here already, about 95 percent, so this colour must not go through
 * fromAlphaFirst.
 */
const DAY_LIST = { backgroundColor: '#FFFFFFF2' };
/**
 * A base to spread first and override after: with fontSize 14 following the spread, the result is
 * 14. In the other order this 18 would win.
 */
const DAY_TEXT: TextStyle = {
  fontFamily: regularFont,
  fontSize: 18,
  color: Theme.lightThemeTextColor,
  textAlign: 'center',
};

/**
 * Adds a list of days to the timeline. Its entries are columns 100 wide, with the day of the week
 * in larger type than the rest, 24 against 14. Focused texts change in weight only.
 */
export const epgTabletTheme: EpgTabletTheme = {
  ...makeTimelineTheme(
    {
      row: 71,
      title: 21,
      sidebar: 144,
      logo: { width: 70, height: 40 },
      axis: 48,
      marker: 1,
    },
    { fontWeight: '500' },
  ),
  datePicker: {
    toggler: { container: { height: 24 } },
    window: {
      container: DAY_LIST,
      line: {
        flexDirection: 'column',
        alignItems: 'center',
        justifyContent: 'center',
        height: 70,
        width: 100,
      },
      activeLine: { backgroundColor: '#4b4b4b' },
      lineText: { ...DAY_TEXT, fontSize: 14, width: '100%' },
      lineTextActive: { color: '#ffffff' },
      cellDOW: { ...DAY_TEXT, fontSize: 24 },
    },
  },
};

/**
 * Sets its own update interval, since it does not pass through makeTimelineTheme. Days are rows of
 * full width here and have no cellDOW. In the filters, the empty activeLine is there because the
 * type requires one; an active line differs by the colour of its text alone.
 */
export const epgPortraitTheme: EpgPortraitTheme = {
  currentTimeUpdateInterval: 60,
  topTabBar: {
    container: { height: 65 },
    activeTab: { borderBottomWidth: 2, borderBottomColor: primaryActiveColor },
    text: { fontFamily: regularFont, fontSize: 18, color: primaryTextColor },
  },
  scrollableTabBar: {
    container: { height: 56.5 },
    tab: { timeTabWidth: 92, channelTabWidth: 90, logo: { width: 50, height: 35 } },
    text: { fontFamily: regularFont, fontSize: 18, color: secondaryTextColor },
  },
  row: {
    container: { height: 90 },
    titleContainerWithIcon: { width: '85%' },
    title: { fontFamily: regularFont, fontSize: 18, color: primaryTextColor },
    description: { fontFamily: regularFont, fontSize: 14, color: secondaryTextColor },
    lockedTitle: LOCKED,
    icon: MARK,
    logo: { container: { width: 86, height: 70 }, image: { width: 50, height: 40 } },
    startTime: {
      text: { width: 64, fontFamily: regularFont, fontSize: 16, color: secondaryTextColor },
    },
    timeElapsedLine: {
      height: 1,
      activeColor: primaryActiveColor,
      inactiveColor: 'rgba(255,255,255,0.3)',
    },
  },
  datePicker: {
    toggler: { container: { height: 30 } },
    window: {
      container: DAY_LIST,
      line: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        height: 50,
        width: '100%',
      },
      activeLine: { backgroundColor: '#a4a4a4' },
      lineText: { ...DAY_TEXT, width: '80%' },
      lineTextActive: { color: '#000000' },
    },
  },
  filters: {
    window: {
      container: { backgroundColor: '#FFFFFF' },
      line: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 55 },
      activeLine: {},
      lineText: {
        maxWidth: 180,
        fontFamily: regularFont,
        fontSize: 18,
        color: Theme.lightThemeTextColor,
      },
      lineTextActive: { color: '#00a0de' },
      categoryItemCount: { fontFamily: regularFont, fontSize: 16, color: Theme.labelTextColor },
      filterRowItem: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
      },
      icon: { width: 18, height: 18 },
    },
  },
};
