/*
 * Shows a title, a text field and two buttons in a modal over a dimmed backdrop. The text belongs
 * to the caller: it comes in as `field.value`, edits go out through the handlers in `field`, and
 * `onConfirm` gets no argument, so the caller reads its own state. The OK button and the
 * keyboard's done key share one `confirm`, while the cancel button and the platform's close
 * request share `onCancel`. The modal is visible for as long as it is mounted, so the caller
 * closes it by no longer rendering it.
 */
import { StyleSheet, Text, type TextInputProps, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Modal } from '@/kit/primitives';
import { FormButtons } from '../buttons/FormButtons';
import { CustomKeyboardAvoidingView } from '../inputs/CustomKeyboardAvoidingView';
import { TextField } from '../inputs/TextField';

interface TextDialogProps {
  title: string;
  description?: string;
  /** For the text field; the dialog sees to its looks and to the focus. */
  field: TextInputProps & { value: string };
  /** Not to be had while the field is empty. */
  onConfirm: () => void;
  onCancel: () => void;
}

const WIDTH = 440;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Theme.BU,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  dialog: {
    width: '100%',
    maxWidth: WIDTH,
    padding: 24,
    borderRadius: 8,
    backgroundColor: Theme.alertTextColor,
  },
  title: { fontFamily: Theme.regularFont, fontSize: 25, color: Theme.primaryTextColor },
  description: {
    marginTop: 8,
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.secondaryTextColor,
  },
  field: { marginTop: 16 },
});

/** Asks for one line of text, and stays clear of the keyboard on the screen. */
export function TextDialog({ title, description, field, onConfirm, onCancel }: TextDialogProps) {
  // Only the empty string counts: a single space can be confirmed.
  const isEmpty = field.value === '';
  // The done key gets here without passing the button's `isDisabled`, so the check has to be made
  // here as well.
  const confirm = () => {
    if (!isEmpty) onConfirm();
  };
  // `field` is spread after the defaults for focus and the done key, so an `onSubmitEditing` in it
  // would take the place of `confirm`. The style comes after the spread and stays the dialog's
  // own.
  return (
    <Modal visible transparent animationType="fade" onRequestClose={onCancel}>
      <CustomKeyboardAvoidingView>
        <View style={styles.backdrop}>
          <View role="dialog" aria-modal aria-label={title} style={styles.dialog}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {description ? <Text style={styles.description}>{description}</Text> : null}
            <TextField
              autoFocus
              returnKeyType="done"
              onSubmitEditing={confirm}
              {...field}
              style={styles.field}
            />
            <FormButtons
              isWide
              buttons={[
                {
                  title: t('COMMON.OK'),
                  onPress: confirm,
                  isDisabled: isEmpty,
                  testID: 'save_button',
                },
                {
                  title: t('COMMON.BTN_CANCEL'),
                  onPress: onCancel,
                  isSecondary: true,
                  testID: 'cancel_button',
                },
              ]}
            />
          </View>
        </View>
      </CustomKeyboardAvoidingView>
    </Modal>
  );
}
