/*
 * Builds three panels from the same parts: sound and subtitles together, or one of them alone.
 * Rows and handlers come from `useTrackRows`, `TrackList` draws them in a scrolling column, and
 * `TrackBox` puts the columns side by side in the frame. A press makes the choice and then closes
 * the panel. The combined panel leaves out a list without a choice; the other two draw theirs
 * whatever it holds.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { PlayerPanelProps } from '@/shared/player';
import { PanelFrame } from './PanelFrame';
import { SelectBox, type SelectBoxItem } from './SelectBox';
import { useTrackRows } from './useTrackRows';

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'center',
    maxHeight: '70%',
    marginVertical: 'auto',
    gap: Device.isPhone ? 24 : 48,
    paddingHorizontal: '5%',
  },
  list: { flex: 1, maxWidth: 320 },
});

const TrackBox = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <PanelFrame onClose={onClose}>
    <View style={styles.box}>{children}</View>
  </PanelFrame>
);

/**
 * `title` is a translation key, not the text itself.
 */
interface TrackListProps {
  title: string;
  rows: SelectBoxItem[];
  onChoose: (row: SelectBoxItem) => void;
  onClose: () => void;
}

/**
 * The columns scroll separately, since the box around them ends at 70% of the height. They share
 * its width evenly, up to 320 each.
 */
const TrackList = ({ title, rows, onChoose, onClose }: TrackListProps) => (
  <ScrollView style={styles.list}>
    <SelectBox
      heading={t(title)}
      items={rows}
      onSelect={(row) => {
        onChoose(row);
        onClose();
      }}
    />
  </ScrollView>
);

/** Sound and subtitles side by side, each where there is a choice. */
export function LanguageModal({ playerInstance, onClose }: PlayerPanelProps) {
  // With one audio track and the text tracks `empty` and `cs`, only the subtitles are drawn. With
  // neither choice the box stays empty.
  const tracks = useTrackRows(playerInstance);
  const { audioRows, textRows, chooseAudio, chooseText } = tracks;
  return (
    <TrackBox onClose={onClose}>
      {tracks.hasAudioChoice ? (
        <TrackList title="COMMON.AUDIO" rows={audioRows} onChoose={chooseAudio} onClose={onClose} />
      ) : null}
      {tracks.hasTextChoice ? (
        <TrackList
          title="COMMON.SUBTITLES"
          rows={textRows}
          onChoose={chooseText}
          onClose={onClose}
        />
      ) : null}
    </TrackBox>
  );
}

/**
 * No off row is added here: the engine's own off entry is among the text tracks and is chosen like
 * the others.
 */
export function SubtitlesModal({ playerInstance, onClose }: PlayerPanelProps) {
  const { textRows, chooseText } = useTrackRows(playerInstance);
  return (
    <TrackBox onClose={onClose}>
      <TrackList title="COMMON.SUBTITLES" rows={textRows} onChoose={chooseText} onClose={onClose} />
    </TrackBox>
  );
}

export function AudioModal({ playerInstance, onClose }: PlayerPanelProps) {
  const { audioRows, chooseAudio } = useTrackRows(playerInstance);
  return (
    <TrackBox onClose={onClose}>
      <TrackList title="COMMON.AUDIO" rows={audioRows} onChoose={chooseAudio} onClose={onClose} />
    </TrackBox>
  );
}
