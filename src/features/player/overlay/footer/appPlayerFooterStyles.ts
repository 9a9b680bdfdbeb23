import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

export const appPlayerFooterStyles = StyleSheet.create({
  box: { justifyContent: 'flex-end' },
  // Texts stay readable over bright pictures; the shade begins above them, without an edge.
  shade: { ...StyleSheet.absoluteFill, top: -Theme.playerFooterHeight, pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Theme.playerFooterHeight,
    marginBottom: Device.isTablet ? 0 : 15,
    gap: Theme.BU,
  },
  icon: { width: 29, height: 29 },
  bar: { flex: 1 },
});
