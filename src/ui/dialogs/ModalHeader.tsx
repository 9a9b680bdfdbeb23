import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { useInsets } from '@/platform/safeArea/useInsets';
import { Icon } from '../icon/Icon';

export interface ModalHeaderProps {
  onPress: () => void;
  iconName?: string;
  style?: { iconContainer?: StyleProp<ViewStyle>; iconClose?: StyleProp<ViewStyle> };
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingTop: Device.isAndroid ? 10 : 40,
    paddingHorizontal: 17,
    // Above a spinner that covers the dialog: waiting can be given up.
    zIndex: 1,
  },
  browserBox: { position: 'absolute', right: 44, top: 10, width: 31, height: 31, zIndex: 99999 },
  icon: { width: 31, height: 31 },
});

/** Between the status bar and the cross. */
const GAP = 10;

/** The row with the cross that closes a dialog. */
export function ModalHeader({ onPress, iconName = 'close', style }: ModalHeaderProps) {
  const { top } = useInsets();
  const row = StyleSheet.flatten([styles.row, style?.iconContainer]);
  const belowBar = { paddingTop: Math.max(Number(row?.paddingTop), top && top + GAP) };
  return (
    <View style={Device.isWeb ? [styles.browserBox, style?.iconContainer] : [row, belowBar]}>
      <Icon
        name={iconName}
        onPress={() => onPress()}
        testID="close_button"
        style={[styles.icon, style?.iconClose]}
      />
    </View>
  );
}
