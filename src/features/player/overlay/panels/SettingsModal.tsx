/*
 * Shows subtitles and sound as two lists in a scrolling panel and passes a press on to the player.
 * The subtitle rows are built here from the filtered text tracks, with a row for none in front;
 * the audio rows and their handler come from `useTrackRows`. An audio choice is therefore
 * remembered in the language settings too and closes the panel, while a subtitle choice goes to
 * the player alone and leaves it open.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import type { PlayerPanelProps } from '@/shared/player';
import { filterInvalidTextTracks } from '../../rules/playerHelpers';
import { useTracks } from '../trackChoice';
import { PanelFrame } from './PanelFrame';
import { SelectBox, type SelectBoxItem } from './SelectBox';
import { useTrackRows } from './useTrackRows';

/**
 * Stands for no subtitles. It must differ from the id of every track, or a press on that row would
 * find the track instead of nothing.
 */
const OFF = 'off';

const styles = StyleSheet.create({
  panel: Device.isPhone
    ? {}
    : {
        flex: 0,
        position: 'absolute',
        right: Device.isWeb ? 20 : 0,
        bottom: Device.isWeb ? 70 : 0,
        minWidth: Device.isWeb ? 320 : '40%',
        maxHeight: '80%',
        backgroundColor: 'rgba(0, 0, 0, 0.9)',
        borderWidth: 1,
        borderColor: Theme.secondaryButtonBorderColor,
        borderRadius: 8,
      },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: Device.isPhone ? 'center' : 'stretch',
    gap: 24,
    padding: 24,
    paddingTop: 56,
  },
});

/** Subtitles and sound in one panel, which leaves the controls in their place where it can. */
export function SettingsModal({ playerInstance, onClose }: PlayerPanelProps) {
  const { textTracks, textTrack } = useTracks(playerInstance);
  const { audioRows, chooseAudio } = useTrackRows(playerInstance);
  const subtitles = filterInvalidTextTracks(textTracks);
  // A current track that the filter has dropped, or none at all, counts as off, so the list does
  // not stand there without a mark.
  const chosen = subtitles.find(({ id }) => id === textTrack?.id)?.id ?? OFF;
  const subtitleRows: SelectBoxItem[] = [
    { id: OFF, label: t('COMMON.OFF') },
    ...subtitles.map(({ id, label }) => ({ id, label })),
  ].map((row) => ({ ...row, isSelected: row.id === chosen }));

  return (
    <PanelFrame onClose={onClose} style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        {subtitles.length > 0 ? (
          <SelectBox
            heading={t('COMMON.SUBTITLES')}
            items={subtitleRows}
            onSelect={({ id }) => {
              // `OFF` belongs to no track, so the search fails and the player gets null.
              const textTrack = subtitles.find((track) => track.id === id) ?? null;
              adjustPlayer(playerInstance, { textTrack });
            }}
          />
        ) : null}
        {audioRows.length > 0 ? (
          <SelectBox
            heading={t('COMMON.AUDIO')}
            items={audioRows}
            onSelect={(row) => {
              chooseAudio(row);
              onClose();
            }}
          />
        ) : null}
      </ScrollView>
    </PanelFrame>
  );
}
