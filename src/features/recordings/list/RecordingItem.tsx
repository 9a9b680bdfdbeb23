import { StyleSheet, View } from 'react-native';
import { t } from '@/base/translations';
import type { RecordingModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import {
  getParentalRatingByModel,
  isContentBlocked,
  isContentLocked,
} from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { useConfirmationModal } from '@/ui';
import { ARROW_SIZE, RowFrame, type RowFrameProps } from './RowFrame';
import { getSubtitle } from './recordingTexts';

interface RecordingItemProps
  extends Pick<RowFrameProps, 'isEditing' | 'isSelected' | 'onCheckbox' | 'hasIptvNote'> {
  item: RecordingModel;
  index: number;
  isEpisode: boolean;
  /** Series in the list have an arrow in front of their titles; all titles begin on one line. */
  isIndented: boolean;
  onPress: (item: RecordingModel) => void;
}

const styles = StyleSheet.create({ indent: { width: ARROW_SIZE } });

/** A recording by itself, or an episode below its series. */
export function RecordingItem({
  item,
  index,
  isEpisode,
  isIndented,
  onPress,
  ...selection
}: RecordingItemProps) {
  const { setProtectedContent } = useConfirmationModal();
  const parentalLock = useStore((store) => store.parentalLockConfig);
  const isAdultLocked = isContentLocked(item.isAdult(), parentalLock);
  const isLocked = isAdultLocked || isContentBlocked(getParentalRatingByModel(item), parentalLock);
  const format = isEpisode ? TITLE_FORMATS.NUMBERING_EPISODE : TITLE_FORMATS.TITLE_NUMBERING;
  return (
    <RowFrame
      {...selection}
      testID={`recording_${index}`}
      checkboxTestID={`select_${index}`}
      iconUrl={item.getIconUrl()}
      // Some records tell nothing of their programme but its title.
      title={
        isAdultLocked ? t('RECORDINGS.LOCKED') : getAssetTitle(item, format) || item.data.title
      }
      subTitle={getSubtitle(item)}
      isLocked={isLocked}
      isFirst={index === 0 && !isEpisode}
      tint={isEpisode ? 'open' : undefined}
      onPress={() => (isLocked ? setProtectedContent(item) : onPress(item))}
    >
      {isIndented ? <View style={styles.indent} /> : null}
    </RowFrame>
  );
}
