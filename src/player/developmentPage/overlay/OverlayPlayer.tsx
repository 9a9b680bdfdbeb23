/*
 * Puts the full player interface together from data hooks and a native player. The asset goes to
 * the hooks for source, guide and series, and the cast hook turns player, asset and source into
 * the props that are spread on the player element. That element gives its player back through
 * `attach`, which feeds the cast hook in turn. Going to the next episode and trying again both
 * hand an asset to the navigation and change no state here.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { View } from '@/kit/primitives/View';
import { ADS_MANAGERS } from '../../ads/adsManagers';
import { NativePlayer } from '../../core/nativePlayer';
import type { PlayerInstance } from '../../core/playerInstance';
import { useEpgDataManager } from '../../data/useEpgDataManager';
import { useSeriesDataManager } from '../../data/useSeriesDataManager';
import { useSourceManager } from '../../data/useSourceManager';
import { useCastPlayback } from '../../fullOverlay/casting/useCastPlayback';
import type { BlockingReason } from '../../fullOverlay/centre/blocking';
import { PlayerUI } from '../../fullOverlay/PlayerUI';
import { updatePlaybackContent } from '../../fullOverlay/updatePlaybackContent';
import { PlatformPlayerUI } from '../../host/PlatformPlayerUI';
import { Trouble } from '../Trouble';
import { fetchRelated } from './demoClients';

/**
 * One engine for the module, so it stays the same from one mount to the next.
 */
const engine = new NativePlayer('overlay', { adsManagers: ADS_MANAGERS });

const styles = StyleSheet.create({
  player: { flex: 1 },
  // Below the play button, which tries again.
  trouble: { ...StyleSheet.absoluteFill, top: 150, pointerEvents: 'none' },
});

interface OverlayPlayerProps {
  asset?: Asset;
  /**
   * A plain string here, asserted to be a blocking reason where it is passed on. Undefined means
   * not blocked.
   */
  blockingReason?: string;
  onBack: () => void;
  onUnlock: () => void;
}

/** A player page as an application puts it together. */
export function OverlayPlayer({ asset, blockingReason, onBack, onUnlock }: OverlayPlayerProps) {
  const navigation = useKitNavigation();
  const [player, setPlayer] = useState<PlayerInstance | null>(null);
  const { t } = useTranslation();
  const { source, sourceError } = useSourceManager(asset);
  const playback = useCastPlayback({ player, asset, source });
  const epgData = useEpgDataManager(asset);
  const seriesData = useSeriesDataManager(asset);
  // `skipToken` keeps the request from being made for anything but a film. The key names no asset
  // because the list is the same for each film. Once cached, the data is there for other kinds
  // too, so the type is checked again where the items are passed on.
  const { data: relatedItems } = useQuery({
    queryKey: ['related films'],
    queryFn: asset?.type === ASSET_TYPE.MOVIE ? fetchRelated : skipToken,
  });
  const attach = (next: PlayerInstance | null) => {
    setPlayer(next);
    // For the console and for journeys.
    Object.assign(globalThis, { developmentPlayer: next });
  };
  const playNext = () => {
    // With no next episode known, nothing happens.
    if (seriesData.nextEpisode) updatePlaybackContent(navigation, seriesData.nextEpisode);
  };
  const tryAgain = () => {
    // False says that there was nothing to try again: no asset, or a source that has not failed.
    if (!asset || !sourceError) return false;
    // A copy is another asset, so its stream is asked for anew.
    updatePlaybackContent(navigation, { ...asset });
    return true;
  };
  // An error may come without a code, and then the text for `F00` is shown. A code of `X12` would
  // look up `error.X12.body`.
  const errorCode = sourceError && 'code' in sourceError ? sourceError.code : 'F00';
  // Preparing means that an asset is chosen but has neither a source nor an error yet; without an
  // asset it is false. The trouble text is drawn after the interface and so lies over it, and
  // takes no touches itself.
  return (
    <PlatformPlayerUI
      canWatch
      engine={engine}
      {...playback}
      style={styles.player}
      setVideoPlayerRef={attach}
    >
      {(one) => (
        <>
          <PlayerUI
            playerInstance={one}
            asset={asset}
            epgData={epgData}
            seriesData={seriesData}
            relatedItems={asset?.type === ASSET_TYPE.MOVIE ? relatedItems : undefined}
            isPreparing={asset !== undefined && !source && !sourceError}
            blockingReason={blockingReason as BlockingReason}
            blockingMessage="The provider does not show this here."
            onBack={onBack}
            onUnlockAction={onUnlock}
            onPlayPausePress={tryAgain}
            onGoToNextEpisode={playNext}
          />
          <View style={styles.trouble}>
            <Trouble
              player={one}
              message={sourceError ? t(`error.${errorCode}.body`, { errorCode }) : undefined}
            />
          </View>
        </>
      )}
    </PlatformPlayerUI>
  );
}
