/*
 * Draws the time labels of the axis for the drawn part of the day, while the axis itself is as
 * wide as the whole day. Labels are placed from the day's start, so they stay put when the drawn
 * part changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getHoursAndMinutes } from '@/base/time/digits';
import { MINUTE } from '@/base/time/units';
import { type TimeSpan, toWidth } from '../geometry';
import type { EpgTimelineTheme } from '../themes';
import { NowLabel } from './NowMarker';

interface TimeAxisProps {
  day: TimeSpan;
  /** The part to draw. */
  drawn: TimeSpan;
  theme: EpgTimelineTheme;
  currentTimeLabelText: string;
}

const STEP = 30 * MINUTE;

const styles = StyleSheet.create({
  axis: { height: '100%' },
  time: { position: 'absolute', top: 4, paddingLeft: 8 },
});

export function TimeAxis({ day, drawn, theme, currentTimeLabelText }: TimeAxisProps) {
  const times: number[] = [];
  // Steps from drawn.start without rounding, so that start decides where labels fall. From 18:00
  // to 19:30 it yields 18:00, 18:30 and 19:00.
  for (let time = drawn.start; time < drawn.end; time += STEP) times.push(time);
  return (
    <View style={[styles.axis, { width: toWidth(day, theme.PIXELS_PER_MIN) }]}>
      {times.map((time) => (
        <Text
          key={time}
          style={[
            theme.timeline.text,
            styles.time,
            { left: toWidth({ start: day.start, end: time }, theme.PIXELS_PER_MIN) },
          ]}
        >
          {getHoursAndMinutes(time)}
        </Text>
      ))}
      <NowLabel day={day} theme={theme} text={currentTimeLabelText} />
    </View>
  );
}
