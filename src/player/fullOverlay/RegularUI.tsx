import { useState } from 'react';
import { Animated } from 'react-native';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import { VEBO_DEFAULT_SCREENS } from '@/kit/constants/screens';
import type { Asset } from '@/kit/guards/asset';
import { isEpisode } from '@/kit/guards/assetKinds';
import type { Broadcast } from '@/kit/guards/broadcast';
import type { Episode } from '@/kit/guards/episode';
import { isFactorTv } from '@/kit/runtime/flags';
import { useFeature } from '@/kit/settings/useFeature';
import { Ratio } from '@/kit/theme/ratio';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { PlayerInstance } from '../core/playerInstance';
import { useIsCastConnected } from '../data/castConnection';
import type { PlayerEpgData, PlayerSeriesData } from '../data/types';
import { modalType, PlayerUIState, usePlayerUIContext } from '../overlayState/overlayState';
import type { TimelineStyles } from '../timeline/bar/timelineStyles';
import { AdCountdown } from './advertisements/AdCountdown';
import { SkipAdButton } from './advertisements/SkipAdButton';
import { BingeWatchingContainer, BingeWatchingOverlay } from './bingeWatching/BingeWatchingOverlay';
import type { BlockingReason } from './centre/blocking';
import { PlayerControls } from './centre/PlayerControls';
import type { PlayPausePress } from './centre/PlayPauseButton';
import { PlayerFooter } from './footer/PlayerFooter';
import { PlayerHeader } from './header/PlayerHeader';
import { Metadata } from './metadata/Metadata';
import { Modal } from './modalHost/Modal';
import { AdCountdownContainer, Center, Container } from './shell/boxes';
import { HideableContainer } from './shell/HideableContainer';
import { Loader } from './shell/Loader';
import { Background, PermanentContainer, PermanentFooter } from './shell/layers';
import { useBlocking } from './useBlocking';
import { useCurrentProgram } from './useCurrentProgram';
import { useLiveEdgeState } from './useLiveEdgeState';
import { useReveal } from './useReveal';
import { useStreamParts } from './useStreamParts';
import { useTextInset } from './useTextInset';

export interface PlayerUIProps {
  playerInstance: PlayerInstance;
  asset?: Asset;
  seriesData?: PlayerSeriesData | null;
  epgData?: PlayerEpgData;
  relatedItems?: Asset[];
  /** The stream is asked for and not there yet. */
  isPreparing?: boolean;
  /** Playback is forbidden. */
  blockingReason?: BlockingReason;
  blockingMessage?: string;
  dvrWindowOverride?: number;
  useDurationOverRemaining?: boolean;
  shouldShowAirtime?: boolean;
  shouldShowBufferedRanges?: boolean;
  shouldShowProgressTime?: boolean;
  /** Of the footer. */
  styles?: { timeline?: TimelineStyles };
  onBack?: () => void;
  onUnlockAction?: () => void;
  onPlayPausePress?: PlayPausePress;
  onCurrentProgramChange?: (program: Broadcast | null) => void;
  onGoToNextEpisode?: (asset?: Asset) => void;
}

const ABOVE_CONTROLS = { zIndex: 4 };
/** The number of a channel hangs out to the left. */
const tvTitle = { marginTop: Ratio(64), paddingLeft: Ratio(200) };

