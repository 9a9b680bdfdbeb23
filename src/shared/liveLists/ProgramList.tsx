import { type ReactElement, type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useMinute } from '@/base/time/minuteClock';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';
import { getProgressPercentage, itemHasEnded } from '@/models/rules/assetHelpers';
import {
  filterOutAdultItemsByCategories,
  getParentalRatingByModel,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
} from '@/models/rules/parentalControlRules';
import { useStore } from '@/state/store';
import { NoDataText, useConfirmationModal, useFixedWindow } from '@/ui';
import { createProgramDescription } from './descriptions';
import { LoadingRows } from './LoadingRows';
import { PROGRAM_HEIGHT, ProgramItem } from './ProgramItem';

type SelectHandler = (program: ProgramModel) => void;

interface Handlers {
  /** A press on the logo; for locked programmes after the PIN. */
  onSelectChannel?: SelectHandler;
  /** A press on the texts; for locked programmes after the PIN. */
  onSelectProgram?: SelectHandler;
}

interface ProgramListProps extends Handlers {
  style?: StyleProp<ViewStyle>;
  items?: ProgramModel[];
  isLoading?: boolean;
  /** What stands above says why there are no programmes. */
  hasFailed?: boolean;
  /** Above the programmes; scrolls with them. */
  children?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
}

const NO_ITEMS: ProgramModel[] = [];
const ignore = () => {};

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0 },
  // Has room for the text that there is nothing.
  empty: { height: 2 * PROGRAM_HEIGHT },
});

interface ProgramRowProps extends Required<Handlers> {
  program: ProgramModel;
  index: number;
}

function ProgramRow({ program, index, onSelectChannel, onSelectProgram }: ProgramRowProps) {
  const { setProtectedContent } = useConfirmationModal();
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const progress = useMinute(() => (itemHasEnded(program) ? 0 : getProgressPercentage(program)));
  const isAdultLocked = isContentLocked(program.isAdult(), parentalLockConfig);
  const isBlocked = isContentBlocked(getParentalRatingByModel(program), parentalLockConfig);
  const isLocked = isAdultLocked || isBlocked;
  const { title, subtitle } = createProgramDescription(program);
  const select = (onSelect: SelectHandler) => () => {
    if (isLocked) setProtectedContent(program, onSelect);
    else onSelect(program);
  };
  return (
    <ProgramItem
      testID={`channel_position_${index}`}
      iconUrl={program.data.channelLogoUrl}
      iconLabel={program.getChannelName()}
      iconName={isBlocked ? 'lock' : undefined}
      title={isAdultLocked ? t('COMMON.LOCKED_ADULT_CONTENT') : title}
      subTitle={subtitle}
      progress={progress}
      isContentLocked={isLocked}
      isContentHidden={isAdultLocked}
      onIconPress={select(onSelectChannel)}
      onDescriptionPress={select(onSelectProgram)}
    />
  );
}

/** Programmes, each with its channel's logo. Of a long list, only what is in view is drawn. */
export function ProgramList({
  style,
  items = NO_ITEMS,
  isLoading = false,
  hasFailed = false,
  children,
  refreshControl,
  onSelectChannel = ignore,
  onSelectProgram = ignore,
}: ProgramListProps) {
  const { categories, parentalLockConfig } = useStore((store) => ({
    categories: store.categories,
    parentalLockConfig: store.parentalLockConfig,
  }));
  const programs = filterOutAdultItemsByCategories(items, categories, parentalLockConfig).filter(
    (program) => !isContentHidden(program.isAdult(), parentalLockConfig),
  );
  const [headHeight, setHeadHeight] = useState(0);
  const { drawn, length, props } = useFixedWindow({
    count: programs.length,
    itemSize: PROGRAM_HEIGHT,
    before: headHeight,
  });

  const drawPrograms = () =>
    programs.slice(drawn.first, drawn.last).map((program, position) => {
      const index = drawn.first + position;
      return (
        // A programme leaves its row, and the focus there, to the next one of its channel.
        <View key={index} style={[styles.row, { top: index * PROGRAM_HEIGHT }]}>
          <ProgramRow
            program={program}
            index={index}
            onSelectChannel={onSelectChannel}
            onSelectProgram={onSelectProgram}
          />
        </View>
      );
    });
  const measureHead = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A page that another one covers has no size in browsers.
    if (layout.height > 0) setHeadHeight(layout.height);
  };
  return (
    <ScrollView {...props} nestedScrollEnabled refreshControl={refreshControl} style={style}>
      <View onLayout={measureHead}>{children}</View>
      {programs.length > 0 ? <View style={{ height: length }}>{drawPrograms()}</View> : null}
      {programs.length === 0 && isLoading ? <LoadingRows /> : null}
      {programs.length === 0 && !isLoading && !hasFailed ? (
        <View style={styles.empty}>
          <NoDataText />
        </View>
      ) : null}
    </ScrollView>
  );
}
