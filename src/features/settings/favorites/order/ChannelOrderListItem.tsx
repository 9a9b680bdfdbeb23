/*
 * Draws one row of the order list: a number to press, the channel's name and logo, and a handle if
 * the list passes drag. The row keeps no state of its own. Presses go out through onNumberPress,
 * and the lifted look comes from drag.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { DragHandle, PressArea, type RowDrag } from '@/ui';
import { ChannelName } from '../ChannelName';
import { channelRowStyles } from '../styles';
import { type ChannelOrderRow, formatIndex } from './channelRows';

interface ChannelOrderListItemProps {
  /**
   * Its index counts from 0, and both formatIndex and the accessibility label add 1: index 4 is
   * drawn as "005" and read out as "5".
   */
  item: ChannelOrderRow;
  /** Missing while the list can't be put in order. */
  drag?: RowDrag;
  onNumberPress: () => void;
}

const styles = StyleSheet.create({
  lifted: { backgroundColor: Theme.secondaryButtonBackgroundColor },
  position: {
    height: '60%',
    minWidth: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
  number: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    letterSpacing: 1.5,
    color: Theme.alertTextColor,
  },
});

const EXTRA_PRESS_AREA = 12;

/** A channel with its position, which can be typed, and the handle that drags it. */
export function ChannelOrderListItem({ item, drag, onNumberPress }: ChannelOrderListItemProps) {
  // Built from the channel's id and not from its position, so it stays with the channel when the
  // order changes.
  const testID = `channel_${item.channelId}`;
  return (
    <View testID={testID} style={[channelRowStyles.row, drag?.isLifted && styles.lifted]}>
      <PressArea
        testID={`${testID}_set_position`}
        accessibilityLabel={`${item.name}: ${item.index + 1}`}
        onPress={onNumberPress}
        hitSlop={EXTRA_PRESS_AREA}
        style={styles.position}
      >
        <Text style={styles.number}>{formatIndex(item.index)}</Text>
      </PressArea>
      <ChannelName name={item.name} logoUrl={item.logoUrl} />
      {drag ? (
        <DragHandle
          drag={drag}
          label={`${t('SETTINGS.FAVOURITE_CHANNELS_MOVE')} ${item.name}`}
          testID={`${testID}_drag`}
        />
      ) : null}
    </View>
  );
}
