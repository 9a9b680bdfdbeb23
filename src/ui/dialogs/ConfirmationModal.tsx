import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { Button } from '../buttons/Button';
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

const MAX_LINES = Device.isWeb ? undefined : 50;

const styles = StyleSheet.create({
  dialog: {
    flex: 1,
    backgroundColor: Theme.primaryBackgroundColor,
    paddingHorizontal: Theme.primaryMargin,
  },
  seeThrough: { backgroundColor: 'rgba(0,0,0,0.9)' },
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
  rule: { marginBottom: 20 },
  buttonColumn: { alignSelf: 'stretch', marginTop: 10, alignItems: 'center' },
  // The cancel button comes second, so a reversed row has it on the left.
  buttonRow: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: 10,
  },
  button: { margin: Theme.BU / 2 },
});

const landscapeHeader = StyleSheet.create({
  iconContainer: { justifyContent: 'flex-start', paddingTop: 17, paddingHorizontal: 0 },
});

const buttonStyle = { button: styles.button };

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
  const isWide = isLandscape || Device.isTabletOrWeb;
  return (
    <View
      role="dialog"
      aria-modal
      aria-label={header}
      style={[styles.dialog, close && styles.seeThrough, style]}
    >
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
        {paragraphsOf(message).map(({ text, index }) => (
          <Text key={index} numberOfLines={MAX_LINES} style={globalStyles.secondaryDescription}>
            {text}
          </Text>
        ))}
        <View style={isWide ? styles.buttonRow : styles.buttonColumn}>
          {confirmLabel ? (
            <Button
              title={confirmLabel}
              onPress={onConfirm}
              style={buttonStyle}
              testID="confirm_button"
            />
          ) : null}
          {cancelLabel ? (
            <Button
              isSecondary
              title={cancelLabel}
              onPress={onCancel}
              style={buttonStyle}
              testID="cancel_button"
            />
          ) : null}
        </View>
      </ScrollView>
    </View>
  );
}
