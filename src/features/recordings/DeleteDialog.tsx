import { StyleSheet, Text, View } from 'react-native';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Modal } from '@/kit/primitives';
import { FormButtons, Hr, InfoBox, LineIndicator } from '@/ui';

interface DeleteDialogProps {
  visible: boolean;
  title: string;
  text: string;
  cancelLabel: string;
  close: () => void;
  onDeleteConfirm: () => void;
  /** While it is deleting. */
  progress?: { done: number; total: number };
  /** What went wrong. */
  message?: string;
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Theme.primaryMargin,
    backgroundColor: 'rgba(0, 0, 0, 0.95)',
  },
  content: { width: '100%', maxWidth: 560, gap: Theme.BU },
  title: { marginBottom: 0 },
  progress: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  line: { height: 3 },
});

/** Asks before anything is deleted, and stays until it is done. */
function DeleteDialog({
  visible,
  title,
  text,
  cancelLabel,
  close,
  onDeleteConfirm,
  progress,
  message,
}: DeleteDialogProps) {
  const isBusy = progress !== undefined;
  const leave = () => {
    if (!isBusy) close();
  };
  return (
    <Modal transparent animationType="slide" visible={visible} onRequestClose={leave}>
      <View role="dialog" aria-modal aria-label={title} style={styles.window}>
        <View style={styles.content}>
          <Text accessibilityRole="header" style={[globalStyles.title, styles.title]}>
            {title}
          </Text>
          <Hr />
          {message ? (
            <InfoBox message={message} />
          ) : (
            <Text style={globalStyles.secondaryDescription}>{text}</Text>
          )}
          {progress ? (
            <View accessibilityRole="progressbar" style={styles.progress}>
              <LineIndicator
                progress={(progress.done / Math.max(progress.total, 1)) * 100}
                style={styles.line}
              />
              <Text style={globalStyles.secondaryDescription}>
                {progress.done} / {progress.total}
              </Text>
            </View>
          ) : null}
          <FormButtons
            buttons={[
              {
                title: t('COMMON.DELETE'),
                onPress: onDeleteConfirm,
                isDisabled: isBusy,
                testID: 'delete_button',
              },
              {
                title: cancelLabel,
                onPress: leave,
                isSecondary: true,
                isDisabled: isBusy,
                testID: 'cancel_button',
              },
            ]}
          />
        </View>
      </View>
    </Modal>
  );
}

type ConfirmDialogProps = Omit<DeleteDialogProps, 'title' | 'text' | 'cancelLabel'>;

export const RecordingsDeleteConfirmDialog = (props: ConfirmDialogProps) => (
  <DeleteDialog
    {...props}
    title={t('RECORDINGS.DELETE_DIALOG_TITLE')}
    text={t('RECORDINGS.DELETE_DIALOG_TEXT')}
    cancelLabel={t('RECORDINGS.TO_CANCEL')}
  />
);

export const DownloadsDeleteConfirmDialog = (props: ConfirmDialogProps) => (
  <DeleteDialog
    {...props}
    title={t('DOWNLOADS.DELETE_DIALOG_TITLE')}
    text={t('DOWNLOADS.DELETE_DIALOG_TEXT')}
    cancelLabel={t('DOWNLOADS.TO_CANCEL')}
  />
);
