/*
 * Draws one pressable row of a list of showings, with the time above the channel name, each cut to
 * one line, and an arrow at the end. It keeps no state and leaves the effect of a press to its
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { hoverStyles, Icon, PressArea } from '@/ui';

interface ShowtimeProps {
  /** Day and time. */
  text: string;
  channelName: string;
  onPress?: () => void;
  /**
   * Goes only into the arrow's test ID: index 0 gives `more_0`.
   */
  index?: number;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 15 },
  texts: { flex: 1 },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    letterSpacing: 1,
    color: Theme.primaryTextColor,
  },
  channel: {
    marginTop: 4,
    fontFamily: Theme.regularFont,
    fontSize: Device.isTabletOrWeb ? 16 : 15,
    color: Theme.secondaryTextColor,
  },
  arrow: { width: 20, height: 20 },
});

/** One showing of a programme. */
export const Showtime = ({ text, channelName, onPress, index }: ShowtimeProps) => (
  <PressArea onPress={onPress} style={styles.row} hoverStyle={hoverStyles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Text numberOfLines={1} style={styles.channel}>
        {channelName}
      </Text>
    </View>
    <Icon name="arrow_right" testID={`more_${index}`} style={styles.arrow} />
  </PressArea>
);
