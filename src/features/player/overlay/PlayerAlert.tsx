import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Alert } from '@/ui';

const { isPhone } = Device;

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    // The seek bar stays in reach: some messages are about it.
    bottom: isPhone ? Theme.playerFooterHeight + 20 : 0,
    pointerEvents: 'box-none',
    zIndex: 1000,
  },
  alert: isPhone
    ? { width: '75%', marginHorizontal: '12.5%' }
    : { top: 50, left: 0, width: '100%', alignItems: 'center' },
  box: { borderRadius: 4, maxWidth: '90%' },
  phoneBox: { borderRadius: 4, paddingVertical: 12 },
});

/** The line in which the player tells the viewer something. */
export const PlayerAlert = ({ message }: { message: string }) => (
  <View style={styles.area}>
    <Alert
      key={message}
      message={message}
      style={styles.alert}
      innerContainerStyle={isPhone ? styles.phoneBox : styles.box}
      disableClicksOnContainer={!isPhone}
      pop={isPhone}
    />
  </View>
);
