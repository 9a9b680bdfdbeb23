import { type ReactNode, use } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Hr, Icon, ModalHeader, SharedBackgroundContext } from '..';

export interface InfoPageProps {
  heading?: string | null;
  message?: string;
  /** Drawn under the message. */
  children?: ReactNode;
  onClose?: (() => void) | null;
  mode?: 'portrait' | 'landscape';
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MAX_TEXT_WIDTH = 560;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'black',
    paddingHorizontal: Theme.primaryMargin,
  },
  // Beside a menu a ground of its own would cut a piece out of the common one.
  clear: { backgroundColor: 'transparent' },
  withClose: { flexDirection: 'row' },
  scroll: { flex: 1, alignSelf: 'stretch' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  titleColumn: { alignItems: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, margin: 10 },
  heading: {
    fontFamily: Theme.regularFont,
    fontSize: 25,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
  rule: { alignSelf: 'center', width: '100%', maxWidth: MAX_TEXT_WIDTH, marginVertical: 16 },
  message: {
    maxWidth: MAX_TEXT_WIDTH,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 24,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
    marginBottom: 24,
  },
});

const closeInCorner = {
  iconContainer: { position: 'absolute', right: 10, top: Device.isIos ? 0 : 15 },
} as const;

/** Tells the viewer why there is nothing else to see. */
export const InfoPage = ({
  heading,
  message = '',
  children,
  onClose,
  mode = 'portrait',
  hideIcon = false,
  style,
}: InfoPageProps) => (
  <View
    style={[
      styles.page,
      use(SharedBackgroundContext) && styles.clear,
      onClose && styles.withClose,
      style,
    ]}
  >
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <View style={mode === 'landscape' ? styles.titleRow : styles.titleColumn}>
        {hideIcon ? null : <Icon name="warning_yellow" style={styles.icon} />}
        <Text accessibilityRole="header" style={styles.heading}>
          {heading || t('COMMON.INFORMATION')}
        </Text>
      </View>
      <Hr style={styles.rule} />
      {message ? <Text style={styles.message}>{message}</Text> : null}
      {children}
    </ScrollView>
    {onClose ? (
      <ModalHeader onPress={onClose} style={mode === 'landscape' ? closeInCorner : undefined} />
    ) : null}
  </View>
);
