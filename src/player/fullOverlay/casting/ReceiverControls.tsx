import { useTranslation } from 'react-i18next';
import { IconName } from '../../icons/Icon';
import { TouchableIcon } from '../../icons/TouchableIcon';
import { CenterMessage } from '../centre/CenterMessage';
import { playPauseStyles } from '../centre/playPauseStyles';
import { useCastSnapshot } from './googleCast';
import { useReceiverPlayback } from './useReceiverPlayback';

/** Takes the place of the play button while a receiver plays: the player here stays paused. */
export function ReceiverPlayButton({ color }: { color?: string }) {
  const { t } = useTranslation();
  const { isPlaying, isLoaded, toggle } = useReceiverPlayback();
  if (!isLoaded) return null;
  return (
    <TouchableIcon
      iconName={isPlaying ? IconName.pause : IconName.play}
      testID="receiver_play_button"
      accessibilityLabel={t(isPlaying ? 'player.pause' : 'asset.playback.playButton')}
      color={color}
      styles={playPauseStyles}
      onPress={toggle}
    />
  );
}

export function ReceiverMessage() {
  const { t } = useTranslation();
  const name = useCastSnapshot(({ castDevice }) => castDevice?.friendlyName);
  return name ? <CenterMessage text={`${t('chromecast.castingTo')} ${name}`} /> : null;
}
