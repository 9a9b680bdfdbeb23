import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Icon } from '@/ui';

interface MiniPlayerDetailProps {
  title: string;
  subtitle: string;
  isPaused: boolean;
  onPlayPausePress: () => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

const PRESS_MARGIN = 35;

const styles = StyleSheet.create({
  column: { padding: 12, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    width: '85%',
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.primaryTextColor,
  },
  subtitle: { fontSize: 15, color: Theme.secondaryTextColor },
  icon: { width: 24, height: 24 },
});

/** Beside the small picture. A phone's has no cross: it is thrown out to a side. */
export const MiniPlayerDetail = ({
  title,
  subtitle,
  isPaused,
  onPlayPausePress,
  onClose,
  style,
}: MiniPlayerDetailProps) => (
  <View style={[styles.column, style]}>
    <View style={styles.row}>
      <Text numberOfLines={Device.isPhone ? 1 : 2} style={styles.title}>
        {title}
      </Text>
      {Device.isPhone ? null : (
        <Icon
          name="close"
          testID="close_button"
          onPress={onClose}
          hitSlop={PRESS_MARGIN}
          style={styles.icon}
        />
      )}
    </View>
    <View style={styles.row}>
      <Text numberOfLines={Device.isPhone ? 2 : 1} style={[styles.title, styles.subtitle]}>
        {subtitle}
      </Text>
      <Icon
        name={isPaused ? 'play_arrow_player' : 'player_pause'}
        testID="play/pause_button"
        onPress={onPlayPausePress}
        hitSlop={PRESS_MARGIN}
        style={styles.icon}
      />
    </View>
  </View>
);
