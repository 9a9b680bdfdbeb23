import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, Icon, PressArea } from '@/ui';

interface EditSelectBarProps {
  editing: boolean;
  loading?: boolean;
  refreshing?: boolean;
  /** Everything is chosen. */
  allCheckbox: boolean;
  selectAll: () => void;
  startEditing: () => void;
}

const PHONE_HEIGHT = 50;
const WIDE_HEIGHT = 55;
const WIDE_MARGIN = 12;

/** What a list has above it. */
export const EDIT_BAR_HEIGHT = Device.isTabletOrWeb ? WIDE_HEIGHT + 2 * WIDE_MARGIN : PHONE_HEIGHT;

const ICON_SIZE = 24;
const EDIT_AREA = { left: 15 };

const styles = StyleSheet.create({
  strip: {
    height: PHONE_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: Theme.primaryMargin,
  },
  control: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  label: { fontFamily: Theme.regularFont, fontSize: 18, color: Theme.primaryTextColor },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  box: {
    width: 31,
    height: 31,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Theme.secondaryButtonBorderColor,
    backgroundColor: Theme.secondaryButtonBackgroundColor,
    // In one column with the boxes of the rows.
    marginRight: 12,
  },
  editButton: {
    width: 55,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Theme.secondaryButtonBorderColor,
    backgroundColor: Theme.secondaryButtonBackgroundColor,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: WIDE_HEIGHT,
    marginVertical: WIDE_MARGIN,
    paddingHorizontal: Theme.primaryMargin,
  },
});

function PhoneBar({
  editing,
  loading,
  refreshing,
  allCheckbox,
  selectAll,
  startEditing,
}: EditSelectBarProps) {
  const isDisabled = loading || refreshing;
  const look = [styles.control, isDisabled && styles.disabled];
  return (
    <View style={styles.strip}>
      {editing ? (
        <PressArea
          testID="select_all_button"
          accessibilityRole="checkbox"
          aria-checked={allCheckbox}
          accessibilityLabel={t('RECORDINGS.SELECT_ALL')}
          disabled={isDisabled}
          onPress={selectAll}
          style={look}
        >
          <Text style={styles.label}>{t('RECORDINGS.SELECT_ALL')}</Text>
          <View style={styles.box}>
            {allCheckbox ? <Icon name="checkmark" style={styles.icon} /> : null}
          </View>
        </PressArea>
      ) : (
        <PressArea
          testID="edit_button"
          disabled={isDisabled}
          onPress={startEditing}
          hitSlop={EDIT_AREA}
          style={look}
        >
          <Text style={styles.label}>{t('COMMON.EDIT')}</Text>
          <Icon name="edit" style={styles.icon} />
        </PressArea>
      )}
    </View>
  );
}

function WideBar({
  editing,
  loading,
  refreshing,
  allCheckbox,
  selectAll,
  startEditing,
}: EditSelectBarProps) {
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={fontStyles.title}>
        {t('RECORDINGS.MY_RECORDINGS').toUpperCase()}
      </Text>
      {editing && !loading && !refreshing ? (
        <Button
          title={t(allCheckbox ? 'COMMON.DESELECT_ALL' : 'COMMON.SELECT_ALL')}
          iconName="checkmark"
          isSecondary
          onPress={selectAll}
          testID="select_all_button"
        />
      ) : (
        <PressArea
          onPress={startEditing}
          testID="edit_button"
          accessibilityLabel={t('COMMON.EDIT')}
          style={styles.editButton}
        >
          <Icon name="edit" style={styles.icon} />
        </PressArea>
      )}
    </View>
  );
}

/** Above a list: leads to choosing, and then chooses all. */
export const EditSelectBar = Device.isTabletOrWeb ? WideBar : PhoneBar;
