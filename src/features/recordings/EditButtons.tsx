import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button } from '@/ui';

interface EditButtonsProps {
  cancelLabel: string;
  hasSelection: boolean;
  stopEditing: () => void;
  deleteSelected: () => void;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Theme.BU,
    marginLeft: 'auto',
    width: Device.isTabletOrWeb ? 360 : '100%',
  },
});

const inRow = { button: { flex: 1, minWidth: 0 } };

/** Below a list in which the viewer is choosing. */
export const EditButtons = ({
  cancelLabel,
  hasSelection,
  stopEditing,
  deleteSelected,
}: EditButtonsProps) => (
  <View style={styles.row}>
    <Button
      title={cancelLabel}
      onPress={stopEditing}
      isSecondary
      testID="cancel_button"
      style={inRow}
    />
    <Button
      title={t('COMMON.DELETE')}
      onPress={deleteSelected}
      isDisabled={!hasSelection}
      testID="delete_button"
      style={inRow}
    />
  </View>
);
