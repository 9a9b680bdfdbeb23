/*
 * Draws one programme as a row, with its start time, title, description and a line that fills as
 * the programme runs. ProgramPage hands over the entry and the place; useMinute supplies the share
 * that has run, and that one number both sets the width of the line and decides whether the title
 * is greyed as past. A locked programme shows the locked title instead of its name, in the
 * accessibility label too, and no description.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { getHoursAndMinutes } from '@/base/time/digits';
import { useMinute } from '@/base/time/minuteClock';
import { getProgressPercentage } from '@/base/values';
import type { ProgramModel } from '@/models/items';
import { Picture, PressArea } from '@/ui';
import { ChannelLogo } from '../ChannelLogo';
import { type EpgPortraitTheme, getTimeStep } from '../themes';
import type { ListEntry } from './entries';

interface ProgramRowProps {
  entry: ListEntry;
  /**
   * Offset within the scrolled content, index times row height: index 11 with rows of 60 lies at
   * 660. Only the rows in the drawn window are mounted, so nothing above would push this one down
   * to its place.
   */
  top: number;
  /**
   * True on pages of all channels. On a page of one channel the logo is left out and the indented
   * style pads the row instead.
   */
  hasLogo: boolean;
  theme: EpgPortraitTheme;
  lockedContentTitle: string;
  onPress: (program: ProgramModel) => void;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 16,
  },
  indented: { paddingLeft: 16 },
  logo: { alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, height: '100%', justifyContent: 'center', gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  titleText: { flexShrink: 1 },
  past: { color: Theme.secondaryTextColor },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

/** A programme with the part of it that has run. */
export function ProgramRow({
  entry: { channel, program, airTime },
  top,
  hasLogo,
  theme: portraitTheme,
  lockedContentTitle,
  onPress,
}: ProgramRowProps) {
  const { data } = program;
  const theme = portraitTheme.row;
  // Run time over whole length, both in the unit of airTime: for 20:00 to 21:00 with the stepped
  // time at 20:15, that is 15 minutes of 60.
  const percent = useMinute((now) =>
    getProgressPercentage(
      getTimeStep(now, portraitTheme) - airTime.start,
      airTime.end - airTime.start,
    ),
  );
  // Compared exactly, so the helper has to return 100 itself for the end. The filled part is then
  // not drawn, and the line shows its inactive colour alone.
  const isOver = percent === 100;
  const title = data.isLocked ? lockedContentTitle : data.name;
  const startTime = getHoursAndMinutes(data.start);
  const { activeColor, inactiveColor, height } = theme.timeElapsedLine;
  return (
    <PressArea
      accessibilityLabel={`${title}, ${channel.name}, ${startTime}`}
      onPress={() => onPress(program)}
      style={[styles.row, theme.container, { top }, !hasLogo && styles.indented]}
    >
      {hasLogo ? (
        <View style={[styles.logo, theme.logo.container]}>
          <ChannelLogo channel={channel} size={theme.logo.image} />
        </View>
      ) : null}
      <Text style={theme.startTime.text}>{startTime}</Text>
      <View style={styles.body}>
        <View style={[styles.title, theme.titleContainerWithIcon]}>
          <Text
            numberOfLines={1}
            style={[
              theme.title,
              styles.titleText,
              isOver && styles.past,
              data.isLocked && theme.lockedTitle,
            ]}
          >
            {title}
          </Text>
          {data.icons?.map((icon, index) => (
            <Picture key={data.iconsAsString?.[index]} source={icon} box={theme.icon} />
          ))}
        </View>
        {data.isLocked || !data.longDescription ? null : (
          <Text numberOfLines={1} style={theme.description}>
            {data.longDescription}
          </Text>
        )}
        <View style={[styles.line, { height, backgroundColor: inactiveColor }]}>
          {isOver ? null : (
            <View style={{ height, width: `${percent}%`, backgroundColor: activeColor }} />
          )}
        </View>
      </View>
    </PressArea>
  );
}
