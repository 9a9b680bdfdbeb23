/*
 * Puts the guide page together from its hooks and hands their results to the day picker, the
 * filter and the grid. The chosen day, list mode and channel ids decide which pages are asked for;
 * the pages become rows, and their fetch state becomes the grid's loading, end and failure props.
 * A pressed cell goes through useProgramDetails, whose selectedCell opens the details popup over
 * the page. Browsers get a bar with the controls, while tablets and other devices differ in where
 * the days stand and which filter they draw.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type KeyUpEvent, StyleSheet, View } from 'react-native';
import { Device, lockToPortrait, unlockAllOrientations } from '@/base/device';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { ProgramModel } from '@/models/items';
import { EPG_FETCH_STATE, getEpgMaxDaysBack } from '@/models/rules/epgHelpers';
import { DetailsPopup } from '@/shared/details/DetailsPopup';
import { useStore } from '@/state/store';
import { ActivityIndicator } from '@/ui';
import { EpgDayPicker } from './components/EpgDayPicker';
import { GuideBar } from './components/GuideBar';
import { EpgFilter } from './filters/EpgFilter';
import { TabletFilter } from './filters/TabletFilter';
import { EpgGrid } from './grid/EpgGrid';
import { epgLandscapeTheme, epgPortraitTheme, epgTabletTheme } from './grid/themes';
import type { EpgGridHandle } from './grid/types';
import { toggleDatePicker } from './headerControls/useGuideDatePicker';
import { createPageLog } from './pageLog';
import { useChannelFilter, useChosenChannels } from './useChannelFilter';
import { useCloseOnBack } from './useCloseOnBack';
import { useGuideDay } from './useGuideDay';
import { useGuidePages } from './useGuidePages';
import { useGuideRows } from './useGuideRows';
import { usePanels } from './usePanels';
import { useProgramDetails } from './useProgramDetails';

interface EpgContainerProps {
  onSelectProgram: (item: ProgramModel) => void;
}

/**
 * Chosen once, when the module loads, so it has the same identity on each render.
 */
const DAY_PICKER_THEME = (Device.isTablet ? epgTabletTheme : epgPortraitTheme).datePicker;

const styles = StyleSheet.create({
  page: { flex: 1 },
  details: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: '33.3%',
    maxWidth: 460,
    zIndex: 10_000,
    elevation: 24,
    borderLeftWidth: 0.5,
    borderLeftColor: '#4e5758',
  },
});

/** On phones the guide turns with the device, as long as it is the page on screen. */
function useFreeRotation(): void {
  // The screen stays mounted when another is opened over it, so unmounting alone would not bring
  // portrait back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !Device.isPhone) return undefined;
    void unlockAllOrientations();
    // Runs when the page loses focus as well as when it is unmounted, so the pages that follow are
    // in portrait again. Where nothing was unlocked there is nothing to lock.
    return () => void lockToPortrait();
  }, [isFocused]);
}

