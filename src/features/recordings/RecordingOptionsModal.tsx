import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { ProgramModel } from '@/models/items';
import { useInsets } from '@/platform/safeArea/useInsets';
import type { PlayerPanelProps } from '@/shared/player';
import { getPageByStatus, RecordPage } from '@/shared/recordings';
import { useRecordings } from '@/state/contexts';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { Icon, useConfirmationModal } from '@/ui';

const { isPhone, isWeb } = Device;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  dialog: isPhone
    ? { backgroundColor: 'rgba(0, 0, 0, 0.95)' }
    : {
        flex: undefined,
        position: 'absolute',
        left: 11,
        bottom: isWeb ? 118 : 83,
        width: 460,
        maxHeight: '80%',
        borderRadius: 4,
        backgroundColor: 'rgba(0, 0, 0, 0.95)',
      },
  close: { position: 'absolute', top: '3%', right: '3%', width: 31, height: 31 },
});

/** The record dialog over the playing picture. */
export function RecordingOptionsModal({ liveItem, onClose, refreshDetailItem }: PlayerPanelProps) {
  const updateRecordings = useRecordings((value) => value.updateRecordings);
  const { setError } = useAppErrorHandler();
  const { setModalContent } = useConfirmationModal();
  const { top, right } = useInsets();
  if (!(liveItem instanceof ProgramModel)) return null;
  return (
    <View style={styles.cover}>
      <RecordPage
        item={liveItem}
        page={getPageByStatus(liveItem)}
        orientation={isPhone ? 'landscape' : 'portrait'}
        width={isPhone ? undefined : 400}
        withModalHeader={!isPhone}
        isModal={false}
        style={styles.dialog}
        onClose={() => onClose()}
        onRecordStateChanged={() => {
          void refreshDetailItem();
          void updateRecordings();
        }}
        setError={setError}
        setModalContent={setModalContent}
      />
      {isPhone ? (
        <Icon
          name="close"
          testID="close_button"
          onPress={() => onClose()}
          style={[styles.close, { marginTop: top, marginRight: right }]}
        />
      ) : null}
    </View>
  );
}
