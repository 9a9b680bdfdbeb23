/*
 * Shows the settings modal over a blurred background, with either the audio and subtitle lists or
 * the list of qualities, as `setting` asks. `useTrackLists` supplies the entries and the functions
 * that apply a choice; the modal turns them into rows of one common shape, which `SettingsList`
 * draws. Closing goes through the shared overlay state by a dispatch, so the modal holds no open
 * flag of its own.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BlurView } from '@/kit/primitives';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { useTheme } from '@/kit/theme/ThemeContext';
import { keyboard } from '@/platform/keyboard';
import type { PlayerTrack } from '../../core/types';
import {
  closeModal,
  modalType,
  SettingName,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { dataTest } from '../../overlayState/webMarks';
import type { PlayerModalProps } from '../modalProps';
import { CloseButton } from '../modals/CloseButton';
import { useIsNarrow } from '../shell/useIsNarrow';
import { FadedList } from './FadedList';
import { Setting } from './Setting';
import { getSettingsStyles } from './settingsStyles';
import { useTrackLists } from './useTrackLists';

interface SettingsModalProps extends Partial<Pick<PlayerModalProps, 'playerInstance' | 'setting'>> {
  disableVideoQualitySelector?: boolean;
}

/**
 * The common shape of tracks and qualities. `choose` carries the whole effect of a press, so the
 * list need not know what it shows.
 */
interface Row {
  id: string;
  text: string;
  isActive: boolean;
  choose: () => void;
}

/**
 * Because of the `||` below, a theme blur of 0 also ends up as 40.
 */
const DEFAULT_BLUR = 40;
const styles = StyleSheet.create({ blur: { width: '100%', height: '100%' } });

/** The key of a television's remote control, as browsers call it. */
function useMenuKey(press: () => void) {
  // The keys are registered once, on mount. The effect event lets them call the `press` of the
  // latest render, not that of the first.
  const getActions = useEffectEvent(() => ({ ContextMenu: press }));
  useEffect(() => (isFactorTv ? keyboard.add(() => getActions()) : undefined), []);
}

/**
 * One titled group of radio rows. The first and last rows are found by index, so a lone row gets
 * both margins.
 */
function SettingsList({ title, rows, isLast }: { title: string; rows: Row[]; isLast?: boolean }) {
  const { theme } = useTheme();
  const sheet = getSettingsStyles(theme);
  const isNarrow = useIsNarrow();
  // An empty list leaves out its title too. The hooks stand above this return because they must
  // run on every render.
  if (rows.length === 0) return null;
  return (
    <View
      style={[sheet.list, isLast && sheet.subtitles, isNarrow && sheet.narrowList]}
      accessibilityRole="radiogroup"
    >
      <Text style={sheet.title} accessibilityRole="header">
        {title}
      </Text>
      <FadedList
        items={rows}
        onPress={({ choose }) => choose()}
        renderItem={({ id, text, isActive }, index, items, focused, press) => (
          <Setting
            key={id}
            text={text}
            active={isActive}
            first={index === 0}
            last={index === items.length - 1}
            focused={focused}
            onPress={press}
          />
        )}
      />
    </View>
  );
}

/** Lets the viewer choose sound and subtitles, or the quality of the picture. */
export function SettingsModal({
  playerInstance,
  setting = SettingName.AudioSubtitles,
  disableVideoQualitySelector = false,
}: SettingsModalProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getSettingsStyles(theme);
  const context = usePlayerUIContext();
  const { audio, subtitles, quality, chooseQuality, chooseTrack } = useTrackLists(playerInstance);
  // Without a context this does nothing.
  const close = () => context?.dispatch(closeModal(modalType.settings));
  useMenuKey(close);

  // Takes the opposite list and returns the function that maps an entry to its row.
  // `audio.map(toRow(subtitles))` thus lets each sound know whether there are subtitles left to
  // choose.
  const toRow = (other: readonly unknown[]) => (entry: { track: PlayerTrack; text: string }) => ({
    id: entry.track.id,
    text: entry.text,
    isActive: entry.track.selected,
    choose: () => {
      chooseTrack(entry.track);
      // Nothing else is left to choose.
      if (other.length === 0) close();
    },
  });
  // If quality is asked for while its selector is disabled, both flags are false and no list is
  // shown.
  const isQuality = setting === SettingName.Quality && !disableVideoQualitySelector;
  const isSound = setting === SettingName.AudioSubtitles;
  return (
    <BlurView
      tint="dark"
      intensity={theme?.color?.darkerBlur1?.blur || DEFAULT_BLUR}
      style={styles.blur}
    >
      <View style={sheet.main} {...dataTest('settings')}>
        {isFactorTv ? null : <CloseButton type={modalType.settings} />}
        {isQuality ? (
          <View style={sheet.container}>
            <SettingsList
              title={t('player.videoQuality')}
              rows={quality.map((row) => ({
                id: row.id,
                text: row.label,
                isActive: row.selected,
                // Unlike the choice of a track, this one has no closing step, whatever else is on
                // offer.
                choose: () => chooseQuality(row),
              }))}
            />
          </View>
        ) : null}
        {isSound ? (
          <View style={sheet.container}>
            <SettingsList title={t('player.audio')} rows={audio.map(toRow(subtitles))} />
            <SettingsList title={t('player.subtitles')} rows={subtitles.map(toRow(audio))} isLast />
          </View>
        ) : null}
      </View>
    </BlurView>
  );
}