/** The guide with its days, its filter and the details of a programme. */
export function EpgContainer({ onSelectProgram }: EpgContainerProps) {
  const navigation = useNavigation();
  const tolvaConfig = useStore((store) => store.tolvaConfig);
  // Lets the page reach into the grid for the one thing that props do not carry, taking the focus
  // off a cell.
  const grid = useRef<EpgGridHandle>(null);
  // The function is passed without being called: React calls it on mounting and keeps the result,
  // so the grid gets the same logger on each render.
  const [logPageChange] = useState(createPageLog);

  const { now, selectedDate, dateSelection, updateNow, filterByDate } = useGuideDay();
  const { listMode, channelIds, filterIsUsed } = useChosenChannels();
  const { pages, onEndReached, onRetry } = useGuidePages({
    date: selectedDate,
    listMode,
    filter: channelIds,
  });
  const { data, totalCount } = useGuideRows(pages);
  // True only in the LOADING state. After a failure or at the end of the list it is false, which
  // takes the indicator out of the grid's footer and passes true to useChannelFilter.
  const isLoading = pages.fetchState === EPG_FETCH_STATE.LOADING;
  const filter = useChannelFilter(!isLoading);
  const { displayDatePicker, displayFilters, toggleFilters } = usePanels(updateNow);
  const { selectedCell, onCellPress, hidePopupDetails } = useProgramDetails({
    onSelectProgram,
    // The ref is read when the focus is to go, not now: during the first render the grid is not
    // mounted yet and the ref is still null.
    removeFocus: () => grid.current?.removeFocus(),
  });
  useCloseOnBack(selectedCell !== undefined, hidePopupDetails);
  useFreeRotation();

  // The header's filter icon shows it.
  useEffect(() => navigation.setParams({ filterActive: filterIsUsed }), [navigation, filterIsUsed]);

  // The function toggles, so the check for an open picker has to come first; without it, Escape
  // would open the days when they are closed.
  const closeDaysOnEscape = ({ nativeEvent }: KeyUpEvent) => {
    if (displayDatePicker && nativeEvent.key === 'Escape') toggleDatePicker();
  };

  // Shared by both kinds of filter. Until tolvaConfig is there, the flag is false and the list of
  // all channels is not hidden.
  const filterInputs = {
    ...filter,
    theme: epgPortraitTheme.filters,
    hideChannelListTypeAll: Boolean(tolvaConfig?.hideChannelListTypeAll),
  };
  // Made once and placed by device. On tablets it stands before the inner view and pushes the grid
  // down; elsewhere it lies inside that view, so a list with absolute position covers the grid but
  // leaves the browser's bar free.
  const dayPicker = (
    <EpgDayPicker
      changeDate={filterByDate}
      displayDatePicker={displayDatePicker}
      now={now}
      selectedDate={selectedDate}
      daysBack={getEpgMaxDaysBack(tolvaConfig)}
      theme={DAY_PICKER_THEME}
    />
  );
  return (
    // Phones and tablets have their back key for it.
    <View style={styles.page} onKeyUp={Device.isWeb ? closeDaysOnEscape : undefined}>
      {selectedCell ? (
        <DetailsPopup item={selectedCell} onClose={hidePopupDetails} style={styles.details} />
      ) : null}
      {Device.isWeb ? <GuideBar filterIsUsed={filterIsUsed} /> : null}
      {Device.isTablet ? dayPicker : null}
      <View style={styles.page}>
        {Device.isTablet ? null : dayPicker}
        <EpgGrid
          ref={grid}
          tabletTheme={epgTabletTheme}
          portraitTheme={epgPortraitTheme}
          landscapeTheme={epgLandscapeTheme}
          currentTimeLabelText={t('COMMON.NOW')}
          lockedContentTitle={t('COMMON.LOCKED_ADULT_CONTENT')}
          timeTabLabel={t('COMMON.TIME').toUpperCase()}
          channelTabLabel={t('COMMON.CHANNEL').toUpperCase()}
          data={data}
          totalCount={totalCount}
          selectedDate={selectedDate}
          dateSelection={dateSelection}
          isLoading={isLoading}
          isFetchingDone={pages.fetchState === EPG_FETCH_STATE.END_REACHED}
          failure={
            pages.fetchState === EPG_FETCH_STATE.ERROR
              ? { message: getErrorMessage(pages.error), onRetry }
              : undefined
          }
          loadingIndicator={() => (isLoading ? <ActivityIndicator /> : null)}
          onPressCell={onCellPress}
          onPageChange={logPageChange}
          onVerticalEndReached={onEndReached}
        />
        {Device.isTablet ? (
          <TabletFilter {...filterInputs} filterIsUsed={filterIsUsed} />
        ) : (
          <EpgFilter
            {...filterInputs}
            displayFilters={displayFilters}
            toggleFilters={toggleFilters}
          />
        )}
      </View>
    </View>
  );
}
