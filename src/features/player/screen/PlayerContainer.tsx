import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAssetImageUrl } from '@/models/rules/assetHelpers';
import { backKey } from '@/platform/backKey';
import { pageHistory } from '@/platform/pageHistory';
import type { PlayRequest } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { ActivityIndicator, Background, useConfirmationModal } from '@/ui';
import { ContinueWatchingDialog } from '../gates/ContinueWatchingDialog';
import { NetworkWarningDialog } from '../gates/NetworkWarningDialog';
import { NoNetworkDialog } from '../gates/NoNetworkDialog';
import { useConnection } from '../gates/useConnection';
import { setMiniPlayer, useMiniPlayer } from '../mini/displayMode';
import { openFullPlayer, PlayerBox } from '../mini/PlayerBox';
import { useMiniBox } from '../mini/useMiniBox';
import { useStreamData } from '../session/useStreamData';
import { LoadingContainer } from './LoadingContainer';
import { LateWords } from './lateness';
import { Player } from './Player';
import { useStartPhase } from './useStartPhase';

const styles = StyleSheet.create({ gate: { ...StyleSheet.absoluteFill, zIndex: 1 } });

/** The way back closes the player and its dialogs from its first moment; the page below stays as it was. */
function useBackHeld(isHeld: boolean, onBack: () => void) {
  const { setModalContent } = useConfirmationModal();
  const goBack = useEffectEvent(() => {
    setModalContent(null);
    onBack();
  });
  useEffect(() => {
    if (!isHeld) return;
    const letKeyGo = backKey.addHandler(() => {
      goBack();
      return true;
    });
    const letStepGo = pageHistory.holdBack(() => goBack());
    return () => {
      letKeyGo();
      letStepGo();
    };
  }, [isHeld]);
}

const spinner = (
  <>
    <ActivityIndicator isOverlay opaque />
    <LateWords />
  </>
);

/** One thing after the other to play, with all that may stand in front of it. */
export function PlayerContainer({ playerData }: { playerData: PlayRequest }) {
  const store = useStoreApi();
  const { item } = playerData;
  const isMini = useMiniPlayer();
  const closeNow = () => store.getState().setPlayerData(null);
  const box = useMiniBox(playerData, openFullPlayer, closeNow);
  const close = isMini ? box.collapse : closeNow;
  const stream = useStreamData(playerData);
  const { session, isLoading, continueWatchingData, modalDisplayed, getStreamData } = stream;
  const connection = useConnection();
  const phase = useStartPhase(session !== undefined, isMini);
  const [isStanding, setStanding] = useState(false);
  const [hasStarted, setStarted] = useState(false);
  useBackHeld(!isMini, closeNow);
  useEffect(() => () => setMiniPlayer(false), []);

  const isWarned = connection.showCellularWarning && !isLoading;
  const mayPlay = session !== undefined && !continueWatchingData && !modalDisplayed;
  // What plays already is only held: it goes on where it was.
  if (hasStarted !== mayPlay && (!mayPlay || !isWarned)) setStarted(mayPlay);

  const drawGate = () => {
    const gate = { item, onBack: close, onClose: close };
    // The dialog of the app tells what has gone wrong.
    if (modalDisplayed) return <Background customImage={getAssetImageUrl(item)} />;
    const noNetwork = <NoNetworkDialog {...gate} onRetry={connection.retryConnection} />;
    // The request goes on by itself once the network is back.
    if (!connection.connected && !session) return noNetwork;
    if (phase !== 'DONE') {
      return (
        <LoadingContainer onBack={close} showHeader={phase === 'INIT'}>
          {phase === 'INIT' ? spinner : null}
        </LoadingContainer>
      );
    }
    if (!connection.connected && isStanding) return noNetwork;
    if (isWarned) {
      return (
        <NetworkWarningDialog
          {...gate}
          onPlay={connection.discardCellularWarning}
          onCheckboxPress={connection.dontShowAgainPress}
        />
      );
    }
    if (!continueWatchingData) return null;
    if (isLoading) {
      return <LoadingContainer onBack={close}>{spinner}</LoadingContainer>;
    }
    return (
      <ContinueWatchingDialog
        {...gate}
        continueWatchingData={continueWatchingData}
        onContinue={stream.onContinueWatching}
        onRestart={stream.onRestart}
      />
    );
  };

  const shownGate = drawGate();
  return (
    <>
      <PlayerBox isMini={isMini} box={box}>
        {session && hasStarted ? (
          <Player
            session={session}
            playerData={playerData}
            isMiniPlayer={isMini}
            isCovered={phase !== 'DONE'}
            isLoading={isLoading}
            isHeld={isWarned}
            isConnected={connection.connected}
            getStreamData={getStreamData}
            onClose={close}
            onStandingChange={setStanding}
          />
        ) : null}
      </PlayerBox>
      {shownGate ? <View style={styles.gate}>{shownGate}</View> : null}
    </>
  );
}
