/*
 * Draws one recording as a `RowFrame`, standing alone or as an episode of an open series. The
 * parental lock decides where a press leads: a locked item is handed to the confirmation modal as
 * protected content, any other goes straight to `onPress`. The selection props pass through to the
 * frame.
 */
import { StyleSheet, View } from 'react-native';
import type { RecordingModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { needsPin } from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { useConfirmationModal } from '@/ui';
import { ARROW_SIZE, RowFrame, type RowFrameProps } from './RowFrame';
import { getRowTitle, getSubtitle } from './recordingTexts';

interface RecordingItemProps
  extends Pick<RowFrameProps, 'isEditing' | 'isSelected' | 'onCheckbox' | 'hasIptvNote'> {
  item: RecordingModel;
  /**
   * 0 marks the top of the list only for a recording that is no episode, so `isFirst` tests both.
   */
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
  const isLocked = needsPin(item, parentalLock);
  // The row of the series already carries its title, so an episode below it gets a format of its
  // own, while a recording by itself has to name the title too.
  const format = isEpisode ? TITLE_FORMATS.NUMBERING_EPISODE : TITLE_FORMATS.TITLE_NUMBERING;
  return (
    <RowFrame
      {...selection}
      testID={`recording_${index}`}
      checkboxTestID={`select_${index}`}
      iconUrl={item.getIconUrl()}
      title={getRowTitle(item, parentalLock, format)}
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
