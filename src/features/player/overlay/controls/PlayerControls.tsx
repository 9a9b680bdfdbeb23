import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { useEventListener } from '@/player/hooks/useEventListener';
import { useStore } from '@/state/store';
import { ActivityIndicator, Icon } from '@/ui';
import { useCanSeek } from '../seekState';
import type { PlayerControlsProps } from '../types';
import { VolumeControls } from './VolumeControls';

const VOLUME_HEIGHT = 40;
const PLAY_SIZE = Device.isPhone ? 80 : 96;
const STEP_SIZE = Device.isPhone ? 58 : 52;
const SPINNER_SIZE = 50;

/** Wider at the sides it would lie over the neighbours. */
const PRESS_MARGIN = { top: 35, bottom: 35, left: 16, right: 16 };

const styles = StyleSheet.create({
  block: { justifyContent: 'center', alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: Device.isPhone ? '55%' : '50%',
    minWidth: 340,
    maxWidth: 640,
  },
  step: { width: STEP_SIZE, height: STEP_SIZE },
  play: { width: PLAY_SIZE, height: PLAY_SIZE, justifyContent: 'center' },
  dimmed: { opacity: 0.3 },
  volume: { marginTop: Device.isPhone ? 12 : 32, height: VOLUME_HEIGHT },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

interface StepProps {
  name: string;
  testID: string;
  isDimmed: boolean;
  onPress?: () => void;
}

const Step = ({ name, testID, isDimmed, onPress }: StepProps) => (
  <Icon
    name={name}
    testID={testID}
    hitSlop={PRESS_MARGIN}
    onPress={() => onPress?.()}
    style={[styles.step, isDimmed && styles.dimmed]}
  />
);

/** Keeps the place of a button that may come later, so that the others stay where they are. */
const OptionalStep = ({ isThere, ...props }: StepProps & { isThere: boolean }) =>
  isThere ? <Step {...props} /> : <View style={styles.step} />;

const Spinner = () => <ActivityIndicator color="white" size={SPINNER_SIZE} style={styles.play} />;

/** While the controls are away. They come and go without moving it. */
export const WaitingSign = () => (
  <View style={[styles.block, styles.waiting]}>
    <Spinner />
    <View style={styles.volume} />
  </View>
);

/** The buttons in the middle of the picture. What a press does is the overlay's matter. */
export function PlayerControls({
  playerInstance,
  streamType,
  isPaused,
  onPlay,
  onPause,
  onNextPress,
  onPreviousPress,
  hasArchive,
  showActivityIndicator,
  isModalBinge,
  onSeekBackward,
  onSeekForward,
  showAlertForSeekingForbiden,
  volume,
  setVolume,
  style,
}: PlayerControlsProps) {
  const isGracePeriod = useStore((store) => store.isGracePeriod);
  const { canSeekForwards, isBehindLive } = useCanSeek(playerInstance, streamType);
  const isWaiting = showActivityIndicator && !isModalBinge;

  useEventListener(
    'seeked',
    ({ adBreakOffset, seekingRestricted }) => {
      if (!isGracePeriod && (adBreakOffset || seekingRestricted)) showAlertForSeekingForbiden();
    },
    playerInstance,
  );

  return (
    <View style={[styles.block, style]}>
      <View style={styles.row}>
        <OptionalStep
          name="player_previous"
          testID="previous_asset"
          isThere={hasArchive}
          isDimmed={isWaiting || !onPreviousPress}
          onPress={isWaiting ? undefined : onPreviousPress}
        />
        <Step
          name="player_rewind_30"
          testID="-30sec_button"
          isDimmed={isWaiting}
          onPress={onSeekBackward}
        />
        {showActivityIndicator ? (
          <Spinner />
        ) : (
          <Icon
            name={isPaused ? 'play_arrow_player' : 'player_pause'}
            testID={isPaused ? 'play_button' : 'pause_button'}
            hitSlop={PRESS_MARGIN}
            onPress={() => (isPaused ? onPlay() : onPause())}
            style={styles.play}
          />
        )}
        <Step
          name="player_forward_30"
          testID="+30sec_button"
          isDimmed={showActivityIndicator || !(canSeekForwards || isBehindLive)}
          onPress={onSeekForward}
        />
        <OptionalStep
          name="player_next"
          testID="next_asset"
          isThere={hasArchive}
          isDimmed={isWaiting || !onNextPress}
          onPress={isWaiting ? undefined : onNextPress}
        />
      </View>
      <View style={styles.volume}>
        <VolumeControls volume={volume} setVolume={setVolume} />
      </View>
    </View>
  );
}
