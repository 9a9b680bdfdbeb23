import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { ICONS } from '@/base/constants/icons';
import { Theme } from '@/base/theme';
import { hoverStyles, Icon, Picture, PressArea } from '@/ui';
import { getIconLabel } from '@/ui/icon/iconLabels';

export const ROW_HEIGHT = 57;

interface PlayListItemProps {
  title: string;
  /** When it is shown; tells episodes of one name apart. */
  releaseDate?: string;
  /** Opens the details of the row. */
  onPress: (event: GestureResponderEvent) => void;
  /** Without it there is no play icon. */
  onPlayPress?: () => void;
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#6C6C6C',
  },
  // Below the texts, so that the play icon is no button inside a button.
  area: StyleSheet.absoluteFill,
  texts: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    pointerEvents: 'none',
  },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.episodes,
    color: Theme.primaryTextColor,
  },
  date: {
    fontFamily: Theme.regularFont,
    fontSize: 15,
    alignSelf: 'center',
    color: Theme.secondaryTextColor,
  },
  play: { width: 32, height: 32, marginHorizontal: 12 },
  arrow: { width: 24, height: 24, pointerEvents: 'none' },
});

/** A season, an episode or a showing. */
export const PlayListItem = ({ title, releaseDate, onPress, onPlayPress }: PlayListItemProps) => (
  <View style={styles.row}>
    <PressArea
      onPress={onPress}
      accessibilityLabel={title}
      style={styles.area}
      hoverStyle={hoverStyles.row}
    />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {releaseDate ? <Text style={styles.date}>{releaseDate}</Text> : null}
    </View>
    {onPlayPress ? (
      <Icon
        name="play_circle"
        accessibilityLabel={`${getIconLabel('play_circle')}: ${title}`}
        onPress={onPlayPress}
        style={styles.play}
      />
    ) : null}
    <View style={styles.arrow}>
      <Picture source={ICONS.arrow_right} />
    </View>
  </View>
);
