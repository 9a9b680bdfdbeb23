import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

const PHONE_ICON = 30;
const SMALL_ICON = 20;

const square = (side: number) => ({ width: side, height: side });

export const filterStyles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 55, gap: 12 },
  /** Keeps the title in the middle, opposite to the icons. */
  blank: { width: PHONE_ICON + Theme.BU },
  title: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: 22,
    color: Theme.lightThemeTextColor,
    textAlign: Device.isPhone ? 'center' : 'left',
  },
  icon: square(PHONE_ICON),
  resetIcon: square(Device.isPhone ? PHONE_ICON : SMALL_ICON),
  arrow: square(PHONE_ICON),
  /** What is pressed to choose the row; further controls stand beside it. */
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: '100%' },
  name: { flexShrink: 1 },
  /** Between its box and its count. */
  category: { flex: 1, maxWidth: '100%' },
  hovered: { backgroundColor: 'rgba(0, 0, 0, 0.06)' },
});
