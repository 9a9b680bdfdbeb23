/*
 * Frames an editing page and puts a bar with cancel and save below it. The bar takes its state
 * from the favourites context: whether something was edited, and which operation is pending.
 * Restoring comes from that context as well, while saving comes from the favourite editor. The
 * page itself only passes its content and, if it has them, the callbacks for choosing everything.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { screenKeyboard } from '@/platform/screenKeyboard';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { ActivityIndicator, Background, Button, Link } from '@/ui';
import { favoriteSettingsStyles } from './styles';
import { useFavoriteEditor } from './useFavoriteEditor';

interface FavoritePageWrapperProps {
  children: ReactNode;
  /** Both are given where all that is shown can be chosen at once. */
  onSelectAllCallback?: () => void;
  /**
   * The link needs both callbacks; with only one of them it is not drawn.
   */
  onDeselectAllCallback?: () => void;
  selectedAll?: boolean;
}

const BAR_HEIGHT = 80;
/** Upright phones have room to keep the buttons away from the edge. */
const UPRIGHT_PHONE_BAR_HEIGHT = 120;

/**
 * The device checks in these styles run once, when the module loads. What changes as the device is
 * turned is worked out in SaveBar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: Device.isTabletOrWeb ? 'flex-end' : 'center',
    gap: 10,
    paddingHorizontal: Theme.BU,
    backgroundColor: Theme.primaryBackgroundColor,
  },
  selectAll: { marginRight: 'auto' },
  button: {
    alignSelf: 'center',
    // Phones give both the same width, whatever is written on them.
    ...(Device.isPhone ? { flexGrow: 1, flexBasis: 0 } : { minWidth: 10 * Theme.BU }),
  },
});

function SaveBar({
  onSelectAllCallback,
  onDeselectAllCallback,
  selectedAll = false,
}: Omit<FavoritePageWrapperProps, 'children'>) {
  const { width, height } = useWindowDimensions();
  // Follows the window, so turning the phone changes the bar: 390 by 844 gives a height of 120,
  // 844 by 390 gives 80.
  const isUprightPhone = Device.isPhone && height > width;
  const { dataChanged, pending, restore } = useFavoriteSettingsContext((context) => ({
    dataChanged: context.dataChanged,
    pending: context.pending,
    restore: context.restore,
  }));
  const { save } = useFavoriteEditor();
  // Cancel is blocked only by a save, but save by any pending operation, a copy or a reset
  // included. While saving, the button's title is emptied to make room for the spinner laid over
  // it.
  const isSaving = pending === 'save';
  return (
    <View style={[styles.bar, { height: isUprightPhone ? UPRIGHT_PHONE_BAR_HEIGHT : BAR_HEIGHT }]}>
      {onSelectAllCallback && onDeselectAllCallback ? (
        <Link
          label={t(selectedAll ? 'COMMON.DESELECT_ALL' : 'RECORDINGS.SELECT_ALL')}
          onPress={selectedAll ? onDeselectAllCallback : onSelectAllCallback}
          testID="select_all"
          style={styles.selectAll}
        />
      ) : null}
      <View style={styles.button}>
        <Button
          isSecondary
          title={t('COMMON.BTN_CANCEL')}
          isDisabled={!dataChanged || isSaving}
          onPress={restore}
          testID="cancel_button"
        />
      </View>
      <View style={styles.button}>
        <Button
          title={isSaving ? '' : t('SETTINGS.SAVE')}
          isDisabled={!dataChanged || pending !== undefined}
          onPress={save}
          testID="save_button"
        />
        {isSaving ? (
          <ActivityIndicator
            size="small"
            color={Theme.primaryTextColor}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </View>
    </View>
  );
}

/** A page that edits favourites, above the buttons that save or undo what was edited. */
export function FavoritePageWrapper({ children, ...bar }: FavoritePageWrapperProps) {
  // The keyboard counts as shown while its top is a finite number. The snapshot is a boolean, so a
  // keyboard that merely changes its height causes no new render.
  const isKeyboardShown = useSyncExternalStore(screenKeyboard.subscribe, () =>
    Number.isFinite(screenKeyboard.getTop()),
  );
  // The bar goes away while the keyboard is up, which leaves its height to the page.
  return (
    <Background>
      <View style={favoriteSettingsStyles.page}>{children}</View>
      {isKeyboardShown ? null : <SaveBar {...bar} />}
    </Background>
  );
}
