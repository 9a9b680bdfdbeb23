import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { FormButtons } from '../buttons/FormButtons';
import { Icon } from '../icon/Icon';
import { Hr } from '../widgets/Hr';
import { ModalHeader } from './ModalHeader';

export interface ConfirmationModalProps {
  header?: string;
  /** A list gives one paragraph for each text. */
  message?: string | readonly string[];
  /** Small icon beside the title. */
  icon?: string;
  /** Large picture above the title. */
  logo?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  onConfirm?: () => void;
  /** Also closes the dialog where `onClose` is no function. */
  onCancel?: () => void;
  onClose?: (() => void) | null;
  mode?: 'portrait' | 'landscape';
  style?: StyleProp<ViewStyle>;
}

const MAX_TEXT_WIDTH = 640;
const MAX_LINES = Device.isWeb ? undefined : 50;

const styles = StyleSheet.create({
  dialog: {
    flex: 1,
    backgroundColor: Theme.primaryBackgroundColor,
    paddingHorizontal: Theme.primaryMargin,
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Theme.BU,
    marginHorizontal: Device.isTabletOrWeb ? '10%' : 0,
  },
  logo: { width: 115, height: 115, alignSelf: 'center', marginBottom: 40 },
  titleColumn: { alignItems: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: 20,
    height: 20,
    marginBottom: Device.isTabletOrWeb ? 15 : 10,
    marginRight: Device.isTabletOrWeb ? 15 : 0,
  },
  landscapeIcon: { marginLeft: Theme.BU, marginRight: Theme.BU, marginBottom: Theme.BU },
  header: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 25,
    color: Theme.primaryTextColor,
    textAlign: 'center',
    marginHorizontal: 18,
    marginBottom: 10,
  },
  rule: { alignSelf: 'center', width: '100%', maxWidth: MAX_TEXT_WIDTH, marginBottom: 20 },
  message: { maxWidth: MAX_TEXT_WIDTH, gap: 14 },
  buttons: { marginVertical: 18 },
});

const landscapeHeader = StyleSheet.create({
  iconContainer: { justifyContent: 'flex-start', paddingTop: 17, paddingHorizontal: 0 },
});

const paragraphsOf = (message: ConfirmationModalProps['message'] = []) =>
  (typeof message === 'string' ? [message] : message).map((text, index) => ({ text, index }));

/** A question, notice or failure. It closes nothing by itself: its handlers do. */
export function ConfirmationModal({
  header,
  message,
  icon,
  logo,
  confirmLabel,
  cancelLabel,
  onConfirm,
  onCancel,
  onClose,
  mode,
  style,
}: ConfirmationModalProps) {
  const close = typeof onClose === 'function' ? onClose : onCancel;
  const isLandscape = mode === 'landscape';
  return (
    <View role="dialog" aria-modal aria-label={header} style={[styles.dialog, style]}>
      {close ? (
        <ModalHeader
          onPress={close}
          style={isLandscape && !Device.isWeb ? landscapeHeader : undefined}
        />
      ) : null}
      <ScrollView contentContainerStyle={styles.content}>
        {logo ? <Icon name={logo} style={styles.logo} /> : null}
        <View style={isLandscape ? styles.titleRow : styles.titleColumn}>
          {icon ? (
            <Icon name={icon} style={[styles.icon, isLandscape && styles.landscapeIcon]} />
          ) : null}
          {header ? (
            <Text accessibilityRole="header" style={styles.header}>
              {header}
            </Text>
          ) : null}
        </View>
        <Hr style={styles.rule} />
        <View style={styles.message}>
          {paragraphsOf(message).map(({ text, index }) => (
            <Text key={index} numberOfLines={MAX_LINES} style={globalStyles.secondaryDescription}>
              {text}
            </Text>
          ))}
        </View>
        <FormButtons
          isWide={isLandscape || undefined}
          buttons={[
            confirmLabel
              ? { title: confirmLabel, onPress: onConfirm, testID: 'confirm_button' }
              : false,
            cancelLabel
              ? {
                  title: cancelLabel,
                  onPress: onCancel,
                  isSecondary: true,
                  testID: 'cancel_button',
                }
              : false,
          ]}
          style={styles.buttons}
        />
      </ScrollView>
    </View>
  );
}
