import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { ActivityIndicator, Background, Button, Link } from '@/ui';
import { favoriteSettingsStyles } from './styles';
import { useFavoriteEditor } from './useFavoriteEditor';

interface FavoritePageWrapperProps {
  children: ReactNode;
  /** Both are given where all that is shown can be chosen at once. */
  onSelectAllCallback?: () => void;
  onDeselectAllCallback?: () => void;
  selectedAll?: boolean;
}

const BAR_HEIGHT = 80;
/** Upright phones have room to keep the buttons away from the edge. */
const UPRIGHT_PHONE_BAR_HEIGHT = 120;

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
  button: { minWidth: 10 * Theme.BU, flexGrow: Device.isTabletOrWeb ? 0 : 1, alignSelf: 'center' },
});

function useIsKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}

function SaveBar({
  onSelectAllCallback,
  onDeselectAllCallback,
  selectedAll = false,
}: Omit<FavoritePageWrapperProps, 'children'>) {
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const barHeight =
    Device.isPhone && height > width ? UPRIGHT_PHONE_BAR_HEIGHT : BAR_HEIGHT + bottom;
  const { dataChanged, pending, restore } = useFavoriteSettingsContext((context) => ({
    dataChanged: context.dataChanged,
    pending: context.pending,
    restore: context.restore,
  }));
  const { save } = useFavoriteEditor();
  const isSaving = pending === 'save';
  return (
    <View style={[styles.bar, { height: barHeight, paddingBottom: bottom }]}>
      {onSelectAllCallback && onDeselectAllCallback ? (
        <Link
          label={t(selectedAll ? 'COMMON.DESELECT_ALL' : 'RECORDINGS.SELECT_ALL')}
          onPress={selectedAll ? onDeselectAllCallback : onSelectAllCallback}
          testID="select_all"
          style={styles.selectAll}
        />
      ) : null}
      <Button
        isSecondary
        title={t('COMMON.BTN_CANCEL')}
        isDisabled={!dataChanged || isSaving}
        onPress={restore}
        testID="cancel_button"
        style={{ button: styles.button }}
      />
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
  const isKeyboardShown = useIsKeyboardShown();
  return (
    <Background>
      <View style={favoriteSettingsStyles.page}>{children}</View>
      {isKeyboardShown ? null : <SaveBar {...bar} />}
    </Background>
  );
}
