/*
 * Covers the screen with the preview picture of an item and lets the viewer go on from the stored
 * place or start again. It keeps no state and does no seeking: each choice is passed to the caller
 * through a callback.
 */
import { ImageBackground, StatusBar, StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { formTimeString } from '@/base/time/digits';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import type { ContinueWatchingRecord } from '@/models/records/catalogue';
import { getAssetImageUrl, getAssetTitle } from '@/models/rules/assetHelpers';
import { Button } from '@/ui';
import { PlayerHeader } from '../overlay/header/PlayerHeader';

interface ContinueWatchingDialogProps {
  item: ItemModel;
  /**
   * Only the stop time is read here, for the label of the first button.
   */
  continueWatchingData: ContinueWatchingRecord;
  onContinue: () => void;
  onRestart: () => void;
  /**
   * Called from the header, when the viewer takes neither of the two choices.
   */
  onBack: () => void;
}

const { BU } = Theme;

/**
 * Cover, shade and header are positioned absolutely, so they take no room from the buttons, which
 * the picture centres.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Theme.primaryBackgroundColor },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The texts stay readable over any picture.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Room for the longer text, which would be drawn smaller than the other.
  buttons: { width: '90%', maxWidth: 25 * BU, gap: 12 },
});

/** The viewer has seen a part of it already. */
export const ContinueWatchingDialog = ({
  item,
  continueWatchingData,
  onContinue,
  onRestart,
  onBack,
}: ContinueWatchingDialogProps) => {
  // The stop time is in milliseconds. The formatted text goes in brackets behind the label, so the
  // viewer sees where playback would go on.
  const time = formTimeString(continueWatchingData.stopTimeInMillis, true, false);
  // Later siblings are drawn over earlier ones: the shade must come before the buttons to darken
  // the picture alone, and the header comes last to lie over both.
  return (
    <View style={styles.cover}>
      <StatusBar hidden />
      <ImageBackground
        source={{ uri: getAssetImageUrl(item, 'PREVIEW') }}
        resizeMode="cover"
        style={styles.picture}
      >
        <View style={styles.shade} />
        <View style={styles.buttons}>
          <Button
            isSecondary
            title={`${t('COMMON.CONTINUE_WATCHING')} (${time})`}
            iconName="play_arrow_player"
            onPress={onContinue}
            testID="continue_button"
          />
          <Button
            isSecondary
            title={t('COMMON.RESTART')}
            iconName="reset"
            onPress={onRestart}
            testID="restart_button"
          />
        </View>
      </ImageBackground>
      <PlayerHeader title={getAssetTitle(item)} onBack={onBack} style={styles.header} />
    </View>
  );
};
