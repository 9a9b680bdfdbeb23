import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import type { ItemModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import type { PlayerInstance } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { type PlayerModalType, PlayerPanelsContext, playerModalsEnum } from '@/shared/player';
import { useStore } from '@/state/store';
import type { AdPlan } from '../rules/adSkipping';
import { getWaitingText, useLateness } from '../screen/lateness';
import type { PlayerOperations } from '../screen/usePlayerData';
import type { PlayerSession } from '../session/types';
import { Countdown } from './Countdown';
import { PlayerControls, WaitingSign } from './controls/PlayerControls';
import { TvCastOverlay } from './controls/TvCastOverlay';
import { FadingLayer } from './FadingLayer';
import { PlayerFooter } from './footer/PlayerFooter';
import { PlayerHeader } from './header/PlayerHeader';
import { PlayerInput } from './input/PlayerInput';
import { useFullScreen } from './input/useFullScreen';
import { PlayerAlert } from './PlayerAlert';
import { PlayerModal } from './panels/PlayerModal';
import { usePlayerStatus } from './playerStatus';
import type { VolumeControl } from './types';
import { useAlert } from './useAlert';
import { useSeeking } from './useSeeking';
import { useTextInset } from './useTextInset';
import { useVisibility } from './useVisibility';

interface PlayerUIProps {
  data: PlayerOperations;
  volume: VolumeControl;
  item: ItemModel;
  session: PlayerSession;
  plan: AdPlan | undefined;
  playerInstance: PlayerInstance | null;
  /** Another stream is on its way. */
  isLoading: boolean;
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  edge: { flex: 1 },
  centre: { flex: 5 },
});