/** All that lies over the picture; needs a `PlayerUIContainer` around it. */
export function RegularUI({
  playerInstance,
  asset,
  seriesData,
  epgData,
  relatedItems,
  isPreparing = false,
  blockingReason,
  blockingMessage,
  dvrWindowOverride,
  useDurationOverRemaining,
  shouldShowAirtime = false,
  shouldShowBufferedRanges = true,
  shouldShowProgressTime = false,
  styles,
  onBack,
  onUnlockAction,
  onPlayPausePress,
  onCurrentProgramChange,
  onGoToNextEpisode,
}: PlayerUIProps) {
  const navigation = useKitNavigation();
  const { color } = readTheme(useTheme().theme);
  const hasBingeWatching = useFeature('binge_watching')?.enabled;
  const { state } = usePlayerUIContext() ?? { state: PlayerUIState };
  const { isAnyModalOpen, isSeeking, isDragSeeking, relativeSeekValue } = state;
  const { isOpen: isOfferOpen, isDismissed } = state.bingeWatchingOverlay;
  const isBlocked = Boolean(blockingReason);
  const isCasting = useIsCastConnected();

  const [opacity] = useState(() => new Animated.Value(1));
  const [areControlsShown, setControlsShown] = useState(false);
  const { hasTracks, hasVideoTracks, hasMetadata } = useStreamParts(playerInstance);
  const { isRevealed, reveal } = useReveal(isAnyModalOpen || isOfferOpen);
  const { currentProgram, titledProgram } = useCurrentProgram({
    playerInstance,
    epgData,
    isBlocked,
    onChange: onCurrentProgramChange,
  });
  useLiveEdgeState(playerInstance);
  useBlocking(playerInstance, isBlocked);

  const areControlsAllowed = !isAnyModalOpen && !isOfferOpen;
  useTextInset(playerInstance, areControlsAllowed && areControlsShown);
  const isHeld = isSeeking || isDragSeeking || isBlocked || isCasting || Boolean(relativeSeekValue);
  const nextEpisode = isEpisode(asset) ? (asset as Episode).nextEpisodeId : undefined;
  const hasNextEpisode = Boolean(seriesData?.nextEpisode || nextEpisode);
  const showDetails = () => navigation.navigate(VEBO_DEFAULT_SCREENS.DETAILS, asset);
  const isForSale = blockingReason === BLOCKING_REASON_TYPES.SUBSCRIPTION_TYPE;
  const offerOpacity = isAnyModalOpen || isSeeking ? 0 : isDismissed ? opacity : 1;

  return (
    <Background blockingReason={blockingReason}>
      {areControlsAllowed ? (
        <>
          <PermanentContainer style={ABOVE_CONTROLS}>
            {/* In browsers what lies in a box would take the clicks on the play button below it. */}
            <Center pointerEvents="none">
              <Loader
                playerInstance={playerInstance}
                isPreparing={isPreparing && !isBlocked}
                color={color.contrast1}
              />
            </Center>
          </PermanentContainer>
          <HideableContainer
            playerInstance={playerInstance}
            displayed={isHeld || undefined}
            opacityValue={opacity}
            onDisplayedChange={setControlsShown}
          >
            <Container>
              {isFactorTv ? null : (
                <>
                  <PlayerHeader
                    hasVideoTracks={hasVideoTracks && !isCasting}
                    onBack={onBack}
                    asset={asset}
                    seriesData={seriesData}
                    playerInstance={playerInstance}
                    currentProgram={titledProgram}
                    blockingReason={blockingReason}
                    shouldShowAirtime={shouldShowAirtime}
                  />
                  <PlayerControls
                    playerInstance={playerInstance}
                    epgData={epgData}
                    isPreparing={isPreparing}
                    blockingReason={blockingReason}
                    blockingMessage={blockingMessage}
                    onPlayPausePress={onPlayPausePress}
                    onUnlockAction={isForSale ? showDetails : onUnlockAction}
                  />
                </>
              )}
              {isFactorTv && asset ? (
                <Metadata
                  asset={asset}
                  series={seriesData ?? undefined}
                  shouldShowAirtime={shouldShowAirtime}
                  styles={{
                    container: [
                      tvTitle,
                      { opacity: hasMetadata && isRevealed && !isSeeking ? 1 : 0 },
                    ],
                  }}
                />
              ) : null}
              <PlayerFooter
                playerInstance={playerInstance}
                asset={asset}
                epgData={epgData}
                hasTracks={hasTracks}
                hasMoreEpisodes={Boolean(seriesData?.seasons?.length)}
                hasRelated={Boolean(relatedItems?.length)}
                currentProgram={currentProgram}
                blockingReason={blockingReason}
                dvrWindowOverride={dvrWindowOverride}
                useDurationOverRemaining={useDurationOverRemaining}
                shouldShowBufferedRanges={shouldShowBufferedRanges}
                shouldShowProgressTime={shouldShowProgressTime}
                showHours="auto"
                customPropStyle={styles}
                onPlayPauseButtonFocus={reveal}
                onPlayPausePress={onPlayPausePress}
              />
            </Container>
          </HideableContainer>
        </>
      ) : null}
      <Modal type={modalType.settings} playerInstance={playerInstance} />
      <Modal type={modalType.episodes} playerInstance={playerInstance} seriesData={seriesData} />
      <Modal type={modalType.channels} playerInstance={playerInstance} epgData={epgData} />
      <Modal type={modalType.related} playerInstance={playerInstance} relatedItems={relatedItems} />
      <PermanentFooter hidden={isAnyModalOpen}>
        <AdCountdownContainer>
          <AdCountdown playerInstance={playerInstance} />
          {isFactorTv ? null : <SkipAdButton playerInstance={playerInstance} />}
        </AdCountdownContainer>
        {hasBingeWatching ? (
          <BingeWatchingContainer
            hidden={!areControlsShown && isDismissed}
            style={{ opacity: offerOpacity }}
          >
            <BingeWatchingOverlay
              playerInstance={playerInstance}
              asset={asset}
              hasNextEpisode={hasNextEpisode}
              onGoToNextEpisode={onGoToNextEpisode}
            />
          </BingeWatchingContainer>
        ) : null}
      </PermanentFooter>
    </Background>
  );
}

RegularUI.displayName = 'RegularUI';
