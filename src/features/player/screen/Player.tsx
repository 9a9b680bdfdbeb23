import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerInstance } from '@/player/core';
import { PlayerUIContainer } from '@/player/ui/PlayerUIContainer';
import { usePlayerTrouble } from '@/player/ui/usePlayerTrouble';
import type { PlayRequest } from '@/shared/player';
import { PlayerUI } from '../overlay/PlayerUI';
import { restrictByPlan } from '../rules/adSkipping';
import { isSameItem } from '../rules/playerHelpers';
import type { GetStreamData } from '../session/streamSession';
import type { PlayerSession } from '../session/types';
import { EngineStage } from './EngineStage';
import { type PreparedStream, usePreparedStream } from './preparedStream';
import { useEngineSettings, useScreenKeptOn } from './useEngineSettings';
import { usePlayerData } from './usePlayerData';

interface PlayerProps {
  session: PlayerSession;
  /** What the viewer wants to see; its stream may still be on the way. */
  playerData: PlayRequest;
  isLoading: boolean;
  /** Something in front of the picture wants an answer first. */
  isHeld: boolean;
  isConnected: boolean;
  getStreamData: GetStreamData;
  onClose: () => void;
  /** Whether the picture stands still for want of data. */
  onStandingChange: (isStanding: boolean) => void;
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: 'black' } });

/** The picture and what is drawn over it, from the first stream to the last. */
export function Player({
  session,
  playerData,
  isLoading,
  isHeld,
  isConnected,
  getStreamData,
  onClose,
  onStandingChange,
}: PlayerProps) {
  const { item } = playerData;
  const prepared = usePreparedStream(session);
  const configure = useEngineSettings();
  const [attached, setAttached] = useState<{ player: PlayerInstance; session: PlayerSession }>();
  const player = attached?.player ?? null;
  const latest = useRef<PlayerInstance>(null);
  // Until the new stream has a player, all that happens belongs to the old one.
  const played =
    !attached || attached.session.number === session.number ? session : attached.session;
  const isOutgoing = !isSameItem(item, played.item);
  const data = usePlayerData({ item, session: played, player, getStreamData, onClose });
  const { isGateOpen, resume } = data;
  useScreenKeptOn(player);

  const attach = (created: PlayerInstance, stream: PreparedStream) => {
    // The old picture stays for a moment; two sounds would be one too many.
    if (latest.current) latest.current.muted = true;
    latest.current = created;
    void configure(created, stream);
    setAttached({ player: created, session: stream.session });
  };

  const plan = prepared?.plan;
  useEffect(() => {
    if (player && plan) {
      player.seekingRestrictions = restrictByPlan(plan, player.seekingRestrictions);
    }
  }, [player, plan]);
  useEffect(() => {
    if (player) player.muted = isGateOpen || isOutgoing;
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
    <View style={styles.player}>
      {prepared ? <EngineStage prepared={prepared} onPlayer={attach} onReturn={resume} /> : null}
      <PlayerUIContainer>
        <PlayerUI
          data={data}
          item={item}
          session={played}
          plan={plan}
          playerInstance={player}
          isLoading={isLoading || isOutgoing}
        />
      </PlayerUIContainer>
    </View>
  );
}
