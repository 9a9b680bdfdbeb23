import { StyleSheet } from 'react-native';
import { t } from '@/base/translations';
import type { RecordingSeriesModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import {
  getParentalRatingByModel,
  isContentBlocked,
  isContentLocked,
} from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { Icon } from '@/ui';
import { ARROW_SIZE, RowFrame, type RowFrameProps } from './RowFrame';
import { getSubtitle } from './recordingTexts';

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
  const parentalLock = useStore((store) => store.parentalLockConfig);
  const isAdultLocked = isContentLocked(series.isAdult(), parentalLock);
  return (
    <RowFrame
      {...selection}
      testID={`series_${index}`}
      checkboxTestID={`select_series_${index}`}
      iconUrl={series.getIconUrl()}
      title={isAdultLocked ? t('RECORDINGS.LOCKED') : getAssetTitle(series, TITLE_FORMATS.TITLE)}
      subTitle={getSubtitle(series)}
      isLocked={isAdultLocked || isContentBlocked(getParentalRatingByModel(series), parentalLock)}
      isFirst={index === 0}
      isExpanded={isOpen}
      tint={isOpen ? 'open' : 'closed'}
      onPress={onToggle}
    >
      <Icon name="dropdown" style={[styles.arrow, !isOpen && styles.closed]} />
    </RowFrame>
  );
}
