import { type Ref, useImperativeHandle } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerEventName } from '../../core/types';
import { usePlayerSnapshot } from '../../hooks/usePlayerSnapshot';
import { IconName } from '../../icons/Icon';
import { TouchableIcon } from '../../icons/TouchableIcon';
import { PlayerUIState, seekingEnded, usePlayerUIContext } from '../../overlayState/overlayState';
import { playPauseStyles } from './playPauseStyles';

/** Answers true when the application has done what the press asks for. */
export type PlayPausePress = (isPlaying: boolean) => Promise<boolean> | boolean;

interface PlayPauseButtonProps {
  playerInstance?: PlayerInstance | null;
  onPlayPausePress?: PlayPausePress;
  styles?: { container?: StyleProp<ViewStyle>; icon?: StyleProp<ViewStyle> };
  testID?: string;
  color?: string;
  activeOpacity?: number;
  disabled?: boolean;
  ref?: Ref<{ press: () => void }>;
}

/** "ended" and a failure leave the player paused without a "pause". */
const EVENTS: PlayerEventName[] = ['loadedmetadata', 'play', 'pause', 'ended', 'troublechange'];

function usePlayPause(player: PlayerInstance | null | undefined, ask?: PlayPausePress) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const { isPlaying } = usePlayerSnapshot(player, EVENTS, (one) => ({
    isPlaying: one ? !one.paused : false,
  }));
  const press = async () => {
    if (state.isSeeking) {
      dispatch?.(seekingEnded());
      return;
    }
    if (await ask?.(isPlaying)) return;
    if (isPlaying) player?.pause();
    else player?.play();
  };
  return { isPlaying, press, isModalOpen: state.isAnyModalOpen };
}

export function PlayPauseButton({
  playerInstance,
  onPlayPausePress,
  styles,
  testID = 'play-pause-button',
  color = 'white',
  activeOpacity = 1,
  disabled = false,
  ref,
}: PlayPauseButtonProps) {
  const { t } = useTranslation();
  const { isPlaying, press, isModalOpen } = usePlayPause(playerInstance, onPlayPausePress);
  useImperativeHandle(ref, () => ({ press }));
  if (disabled || isModalOpen) return null;
  return (
    <TouchableIcon
      iconName={isPlaying ? IconName.pause : IconName.play}
      testID={testID}
      accessibilityLabel={t(isPlaying ? 'player.pause' : 'asset.playback.playButton')}
      color={color}
      activeOpacity={activeOpacity}
      styles={{
        container: [playPauseStyles.container, styles?.container],
        icon: [playPauseStyles.icon, styles?.icon],
      }}
      onPress={press}
    />
  );
}

PlayPauseButton.displayName = 'PlayPauseButton';
