import { SECOND } from '@/base/time/units';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { PlayerUIKit } from '@/player';
import { fromStart } from './usePlayed';

/** The beginning of a programme, as the seek bar works it out, may lie a moment before it. */
const TOLERANCE = SECOND / 2;

interface WindowEndsInputs {
  player: PlayerUIKit.PlayerInstance | null;
  asset: Asset;
  epgData: PlayerUIKit.PlayerEpgData;
}

/**
 * Leads on where a stream ends: from live television back into the archive of the programme, and from
 * there, past what was sent so far, to the present.
 */
export function useWindowEnds({ player, asset, epgData }: WindowEndsInputs) {
  const navigation = useKitNavigation();
  const open = (next: Asset) => PlayerUIKit.updatePlaybackContent(navigation, next);

  return ({ time, seekableRange }: PlayerUIKit.PlayerEvents['seekingoutofdvr']) => {
    const moment = player?.getUTCTimestamp(time)?.getTime();
    if (player?.growing && time > seekableRange.end) {
      open({ ...asset, isStartOver: false, isLive: true, continueWatchingOffset: undefined });
    } else if (player?.live && time < seekableRange.start && moment) {
      const playing = epgData.channels.find(({ isCurrentlyPlaying }) => isCurrentlyPlaying);
      const programme = playing?.channel.programs?.find(
        ({ start, end }) => start <= moment + TOLERANCE && moment + TOLERANCE < end,
      );
      if (!programme || !playing?.allowsRestart) return;
      const continueWatchingOffset = Math.max(0, moment - programme.start) / SECOND;
      open({ ...fromStart(programme), continueWatchingOffset });
    }
  };
}
