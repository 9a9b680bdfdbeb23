import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Icon } from '@/ui';

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  icon: { width: 64, height: 64 },
  text: { fontFamily: Theme.regularFont, fontSize: 21, color: Theme.primaryTextColor },
});

/** The picture is on another screen. */
export const TvCastOverlay = ({ castedDeviceName }: { castedDeviceName?: string }) => (
  <View style={styles.notice}>
    <Icon name="cast_appletv" style={styles.icon} />
    {castedDeviceName ? (
      <Text style={styles.text}>{`${t('PLAYER.PLAYING_ON')} "${castedDeviceName}"`}</Text>
    ) : null}
  </View>
);
