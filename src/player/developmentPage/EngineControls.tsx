/*
 * Puts a player under manual control: the times, the playback actions and the choice of tracks.
 * Presses go straight to the player or through adjustPlayer, and nothing chosen is stored here.
 * The view follows the player instead, through a snapshot that is tied to a list of events, while
 * the times have their own hook and component.
 */
import { StyleSheet } from 'react-native';
import { formTimeString } from '@/base/time/digits';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { adjustPlayer } from '../core/adjustPlayer';
import { SeekType } from '../core/constants';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEventName, PlayerTrack } from '../core/types';
import { useAdsData } from '../hooks/useAdsData';
import { usePlayerSnapshot } from '../hooks/usePlayerSnapshot';
import { usePlayerTimes } from '../hooks/usePlayerTimes';
import { Choices } from './Choices';

/**
 * In milliseconds, matching the labels of ten seconds.
 */
const STEP = 10_000;
/**
 * Whatever readPlayer collects needs its events in this list, or the buttons could show an old
 * state.
 */
const REDRAWN_BY: PlayerEventName[] = [
  'play',
  'pause',
  'ended',
  'error',
  'waiting',
  'durationchange',
  'troublechange',
  'loadedmetadata',
  'addtexttrack',
  'audiotrackchanged',
  'texttrackchanged',
  'videotrackchanged',
];

/**
 * Digits of equal width keep the line from shifting while the time runs.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  times: { color: 'white', fontSize: 14, fontVariant: ['tabular-nums'] },
});

function Times({ player }: { player: PlayerInstance }) {
  const { elapsedTime, durationTime } = usePlayerTimes(player);
  // Not each position has a point in real time; without one, the line ends after the duration.
  const instant = player.getUTCTimestamp(elapsedTime);
  const position = [elapsedTime, durationTime].map((time) => formTimeString(time, true, false));
  return (
    <Text style={styles.times} testID="player-times">
      {position.join(' / ')}
      {instant ? `  ·  ${instant.toISOString()}` : ''}
    </Text>
  );
}

/**
 * Gathers the fields that the controls draw, so that one drawing uses values read together.
 */
function readPlayer(player: PlayerInstance) {
  const { paused, textTracks, audioTracks, videoTracks, textTrack, audioTrack, videoTrack } =
    player;
  return { paused, textTracks, audioTracks, videoTracks, textTrack, audioTrack, videoTrack };
}

/**
 * A track with an empty label is shown as "Off".
 */
const nameOf = (track: PlayerTrack) => track.label || 'Off';

export function EngineControls({ player }: { player: PlayerInstance }) {
  const shown = usePlayerSnapshot(player, REDRAWN_BY, () => readPlayer(player));
  const { isAdBreakActive, canSkipAd } = useAdsData(player);

  // The keys are both the labels and the way back to the action, and their order is that of the
  // buttons. Play and Pause take turns in the first place. Spreading false adds nothing, so "Skip
  // ad" appears only during a break that can be skipped.
  const actions: Record<string, () => void> = {
    ...(shown.paused ? { Play: () => player.play() } : { Pause: () => player.pause() }),
    '−10 s': () => player.backward(STEP),
    '+10 s': () => player.forward(STEP),
    'Live edge': () => player.seek(0, SeekType.TIMESHIFT),
    ...(isAdBreakActive && canSkipAd && { 'Skip ad': () => player.skipAd() }),
  };

  // The index of a press finds the track, and a missing one becomes null. "Automatic" takes index
  // 0 of the qualities, so the tracks are shifted by one: index 1 is videoTracks[0], while 0 looks
  // at -1, finds nothing and passes null.
  return (
    <View style={styles.column}>
      <Times player={player} />
      <Choices
        title="Playback"
        names={Object.keys(actions)}
        onChoose={(name) => actions[name]?.()}
      />
      <Choices
        title="Subtitles"
        names={shown.textTracks.map(nameOf)}
        chosen={shown.textTrack ? nameOf(shown.textTrack) : undefined}
        onChoose={(_, index) =>
          adjustPlayer(player, { textTrack: shown.textTracks[index] ?? null })
        }
      />
      <Choices
        title="Audio"
        names={shown.audioTracks.map(nameOf)}
        chosen={shown.audioTrack?.label}
        onChoose={(_, index) =>
          adjustPlayer(player, { audioTrack: shown.audioTracks[index] ?? null })
        }
      />
      <Choices
        title="Quality"
        names={['Automatic', ...shown.videoTracks.map(nameOf)]}
        chosen={shown.videoTrack?.label ?? 'Automatic'}
        onChoose={(_, index) =>
          adjustPlayer(player, { videoTrack: shown.videoTracks[index - 1] ?? null })
        }
      />
    </View>
  );
}
