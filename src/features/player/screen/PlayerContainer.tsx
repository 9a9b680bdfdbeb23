import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { getAssetImageUrl } from '@/models/rules/assetHelpers';
import { pageHistory } from '@/platform/pageHistory';
import type { PlayRequest } from '@/shared/player';
import { useStoreApi } from '@/state/store';
import { ActivityIndicator, Background, useConfirmationModal } from '@/ui';
import { ContinueWatchingDialog } from '../gates/ContinueWatchingDialog';
import { NetworkWarningDialog } from '../gates/NetworkWarningDialog';
import { NoNetworkDialog } from '../gates/NoNetworkDialog';
import { useConnection } from '../gates/useConnection';
import { useStreamData } from '../session/useStreamData';
import { LoadingContainer } from './LoadingContainer';
import { Player } from './Player';
import { useStartPhase } from './useStartPhase';

const styles = StyleSheet.create({
  // Above the pages, below the dialogs of the app.
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Theme.primaryBackgroundColor,
    zIndex: 1,
  },
});

/** In browsers the step back closes the player and its dialogs; the page below stays as it was. */
function useBackHeld(onBack: () => void) {
  const { setModalContent } = useConfirmationModal();
  const goBack = useEffectEvent(() => {
    setModalContent(null);
    onBack();
  });
  useEffect(() => pageHistory.holdBack(() => goBack()), []);
}

/** One thing after the other to play, with all that may stand in front of it. */
export function PlayerContainer({ playerData }: { playerData: PlayRequest }) {
  const store = useStoreApi();
  const { item } = playerData;
  const close = () => store.getState().setPlayerData(null);
  const stream = useStreamData(playerData);
  const { session, isLoading, continueWatchingData, modalDisplayed, getStreamData } = stream;
  const connection = useConnection();
  const phase = useStartPhase(session !== undefined);
  const [isStanding, setStanding] = useState(false);
  const [hasStarted, setStarted] = useState(false);
  useBackHeld(close);

  if (modalDisplayed) {
    return (
      <View style={styles.screen}>
        <Background customImage={getAssetImageUrl(item)} />
      </View>
    );
  }
  const isWarned = connection.showCellularWarning && !isLoading;
  const mayPlay = session !== undefined && !continueWatchingData;
  // What plays already is only held: it goes on where it was.
  if (hasStarted !== mayPlay && (!mayPlay || !isWarned)) setStarted(mayPlay);
  const gate = { item, onBack: close };

  return (
    <View style={styles.screen} testID="player">
      {session && hasStarted ? (
        <Player
          session={session}
          playerData={playerData}
          isLoading={isLoading}
          isHeld={isWarned}
          isConnected={connection.connected}
          getStreamData={getStreamData}
          onClose={close}
          onStandingChange={setStanding}
        />
      ) : null}
      {phase === 'DONE' ? null : (
        <LoadingContainer onBack={close} showHeader={phase === 'INIT'}>
          {phase === 'INIT' ? <ActivityIndicator isOverlay opaque /> : null}
        </LoadingContainer>
      )}
      {phase === 'DONE' && !connection.connected && isStanding ? (
        <NoNetworkDialog {...gate} onClose={close} onRetry={connection.retryConnection} />
      ) : phase === 'DONE' && isWarned ? (
        <NetworkWarningDialog
          {...gate}
          onClose={close}
          onPlay={connection.discardCellularWarning}
          onCheckboxPress={connection.dontShowAgainPress}
        />
      ) : phase === 'DONE' && continueWatchingData && !isLoading ? (
        <ContinueWatchingDialog
          {...gate}
          continueWatchingData={continueWatchingData}
          onContinue={stream.onContinueWatching}
          onRestart={stream.onRestart}
        />
      ) : null}
    </View>
  );
}
