import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerInstance } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { usePlayerTrouble } from '@/player/hooks/usePlayerTrouble';
import { PlayerUIContainer } from '@/player/overlayState/PlayerUIContainer';
import type { PlayRequest } from '@/shared/player';
import { MiniPlayer } from '../mini/MiniPlayer';
import { useVolume } from '../overlay/input/useVolume';
import { PlayerUI } from '../overlay/PlayerUI';
import { useRememberedTracks } from '../overlay/useRememberedTracks';
import { logErrors } from '../reports/logErrors';
import { restrictByPlan } from '../rules/adSkipping';
import { isSameItem } from '../rules/playerHelpers';
import type { GetStreamData } from '../session/itemSession';
import type { PlayerSession } from '../session/types';
import { EngineStage } from './EngineStage';
import { type PreparedStream, usePreparedStream } from './preparedStream';
import { useEngineSettings, useScreenKeptOn } from './useEngineSettings';
import { usePlayerData } from './usePlayerData';

interface PlayerProps {
  session: PlayerSession;
  /** What the viewer wants to see; its stream may still be on the way. */
  playerData: PlayRequest;
  isMiniPlayer: boolean;
  /** Nobody sees it yet. The controls wait, so that the stream begins to load the sooner. */
  isCovered: boolean;
  isLoading: boolean;
  /** Something in front of the picture wants an answer first. */
  isHeld: boolean;
  isConnected: boolean;
  getStreamData: GetStreamData;
  onClose: () => void;
  /** Whether the picture stands still for want of data. */
  onStandingChange: (isStanding: boolean) => void;
}

const styles = StyleSheet.create({
  player: { flex: 1, backgroundColor: 'black' },
  mini: { flexDirection: 'row', backgroundColor: 'transparent' },
  miniPicture: { flex: 4, height: '100%' },
});

/** The picture and what is drawn over it, from the first stream to the last. */
export function Player({
  session,
  playerData,
  isMiniPlayer,
  isCovered,
  isLoading,
  isHeld,
  isConnected,
  getStreamData,
  onClose,
  onStandingChange,
}: PlayerProps) {
  const { item } = playerData;
  // Drawn in the gaps that the beginning stream leaves.
  const showsControls = useDeferredValue(!isCovered, false);
  const prepared = usePreparedStream(session);
  const configure = useEngineSettings();
  const [attached, setAttached] = useState<{ player: PlayerInstance; session: PlayerSession }>();
  const player = attached?.player ?? null;
  // The next programme of a live channel has taken the stream over.
  if (attached && attached.session.number === session.number && attached.session !== session) {
    setAttached({ player: attached.player, session });
  }
  // Until the new stream has a player, all that happens belongs to the old one.
  const played = attached?.session ?? session;
  const isOutgoing = !isSameItem(item, played.item);
  const data = usePlayerData({
    playerData,
    session: played,
    player,
    isOutgoing,
    getStreamData,
    onClose,
  });
  const { isGateOpen, resume } = data;
  useScreenKeptOn(player);
  // The old picture stays for a moment, but stands: the new one needs the data and the machine. Its
  // listeners are gone by then.
  useEffect(() => () => player?.pause(), [player]);
  const volume = useVolume(player);
  useRememberedTracks(player);

  const attach = (created: PlayerInstance, stream: PreparedStream) => {
    logErrors(created);
    void configure(created, stream);
    setAttached({ player: created, session: stream.session });
  };

  const plan = prepared?.plan;
  useEffect(() => {
    if (player && plan) {
      const seekingRestrictions = restrictByPlan(plan, player.seekingRestrictions);
      adjustPlayer(player, { seekingRestrictions });
    }
  }, [player, plan]);
  useEffect(() => {
    adjustPlayer(player, { muted: isGateOpen || isOutgoing });
  }, [player, isGateOpen, isOutgoing]);

  const hold = useEffectEvent(() => {
    if (!player || player.paused) return undefined;
    player.pause();
    return resume;
  });
  useEffect(() => {
    if (isHeld) return hold();
  }, [isHeld]);

  const { failure, isWaitingForNetwork } = usePlayerTrouble(player);
  const isStanding = failure !== null || isWaitingForNetwork;
  const tellStanding = useEffectEvent(onStandingChange);
  useEffect(() => tellStanding(isStanding), [isStanding]);
  const tryAgain = useEffectEvent(() => {
    if (player?.failure) resume();
  });
  useEffect(() => {
    if (isConnected) tryAgain();
  }, [isConnected]);

  return (
    <View style={[styles.player, isMiniPlayer && styles.mini]}>
      <View style={isMiniPlayer ? styles.miniPicture : StyleSheet.absoluteFill}>
        {prepared ? <EngineStage prepared={prepared} onPlayer={attach} onReturn={resume} /> : null}
      </View>
      {isMiniPlayer ? (
        <MiniPlayer item={item} player={player} onPlay={resume} onClose={data.onBack} />
      ) : showsControls ? (
        <PlayerUIContainer>
          <PlayerUI
            data={data}
            volume={volume}
            item={item}
            session={played}
            plan={plan}
            playerInstance={player}
            isLoading={isLoading || isOutgoing}
          />
        </PlayerUIContainer>
      ) : null}
    </View>
  );
}
