import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

const isWide = Device.isTabletOrWeb;
const RAISE = 50;

export const loginPageStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: Theme.BU },
  column: isWide
    ? { alignSelf: 'center', width: 500, maxWidth: '100%' }
    : { marginHorizontal: Theme.primaryMargin },
  /**
   * Nearer to the thumb's reach, unless an error box needs the room. Room below moves the middle up,
   * and the title stays in reach where a keyboard leaves less room than there is to show.
   */
  raised: isWide ? {} : { marginBottom: 2 * RAISE },
  rule: { marginBottom: 24 },
  message: { marginBottom: 20 },
  buttons: { gap: 12, flexDirection: isWide ? 'row-reverse' : 'column' },
  singleButton: isWide ? { marginHorizontal: '22%' } : {},
});

export const signInStyle = { button: isWide ? { flex: 2 } : undefined };
export const trialStyle = { button: isWide ? { flex: 10 } : undefined };
