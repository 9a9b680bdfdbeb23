import { StyleSheet, Text, View } from 'react-native';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Modal } from '@/kit/primitives';
import { InfoBox, LineIndicator, NOTICE_WIDTH, Notice } from '@/ui';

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
  window: { backgroundColor: 'rgba(0, 0, 0, 0.95)' },
  title: { fontSize: Theme.fontSizes.title },
  state: { width: '100%', maxWidth: NOTICE_WIDTH },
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
      <Notice
        title={title}
        titleStyle={styles.title}
        message={message ? undefined : text}
        style={styles.window}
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
      >
        {message ? (
          <View style={styles.state}>
            <InfoBox message={message} />
          </View>
        ) : null}
        {progress ? (
          <View accessibilityRole="progressbar" style={[styles.state, styles.progress]}>
            <LineIndicator
              progress={(progress.done / Math.max(progress.total, 1)) * 100}
              style={styles.line}
            />
            <Text style={globalStyles.secondaryDescription}>
              {progress.done} / {progress.total}
            </Text>
          </View>
        ) : null}
      </Notice>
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
