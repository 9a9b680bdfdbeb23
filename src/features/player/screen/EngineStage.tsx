import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import type { PlayerInstance, PlayerThumbnail } from '@/player/core';
import { useEventListener } from '@/player/hooks/useEventListener';
import { usePlayerTrouble } from '@/player/hooks/usePlayerTrouble';
import { PlatformPlayerUI } from '@/player/host/PlatformPlayerUI';
import { ENGINE } from './engine';
import type { PreparedStream } from './preparedStream';
import { Still } from './Still';

/** How much has to be there before playback goes on after a stall. */
const RESTART_BUFFER = { live: 10_000, other: 2000 };

interface Slot {
  prepared: PreparedStream;
  /** Its picture has moved, or never will. */
  isSettled: boolean;
}

const numberOf = ({ prepared }: Slot) => prepared.session.number;

/** Android phones may have one decoder for protected streams, and can't lay their pictures over others. */
const needsScreenAlone = ({ source }: PreparedStream) => Device.isAndroid && Boolean(source.drm);

/** At most the picture that stands and the stream that is to take its place. */
function takeIn(slots: readonly Slot[], prepared: PreparedStream): Slot[] {
  const newest = slots.at(-1);
  if (newest && numberOf(newest) === prepared.session.number) {
    return [...slots.slice(0, -1), { ...newest, prepared }];
  }
  const standing = slots.findLast(({ isSettled }) => isSettled);
  const next = { prepared, isSettled: false };
  const isAlone = needsScreenAlone(prepared) || (standing && needsScreenAlone(standing.prepared));
  return standing && !isAlone ? [standing, next] : [next];
}

const styles = StyleSheet.create({
  // Android may leave out what can't be seen at all, and would then never begin to draw it.
  covered: { ...StyleSheet.absoluteFill, opacity: 0.01 },
  standing: StyleSheet.absoluteFill,
});

interface SlotViewProps {
  slot: Slot;
  isNewest: boolean;
  isCovered: boolean;
  onPlayer: (player: PlayerInstance, prepared: PreparedStream) => void;
  onReturn: () => void;
  onSettled: () => void;
  onStill: (still: PlayerThumbnail | null) => void;
}

/** Leaves a still behind when the engine has to make room for the next one. */
function useStill(
  player: PlayerInstance | null,
  isWanted: boolean,
  onStill: SlotViewProps['onStill'],
) {
  // A stream without preview pictures, or one whose list can't be had, leaves black.
  const take = useEffectEvent(async () => {
    const stills = await player?.getThumbnails([player.currentTime]).catch(() => []);
    return stills?.[0] ?? null;
  });
  const leave = useEffectEvent(async () => onStill(await take()));
  // Fetched by then: the engine takes its previews along when it goes.
  useEventListener('playing', () => void (isWanted && take()), player);
  useEffect(() => {
    if (player && isWanted) return () => void leave();
  }, [player, isWanted]);
}

function SlotView({
  slot,
  isNewest,
  isCovered,
  onPlayer,
  onReturn,
  onSettled,
  onStill,
}: SlotViewProps) {
  const { source, session } = slot.prepared;
  const { startTime, startPositionType, streamType } = session.stream;
  const [player, setPlayer] = useState<PlayerInstance | null>(null);
  const hasPlayed = useRef(false);
  useStill(player, needsScreenAlone(slot.prepared), onStill);
  const settle = isNewest && !slot.isSettled ? onSettled : undefined;

  useEventListener(
    'playing',
    () => {
      hasPlayed.current = true;
    },
    player,
  );
  useEventListener('timeupdate', () => (hasPlayed.current ? settle?.() : undefined), player);
  // The browser may want a touch first.
  useEventListener('pause', settle, player);
  // A failure has a text of its own to show.
  const hasFailed = usePlayerTrouble(player).failure !== null;
  const giveUp = useEffectEvent(() => settle?.());
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed]);

  const [attach] = useState(() => (created: PlayerInstance | null) => {
    setPlayer(created);
    if (created) onPlayer(created, slot.prepared);
  });
  return (
    <PlatformPlayerUI
      canWatch
      autoPlay
      engine={ENGINE}
      source={source}
      startPosition={startTime}
      startPositionType={startPositionType}
      performanceTweaks={{
        restartBuffer: streamType === 'LIVE' ? RESTART_BUFFER.live : RESTART_BUFFER.other,
      }}
      setVideoPlayerRef={attach}
      onReturn={isNewest ? onReturn : undefined}
      style={isCovered ? styles.covered : styles.standing}
    />
  );
}

interface EngineStageProps {
  prepared: PreparedStream;
  /** Comes before the stream is loaded. */
  onPlayer: (player: PlayerInstance, prepared: PreparedStream) => void;
  onReturn: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows the picture. The one before stays until the next stream moves, so that no change of the
 * channel ends in black.
 */
export function EngineStage({ prepared, ...callbacks }: EngineStageProps) {
  const [slots, setSlots] = useState<Slot[]>([]);
  const [still, setStill] = useState<PlayerThumbnail | null>(null);
  if (slots.at(-1)?.prepared !== prepared) setSlots(takeIn(slots, prepared));

  const views = slots.map((slot, index) => {
    const isNewest = index === slots.length - 1;
    return (
      <SlotView
        key={numberOf(slot)}
        slot={slot}
        isNewest={isNewest}
        isCovered={isNewest && slots.length > 1}
        onSettled={() => {
          setSlots([{ ...slot, isSettled: true }]);
          setStill(null);
        }}
        onStill={setStill}
        {...callbacks}
      />
    );
  });
  return (
    <>
      {views}
      {still && !slots.at(-1)?.isSettled ? <Still picture={still} /> : null}
    </>
  );
}
