/*
 * Asks before playing over mobile data, as an ItemNotice with a checkbox below its two buttons.
 * The box and the buttons work separately: a tick is reported at once, whichever button follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getActualWidth } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { Checkbox } from '@/ui';
import { ItemNotice } from './ItemNotice';

interface NetworkWarningDialogProps {
  item: ItemModel;
  /**
   * Passed to the notice itself, apart from the back button, so the caller may treat the two
   * differently.
   */
  onClose: () => void;
  onBack: () => void;
  /**
   * Its action stands last in the list, which makes ItemNotice draw it as the main button.
   */
  onPlay: () => void;
  /** Gets the box's new state. */
  onCheckboxPress: (isTicked: boolean) => void;
}

/**
 * The label is plain text without a press handler; the box's hitSlop, as wide as the screen to the
 * right, covers it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 24 },
  label: {
    fontFamily: Theme.regularFont,
    fontSize: 16,
    color: Theme.secondaryTextColor,
    marginLeft: 12,
  },
});

/** Video over mobile data may cost the viewer money. */
export const NetworkWarningDialog = ({
  item,
  onClose,
  onBack,
  onPlay,
  onCheckboxPress,
}: NetworkWarningDialogProps) => (
  <ItemNotice
    item={item}
    heading={t('COMMON.PLAY_OVER_MOBILE_NETWORK')}
    message={t('COMMON.USING_CELLULAR_PLAY_QUESTION')}
    onClose={onClose}
    actions={[
      { title: t('COMMON.BACK'), onPress: onBack, testID: 'notice_back_button' },
      { title: t('COMMON.PLAY'), onPress: onPlay, testID: 'notice_play_button' },
    ]}
  >
    <View style={styles.row}>
      <Checkbox
        onPress={onCheckboxPress}
        accessibilityLabel={t('COMMON.DO_NOT_SHOW_AGAIN')}
        // The text beside the box takes presses, too.
        hitSlop={{ top: 12, bottom: 12, left: 12, right: getActualWidth() }}
        testID="dont_show_again"
      />
      <Text style={styles.label}>{t('COMMON.DO_NOT_SHOW_AGAIN')}</Text>
    </View>
  </ItemNotice>
);
