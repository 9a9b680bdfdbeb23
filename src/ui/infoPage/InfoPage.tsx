import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { SharedBackgroundContext } from '../background/Background';
import { Notice } from '../dialogs/Notice';

interface InfoPageProps {
  heading?: string | null;
  message?: string;
  /** Drawn under the message. */
  children?: ReactNode;
  onClose?: (() => void) | null;
  mode?: 'portrait' | 'landscape';
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  // Beside a menu a ground of its own would cut a piece out of the common one.
  clear: { backgroundColor: 'transparent' },
  // The cross stands at the right of the texts.
  withClose: { flexDirection: 'row-reverse' },
  message: {
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 24,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
});

const closeInCorner = {
  iconContainer: { position: 'absolute', right: 10, top: Device.isIos ? 0 : 15 },
} as const;

/** Tells the viewer why there is nothing else to see. */
export const InfoPage = ({
  heading,
  message,
  children,
  onClose,
  mode = 'portrait',
  hideIcon = false,
  style,
}: InfoPageProps) => (
  <Notice
    isPage
    title={heading || t('COMMON.INFORMATION')}
    message={message}
    icon={hideIcon ? undefined : 'warning_yellow'}
    isIconBeside={mode === 'landscape'}
    close={onClose}
    closeStyle={mode === 'landscape' ? closeInCorner : undefined}
    textStyle={styles.message}
    style={[use(SharedBackgroundContext) && styles.clear, onClose && styles.withClose, style]}
  >
    {children}
  </Notice>
);
