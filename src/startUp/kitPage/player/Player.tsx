import { type ComponentProps, useState } from 'react';
import { DAY, SECOND } from '@/base/time/units';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { isChannel, isLive, isLiveEvent, isMovie } from '@/kit/guards/assetKinds';
import type { Broadcast } from '@/kit/guards/broadcast';
import { useFeature } from '@/kit/settings/useFeature';
import { PlayerUIKit } from '@/player';
import { useSession } from '../state/session';
import { useRelated } from '../state/useRelated';
import { Trouble } from './Trouble';
import { useEnd } from './useEnd';
import { useTrialBlock } from './useTrialBlock';
import { useWindowEnds } from './useWindowEnds';

const engine = new PlayerUIKit.NativePlayer('kit', { adsManagers: PlayerUIKit.ADS_MANAGERS });

const NEAR_END = -50 * SECOND;

/** What the live window has lost of a programme is there: more than the longest one, also after its end. */
const ARCHIVE = DAY;

/** Live television has no end to be near to. */
const isPresent = (asset: Asset) => [isChannel, isLive, isLiveEvent].some((is) => is(asset));

type BlockingReason = ComponentProps<typeof PlayerUIKit.PlayerUI>['blockingReason'];

interface PlayerProps {
  asset: Asset;
  source: PlayerUIKit.PlayerSource | undefined;
  /** Why the viewer may not watch it yet. */
  blockingReason?: string;
  onUnlock: () => void;
}

/** Where the viewer stopped last; for a trial shortly before the end. */
function useStart(asset: Asset) {
  const { isNearEnd } = useSession().trial;
  const offset = (asset.continueWatchingOffset ?? 0) * SECOND;
  return {
    startPosition: isNearEnd && !isPresent(asset) ? NEAR_END : offset,
    startPositionType: PlayerUIKit.SeekType.TIMESHIFT,
  };
}

/** The picture with the player package's own overlay, and all that this shows beside it. */
export function Player({ asset, source, blockingReason, onUnlock }: PlayerProps) {
  const navigation = useKitNavigation();
  const [player, setPlayer] = useState<PlayerUIKit.PlayerInstance | null>(null);
  const playback = PlayerUIKit.useCastPlayback({ player, asset, source, start: useStart(asset) });
  const epgData = PlayerUIKit.useEpgDataManager(asset);
  const seriesData = PlayerUIKit.useSeriesDataManager(asset);
  const related = useRelated(isMovie(asset) && !asset.isTrailer ? asset : undefined);
  const leaveWindow = useWindowEnds({ player, asset, epgData });
  const trial = useTrialBlock(asset);
  const [program, setProgram] = useState<Broadcast | null>(null);
  const channel = epgData.channels.find(({ isCurrentlyPlaying }) => isCurrentlyPlaying);
  const onAir = program ?? channel?.currentProgram;
  const goesOn = useFeature('binge_watching')?.enabled === true;

  const { nextEpisode } = seriesData;
  const atEnd = useEnd(asset, goesOn && nextEpisode !== undefined);
  const playNext = () => {
    if (nextEpisode) PlayerUIKit.updatePlaybackContent(navigation, nextEpisode);
  };
  const attach = (next: PlayerUIKit.PlayerInstance | null) => {
    setPlayer(next);
    // For the console and for journeys.
    Object.assign(globalThis, { developmentPlayer: next });
  };
  return (
    <PlayerUIKit.PlatformPlayerUI
      engine={engine}
      canWatch={!blockingReason}
      {...playback}
      setVideoPlayerRef={attach}
      onSeekingOutOfDVR={leaveWindow}
      {...atEnd}
    >
      {(one) => (
        <>
          <PlayerUIKit.PlayerUI
            playerInstance={one}
            asset={asset}
            epgData={epgData}
            seriesData={seriesData}
            relatedItems={related.items?.filter(isMovie)}
            isPreparing={!source && !blockingReason}
            blockingReason={(blockingReason ?? trial.blockingReason) as BlockingReason}
            blockingMessage="This can't be watched at the moment."
            shouldShowAirtime
            dvrWindowOverride={onAir && channel?.allowsRestart ? ARCHIVE : undefined}
            onCurrentProgramChange={setProgram}
            onBack={navigation.goBack}
            onUnlockAction={blockingReason ? onUnlock : trial.unlock}
            onGoToNextEpisode={playNext}
          />
          <Trouble player={one} />
        </>
      )}
    </PlayerUIKit.PlatformPlayerUI>
  );
}
