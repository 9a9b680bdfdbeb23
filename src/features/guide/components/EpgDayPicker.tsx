/*
 * Draws the days that the guide can show and reports the one that is pressed. The list is worked
 * out anew from `now` and the archive's length on each render, and nothing about the choice is
 * kept here: a press goes out through changeDate and comes back as selectedDate. Once the days are
 * laid out, the list scrolls to the chosen one. Tablets get a horizontal strip, phones and
 * browsers a vertical list, which in browsers can also be closed by a press beside it.
 */
import { type ComponentRef, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device, getActualHeight } from '@/base/device';
import { Theme } from '@/base/theme';
import { logEvent } from '@/state/store';
import { PressArea } from '@/ui';
import { describeInOneLine, describeInTwoLines, isSameDay, listDays } from '../days';
import type { DatePickerTheme } from '../grid/themes';
import { toggleDatePicker } from '../headerControls/useGuideDatePicker';

/** The day request of the guide. */
export interface EpgGridFilter {
  filters: readonly { key: 'date'; value: Date }[];
}

interface EpgDayPickerProps {
  changeDate: (request: EpgGridFilter) => void;
  displayDatePicker: boolean;
  now: Date;
  selectedDate: Date;
  /** Past days that the archive still has. */
  daysBack: number;
  theme: DatePickerTheme;
}

/** Days left of the chosen one in the strip. */
const DAYS_BEFORE = 2;
const BROWSER_LIST = { width: 280, maxHeight: '80%' } as const;

const styles = StyleSheet.create({
  list: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 99 },
  // As wide as its days, below the day that opens it.
  browserList: {
    position: 'absolute',
    top: 0,
    left: Theme.primaryMargin,
    zIndex: 99,
    ...BROWSER_LIST,
    borderRadius: 4,
  },
  besideList: { ...StyleSheet.absoluteFill, zIndex: 98 },
  strip: { zIndex: 99 },
  // The days' own ground lets a little through, which must not be the guide's texts.
  ground: { backgroundColor: Theme.primaryBackgroundColor, overflow: 'hidden' },
  days: { flexShrink: 1 },
  wholeList: { flexGrow: 1 },
});

/**
 * Tablets are asked about first, so a tablet gets the strip even in a browser.
 */
const getPlacement = () => {
  if (Device.isTablet) return styles.strip;
  return Device.isWeb ? styles.browserList : styles.list;
};

/** The days of the guide: a list over it on phones and in browsers, a strip above it on tablets. */
export function EpgDayPicker(props: EpgDayPickerProps) {
  // Closing unmounts the days, so each opening lays them out again and scrolls to the chosen day
  // afresh.
  return props.displayDatePicker ? <Days {...props} /> : null;
}

function Days({ changeDate, now, selectedDate, daysBack, theme }: EpgDayPickerProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { window: sheet, toggler } = theme;
  const days = listDays(now, daysBack);

  // Called when the size of the content is known, since before that there is nothing to scroll
  // through. Without animation the list seems to open at the right place.
  const showChosen = () => {
    const index = days.findIndex((day) => isSameDay(day, selectedDate));
    if (Device.isTablet) {
      // Must be a plain number in the theme, as a percentage would become NaN. With seven days
      // back, today has index 7 and the strip moves by five widths, which leaves two days to its
      // left.
      const width = Number(sheet.line.width);
      scroll.current?.scrollTo({ x: (index - DAYS_BEFORE) * width, animated: false });
    } else {
      // Half the height less the toggler above the list. With a height of 800, a toggler of 50 and
      // lines of 40, the day at index 10 is scrolled by 400 - 350 = 50 and stands 350 below the
      // top of the list.
      const middle = getActualHeight() / 2 - toggler.container.height;
      scroll.current?.scrollTo({ y: index * sheet.line.height - middle, animated: false });
    }
  };

  const choose = (day: Date) => {
    changeDate({ filters: [{ key: 'date', value: day }] });
    // The ISO text is in UTC and may name another date than the one pressed: half past midnight on
    // 5 March at +01:00 is logged as 4 March, 23:30.
    logEvent({
      type: 'navigation',
      subtype: 'epgFullDay',
      content1: day.getTime(),
      content2: day.toISOString(),
    });
  };

  const list = (
    <View style={[styles.ground, getPlacement()]}>
      <ScrollView
        ref={scroll}
        style={[sheet.container, styles.days, Device.isPhone && styles.wholeList]}
        horizontal={Device.isTablet}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showChosen}
        testID="day_list"
      >
        {days.map((day) => {
          // Compares calendar days, because the listed ones carry the time of day of `now`, which
          // the chosen date need not share.
          const isChosen = isSameDay(day, selectedDate);
          const text = [sheet.lineText, isChosen && sheet.lineTextActive];
          const [weekday, date] = describeInTwoLines(day);
          return (
            <PressArea
              key={day.getTime()}
              aria-selected={isChosen}
              testID={`day_${day.getDate()}`}
              onPress={() => choose(day)}
              style={[sheet.line, isChosen && sheet.activeLine]}
            >
              {Device.isTablet ? (
                <>
                  <Text numberOfLines={1} style={[sheet.cellDOW, isChosen && sheet.lineTextActive]}>
                    {weekday}
                  </Text>
                  <Text numberOfLines={1} style={text}>
                    {date}
                  </Text>
                </>
              ) : (
                <Text numberOfLines={1} style={text}>
                  {describeInOneLine(day, now)}
                </Text>
              )}
            </PressArea>
          );
        })}
      </ScrollView>
    </View>
  );
  // In browsers an unseen area around the list closes it. It lies one zIndex below the list, so
  // presses on days still reach them, and the tab key passes it by.
  if (!Device.isWeb) return list;
  return (
    <>
      <Pressable tabIndex={-1} onPress={toggleDatePicker} style={styles.besideList} />
      {list}
    </>
  );
}
