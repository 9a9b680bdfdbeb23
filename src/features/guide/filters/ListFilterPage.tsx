/*
 * Shows a row for each channel list open to the viewer, with its number of channels. The chosen
 * list isn't held here: a press reports the mode to the parent, and the highlight moves when
 * listMode comes back as a prop. A row's arrow also leads on to the categories, and the favourites
 * row has a second control that leaves the guide for the favourites' settings.
 */
import { ScrollView, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, lockToPortrait } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useSettingsNavigation } from '@/state/contexts/settingsNavigation';
import { NavigationService } from '@/state/manager';
import { useStore } from '@/state/store';
import { Icon, PressArea } from '@/ui';
import { getIconLabel } from '@/ui/icon/iconLabels';
import { filterStyles as styles } from './filterStyles';
import type { FilterProps } from './useFilterPage';

const { ALL, FAVORITES, LIVE } = APP_CONSTANTS.EPG_LIST_TYPES;

interface ListFilterPageProps extends FilterProps {
  onClose: () => void;
  openCategories: () => void;
}

/** The choice between the lists of channels. */
export function ListFilterPage({
  theme: { window: sheet },
  listMode,
  allChannels,
  liveChannels,
  favoriteChannels,
  hideChannelListTypeAll,
  onListModeSelected,
  onReset,
  onClose,
  openCategories,
}: ListFilterPageProps) {
  const isSignedIn = useStore((store) => Boolean(store.userData));
  const settings = useSettingsNavigation();

  // A press on the active list reports nothing, so the parent hears only of real changes. The
  // arrow counts on this too: on the active row it just opens the categories.
  const select = (mode: string) => {
    if (mode !== listMode) onListModeSelected(mode);
  };
  // Calls onListModeSelected directly, without the comparison in select, so favourites are
  // reported even when they are the active list already. The filter closes first, since the viewer
  // is about to leave the guide.
  const manageFavorites = () => {
    onClose();
    settings.setReturnToPrevious(true);
    onListModeSelected(FAVORITES);
    const navigation = NavigationService.getAppNavigationInstance();
    // Phones go straight to the favourites' route. The turn to portrait isn't awaited, so
    // navigation starts without waiting for it.
    if (Device.isPhone) {
      void lockToPortrait();
      navigation?.navigate('FavoriteSettings');
      return;
    }
    // Other devices open the general settings route, so the wanted option and the route to come
    // back to are put into the settings context before navigating.
    settings.setPreviousRoute('TvGuide');
    settings.setDefaultOptionRoute('FavoriteSettings');
    navigation?.navigate('settings');
  };

  // The live list is the one row that no condition removes: a viewer who isn't signed in, with
  // hideChannelListTypeAll set, sees that row alone.
  const rows = [
    { mode: LIVE, label: 'COMMON.CHANNEL_MAP_LIVE', channels: liveChannels, hasCategories: true },
    { mode: ALL, label: 'COMMON.CHANNEL_MAP_ALL', channels: allChannels, hasCategories: false },
    {
      mode: FAVORITES,
      label: 'COMMON.CHANNEL_MAP_FAVOURITE',
      channels: favoriteChannels,
      hasCategories: true,
    },
  ].filter(
    ({ mode }) => (mode !== ALL || !hideChannelListTypeAll) && (mode !== FAVORITES || isSignedIn),
  );

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        {Device.isPhone ? <View style={styles.blank} /> : null}
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {t('EPG.FILTER_BY_CHANNELS')}
        </Text>
        <Icon
          name="delete_blue"
          testID="delete_filter"
          accessibilityLabel={getIconLabel('reset')}
          onPress={() => onReset(true)}
          style={styles.resetIcon}
        />
        <Icon name="close_grey" testID="close_button" onPress={onClose} style={styles.icon} />
      </View>
      <ScrollView>
        {rows.map(({ mode, label, channels, hasCategories }) => (
          <View key={mode} style={[sheet.line, mode === listMode && sheet.activeLine]}>
            <PressArea
              aria-selected={mode === listMode}
              testID={`filter_list_${mode}`}
              onPress={() => select(mode)}
              style={styles.choice}
              hoverStyle={styles.hovered}
            >
              {mode === FAVORITES ? <Icon name="favorite_on_grey" style={sheet.icon} /> : null}
              <Text
                numberOfLines={2}
                style={[sheet.lineText, styles.name, mode === listMode && sheet.lineTextActive]}
              >
                {t(label)}
              </Text>
              <Text style={sheet.categoryItemCount}>({channels.length})</Text>
            </PressArea>
            {mode === FAVORITES ? (
              <PressArea testID="filter_favorites_edit" onPress={manageFavorites} hitSlop={10}>
                <Text style={[sheet.lineText, sheet.lineTextActive]}>{t('COMMON.MANAGE')}</Text>
              </PressArea>
            ) : null}
            {hasCategories ? (
              <Icon
                name="arrow_right"
                tintColor={Theme.labelTextColor}
                testID={`filter_${mode}`}
                accessibilityLabel={`${t(label)}: ${t('COMMON.FILTER')}`}
                onPress={() => {
                  // The arrow can be pressed on a row that isn't active. The categories page gets
                  // its list from the parent's listMode, not from this row, so the mode has to be
                  // selected as well.
                  select(mode);
                  openCategories();
                }}
                style={styles.arrow}
              />
            ) : null}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
