import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Alert } from '@/ui';

const { isPhone } = Device;

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    // The seek bar stays in reach: some messages are about it.
    bottom: isPhone ? Theme.playerFooterHeight + 15 : 0,
    pointerEvents: 'box-none',
    zIndex: 1000,
  },
  alert: isPhone
    ? { width: '75%', marginHorizontal: '12.5%' }
    : { top: 50, left: 0, width: '100%', alignItems: 'center' },
  box: { borderRadius: 4, maxWidth: '90%' },
  // A phone on its side has no more room between the seek bar and the volume.
  phoneBox: { borderRadius: 4, paddingVertical: 5 },
  phoneMessage: { fontSize: 14, lineHeight: 18 },
});

/** The line in which the player tells the viewer something. */
export const PlayerAlert = ({ message }: { message: string }) => (
  <View style={styles.area}>
    <Alert
      key={message}
      message={message}
      style={styles.alert}
      innerContainerStyle={isPhone ? styles.phoneBox : styles.box}
      messageStyle={isPhone && styles.phoneMessage}
      disableClicksOnContainer={!isPhone}
      pop={isPhone}
    />
  </View>
);
