import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items/programModel';
import { itemHasEnded } from '@/models/rules/assetHelpers/itemKinds';
import {
  filterOutAdultItemsByCategories,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
} from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { ActivityIndicator, NoDataText, useConfirmationModal } from '@/ui';
import { createProgramDescription } from './descriptions';
import { ProgramItem } from './ProgramItem';

type SelectHandler = (program: ProgramModel) => void;

export interface ProgramListProps {
  style?: StyleProp<ViewStyle>;
  items?: ProgramModel[];
  isLoading?: boolean;
  /** A press on the logo; for locked programmes after the PIN. */
  onSelectChannel?: SelectHandler;
  /** A press on the texts; for locked programmes after the PIN. */
  onSelectProgram?: SelectHandler;
}

const NO_ITEMS: ProgramModel[] = [];
const ignore = () => {};

const styles = StyleSheet.create({
  // Has room for the text that there is nothing.
  empty: { minHeight: 70 },
  spinner: { height: 'auto', marginTop: 5 },
});

/** Programmes, each with its channel's logo. */
export function ProgramList({
  style,
  items = NO_ITEMS,
  isLoading = false,
  onSelectChannel = ignore,
  onSelectProgram = ignore,
}: ProgramListProps) {
  const { setProtectedContent } = useConfirmationModal();
  const { categories, parentalLockConfig } = useStore((store) => ({
    categories: store.categories,
    parentalLockConfig: store.parentalLockConfig,
  }));
  const programs = filterOutAdultItemsByCategories(items, categories, parentalLockConfig);

  const renderProgram = (program: ProgramModel, index: number) => {
    const isAdult = program.isAdult();
    if (isContentHidden(isAdult, parentalLockConfig)) return null;
    const isAdultLocked = isContentLocked(isAdult, parentalLockConfig);
    const isBlocked = isContentBlocked(program.data.parentalRating, parentalLockConfig);
    const isLocked = isAdultLocked || isBlocked;
    const { title, subtitle, progress } = createProgramDescription(program);
    const select = (onSelect: SelectHandler) => () => {
      if (isLocked) setProtectedContent(program, onSelect);
      else onSelect(program);
    };
    return (
      <ProgramItem
        key={program.getId()}
        testID={`channel_position_${index}`}
        iconUrl={program.data.channelLogoUrl}
        iconLabel={program.getChannelName()}
        iconName={isBlocked ? 'lock' : undefined}
        title={isAdultLocked ? t('COMMON.LOCKED_ADULT_CONTENT') : title}
        subTitle={subtitle}
        progress={itemHasEnded(program) ? undefined : progress}
        isContentLocked={isLocked}
        isContentHidden={isAdultLocked}
        onIconPress={select(onSelectChannel)}
        onDescriptionPress={select(onSelectProgram)}
      />
    );
  };

  const isEmpty = programs.length === 0 && !isLoading;
  return (
    <View style={[isEmpty && styles.empty, style]}>
      {programs.map(renderProgram)}
      {isEmpty ? <NoDataText /> : null}
      {isLoading ? <ActivityIndicator style={styles.spinner} /> : null}
    </View>
  );
}