/** All that is drawn over the picture. The position is read only by what shows it. */
export function PlayerUI({
  data,
  volume,
  item,
  session,
  plan,
  playerInstance,
  isLoading,
}: PlayerUIProps) {
  const { modalType, setModalType, isBarHeld, setBarHeld, archiveAvailable, playOn } = data;
  const { streamType } = session.stream;
  const panels = use(PlayerPanelsContext);
  const userData = useStore((store) => store.userData);
  // Each stream has a player of its own, and one that goes no longer tells that its casting has ended.
  const [castingPlayer, setCastingPlayer] = useState<PlayerInstance | null>(null);
  const status = usePlayerStatus(playerInstance);
  const isUnderWay = isLoading || (!status.hasFailed && data.isMoving);
  const isBusy = isUnderWay || (!status.hasFailed && status.isWaiting);
  const isPaused = status.isPaused && !isBusy;
  const isLate = useLateness(isUnderWay);
  const isHeldUp = isBusy && (isLate || status.isWaitingForNetwork);
  const fullScreen = useFullScreen();
  const { message, setAlertMessage, showAlertForSeekingForbiden } = useAlert(
    playerInstance,
    isLoading,
  );
  const isModalBinge = modalType === playerModalsEnum.bingeWatching;
  // A picture that stands at its end leaves the place to what comes next.
  const isStill = isPaused && !isModalBinge;
  const visibility = useVisibility({ modalType, isHeld: isStill || isHeldUp || isBarHeld });
  const { isShown, isModalOpen, showUI, markActivity, toggleUI } = visibility;
  const seeking = useSeeking({
    item,
    session,
    player: playerInstance,
    isPlaying: status.isPlaying,
    data,
    setAlertMessage,
    showAlertForSeekingForbiden,
  });
  // A new stream is told the volume before it plays.
  useEventListener('volumechange', status.isPlaying ? showUI : undefined, playerInstance);

  useEventListener('castingstarted', () => setCastingPlayer(playerInstance), playerInstance);
  useEventListener('castingended', () => setCastingPlayer(null), playerInstance);

  useTextInset(playerInstance, { isBarShown: isShown, isCardOpen: isModalBinge });
  const open = (type: PlayerModalType) => () => setModalType(type);
  const onSeekBackward = () => {
    if (isModalBinge) setModalType(null);
    seeking.onSeekBackward();
  };
  const play = () => {
    playOn();
    markActivity();
  };
  const pause = () => playerInstance?.pause();
  const leave = () => {
    data.reportLeaving();
    data.onBack();
  };

  const leftIcons = Object.entries(panels).flatMap(([type, panel]) => {
    const icon = panel.getIcon?.({ item, liveItem: item, userData });
    return icon ? [{ ...icon, onPress: open(type as PlayerModalType) }] : [];
  });
  const { isFullScreen, toggleFullScreen } = fullScreen;
  const rightIcons = [
    {
      key: 'fullscreenIcon',
      name: isFullScreen ? 'fullscreen_exit' : 'fullscreen_enter',
      onPress: toggleFullScreen,
    },
  ];
  const part = { playerInstance, streamType };
  // On a phone a panel has the whole picture, and its buttons are where the message would be.
  const isAlertCovered = Device.isPhone && modalType !== null && !isShown;
  const alert = !isAlertCovered && (message || (isHeldUp && getWaitingText()));

  return (
    <View style={styles.fill}>
      <PlayerInput
        {...volume}
        {...fullScreen}
        playerInstance={playerInstance}
        disable={isModalOpen}
        isShown={isShown}
        showUI={showUI}
        toggleUI={toggleUI}
        markActivity={markActivity}
        onPlayPausePress={status.isPaused ? play : pause}
        onSeekBackward={onSeekBackward}
        onSeekForward={seeking.onSeekForward}
        onInfoPress={open(playerModalsEnum.detail)}
        onHorizontalGesture={data.onHorizontalGesture}
      >
        {castingPlayer && castingPlayer === playerInstance ? <TvCastOverlay /> : null}
        {isBusy && !isShown ? <WaitingSign /> : null}
        <FadingLayer isShown={isShown} style={styles.layer}>
          <PlayerHeader
            {...part}
            style={styles.edge}
            item={item}
            title={getAssetTitle(item, TITLE_FORMATS.TITLE_NUMBERING_EPISODE)}
            channelLogoUrl={item.getMetaData().getChannelLogoUrl()}
            onBack={leave}
            onSystemBack={data.onBack}
            onInfoPress={open(playerModalsEnum.detail)}
            onTvGuidePress={open(playerModalsEnum.miniEpg)}
            onLanguagePress={open(playerModalsEnum.language)}
            onLiveTvPress={seeking.onLiveTvPress}
          />
          <PlayerControls
            {...part}
            {...volume}
            style={styles.centre}
            isPaused={isPaused}
            onPlay={play}
            onPause={pause}
            onNextPress={data.playNextItem}
            onPreviousPress={data.playPreviousItem}
            hasArchive={archiveAvailable}
            showActivityIndicator={isBusy}
            isModalBinge={isModalBinge}
            onSeekBackward={onSeekBackward}
            onSeekForward={seeking.onSeekForward}
            showAlertForSeekingForbiden={showAlertForSeekingForbiden}
          />
          <PlayerFooter
            {...part}
            style={styles.edge}
            item={item}
            leftIcons={leftIcons}
            rightIcons={rightIcons}
            onSeekerDragStart={() => setBarHeld(true)}
            onSeekerTouchEnd={() => setBarHeld(false)}
            onSeekerDragEnd={seeking.onSeekerDragEnd}
            onCurrentTimePress={seeking.onCurrentTimePress}
            onDurationPress={seeking.onDurationPress}
            progressReplace={seeking.progress}
            adSkipPolicy={plan?.adSkipPolicy}
          />
        </FadingLayer>
        {playerInstance && status.hasAdBreaks && plan?.gracePeriodInSeconds ? (
          <Countdown
            key={session.number}
            playerInstance={playerInstance}
            gracePeriodInSeconds={plan.gracePeriodInSeconds}
            setAlertMessage={setAlertMessage}
            isShown={isShown}
          />
        ) : null}
      </PlayerInput>
      <PlayerModal
        type={modalType}
        item={item}
        liveItem={item}
        playerInstance={playerInstance}
        onClose={() => setModalType(null)}
        onNavigate={data.onBack}
        onItemChange={(next) => data.changeItem(next)}
        setModalType={setModalType}
        refreshDetailItem={data.refreshDetailItem}
        nextBingeItem={data.nextBingeItem}
        playNextBingeItem={data.playNextBingeItem}
        isBingeHidden={isModalBinge && isShown}
        isLiveVOD={data.isLiveVOD}
      />
      {alert ? <PlayerAlert message={alert} /> : null}
    </View>
  );
}
