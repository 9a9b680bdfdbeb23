/*
 * Marks the present time by a line over the cells and a label on the axis. Both take their place
 * from one hook, so they agree, and both draw nothing when the day does not contain the present.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useMinute } from '@/base/time/minuteClock';
import { isInSpan, type TimeSpan, toWidth } from '../geometry';
import { type EpgTimelineTheme, getTimeStep } from '../themes';

interface NowMarkerProps {
  day: TimeSpan;
  theme: EpgTimelineTheme;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  label: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
});

/** Nothing on days without a present time. */
const useNowX = (day: TimeSpan, theme: EpgTimelineTheme) =>
  useMinute((minute) => {
    // The rounded time serves for the check as well as for the position.
    const now = getTimeStep(minute, theme);
    return isInSpan(now, day)
      ? toWidth({ start: day.start, end: now }, theme.PIXELS_PER_MIN)
      : undefined;
  });

/** Runs over the cells; moving it draws none of them again. */
export function NowLine({ day, theme }: NowMarkerProps) {
  // Compared with undefined, since 0 is a valid place at the very start of the day.
  const left = useNowX(day, theme);
  if (left === undefined) return null;
  return <View testID="now_line" style={[styles.line, theme.currentTime.line, { left }]} />;
}

/** Its foot on the axis. */
export function NowLabel({ day, theme, text }: NowMarkerProps & { text: string }) {
  const x = useNowX(day, theme);
  if (x === undefined) return null;
  // Centres the label: at x 900 and a width of 60 it begins at 870.
  const left = x - theme.currentTime.label.width / 2;
  return (
    <View style={[styles.label, theme.currentTime.label, { left }]}>
      <Text numberOfLines={1} style={theme.currentTime.labelText}>
        {text}
      </Text>
    </View>
  );
}
