/*
 * Draws the header row of a series as a `RowFrame` with an arrow that turns as the episodes open
 * and close. The parent owns both the open state and the selection: a press goes out through
 * `onToggle`, and the checkbox props pass through to the frame unchanged.
 */
import { StyleSheet } from 'react-native';
import type { RecordingSeriesModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { needsPin } from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { Icon } from '@/ui';
import { ARROW_SIZE, RowFrame, type RowFrameProps } from './RowFrame';
import { getRowTitle, getSubtitle } from './recordingTexts';

/**
 * `hasIptvNote` is not among the picked props: the list gives that note to single recordings and
 * episodes, not to the row above them.
 */
interface RecordingGroupProps
  extends Pick<RowFrameProps, 'isEditing' | 'isSelected' | 'onCheckbox'> {
  series: RecordingSeriesModel;
  index: number;
  isOpen: boolean;
  onToggle: () => void;
}

const styles = StyleSheet.create({
  arrow: { width: ARROW_SIZE, height: ARROW_SIZE },
  closed: { transform: [{ rotate: '-90deg' }] },
});

/** The row above the episodes of a series. It opens without a PIN; its episodes ask for theirs. */
export function RecordingGroup({
  series,
  index,
  isOpen,
  onToggle,
  ...selection
}: RecordingGroupProps) {
  // The lock settings affect the title and the lock mark here, but not the press, which calls
  // `onToggle` either way.
  const parentalLock = useStore((store) => store.parentalLockConfig);
  return (
    <RowFrame
      {...selection}
      testID={`series_${index}`}
      checkboxTestID={`select_series_${index}`}
      iconUrl={series.getIconUrl()}
      title={getRowTitle(series, parentalLock, TITLE_FORMATS.TITLE)}
      subTitle={getSubtitle(series)}
      isLocked={needsPin(series, parentalLock)}
      isFirst={index === 0}
      isExpanded={isOpen}
      tint={isOpen ? 'open' : 'closed'}
      onPress={onToggle}
    >
      <Icon name="dropdown" style={[styles.arrow, !isOpen && styles.closed]} />
    </RowFrame>
  );
}
