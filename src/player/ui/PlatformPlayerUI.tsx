import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StatusBar, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { appState } from '@/platform/appState';
import { SeekType } from '../core/constants';
import type { PlayerSurface } from '../core/drivers/surface';
import type { NativePlayer } from '../core/nativePlayer';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerErrorRecord, PlayerSource } from '../core/types';
import { PlayerNativeComponent } from '../core/view/PlayerNativeComponent';
import { HostLifecycle } from './hostLifecycle';
import { useEventListener } from './useEventListener';
import { type PlayerCallbacks, useEventsManager } from './useEventsManager';

const styles = StyleSheet.create({
  relativeContainer: { position: 'relative', width: '100%', height: '100%', overflow: 'hidden' },
  absoluteContainer: { ...StyleSheet.absoluteFill },
});

export interface PlatformPlayerUIProps extends Omit<PlayerCallbacks, 'onBitrateChange'> {
  /** Without an engine there is no player. A later change makes no second one. */
  engine?: NativePlayer;
  /** A stream counts as another one when its address or the title of its metadata differs. */
  source?: PlayerSource | null;
  /** Nothing is loaded while false. */
  canWatch?: boolean;
  autoPlay?: boolean;
  startPosition?: number;
  startPositionType?: SeekType;
  nativeUI?: boolean;
  continueInBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Draws the overlay; anything but a function is ignored. */
  children?: ((player: PlayerInstance) => ReactNode) | ReactNode;
  setVideoPlayerRef?: (player: PlayerInstance | null) => void;
  onError?: (error: PlayerErrorRecord) => void;
  onStop?: () => void;
  /** Anything else goes to the engine and to the native view. */
  [option: string]: unknown;
}

/** Puts a video on the screen: one player for as long as it is mounted. */
export function PlatformPlayerUI({
  engine,
  source = null,
  canWatch = false,
  autoPlay = true,
  startPosition = 0,
  startPositionType = SeekType.TIMESHIFT,
  nativeUI = false,
  continueInBackground = false,
  style,
  children,
  setVideoPlayerRef,
  onPlay,
  onPause,
  onSeeking,
  onSeekingOutOfDVR,
  onSeeked,
  onDurationChange,
  onAdBreakStart,
  onAdBreakEnd,
  onEnd,
  onError,
  onStop,
  ...extraOptions
}: PlatformPlayerUIProps) {
  const view = useRef<PlayerSurface>(null);
  const [lifecycle] = useState(() => new HostLifecycle(view));
  const [player, setPlayer] = useState<PlayerInstance | null>(null);
  const [takesTouches, setTakesTouches] = useState(true);
  const [isCasting, setIsCasting] = useState(false);
  const options = { autoPlay, startPosition, startPositionType, continueInBackground };

  // Making a player costs nothing and starts nothing, so it is there from the first drawing on.
  if (!player && engine) {
    setPlayer(engine.createPlayer({ ...options, source, ...extraOptions }, view));
  }

  const inputs = { ...options, player, source, canWatch, onStop };
  const leaveSource = useEffectEvent(() => lifecycle.leaveSource(inputs));
  const update = useEffectEvent(() => {
    lifecycle.update(inputs);
    // The viewer may have left the app while the stream was being prepared.
    if (appState.getCurrent() === 'background') lifecycle.enterBackground(player, isCasting);
  });
  const end = useEffectEvent(() => lifecycle.end(inputs));
  const title = source?.metadata?.title;

  // The order of these effects counts: the caller gets the player before anything is loaded, and
  // the old stream is left before the new one comes.
  useEffect(() => {
    if (typeof setVideoPlayerRef === 'function') setVideoPlayerRef(player);
  }, [setVideoPlayerRef, player]);
  useEffect(() => {
    void [source?.url, title];
    leaveSource();
  }, [source?.url, title]);
  useEffect(() => {
    void [player, canWatch, source?.url, title, source?.timeline, source?.posters];
    update();
  }, [player, canWatch, source?.url, title, source?.timeline, source?.posters]);
  useEffect(() => () => end(), []);

  const updateTouches = () => {
    setTakesTouches(!player || player.paused || !player.currentAd?.embeddedUi);
  };
  const followAppState = useEffectEvent((state: string) => {
    if (state === 'background') lifecycle.enterBackground(player, isCasting);
    if (state === 'active') lifecycle.becomeActive(player);
    updateTouches();
  });
  useEffect(() => appState.subscribe((state) => followAppState(state)), []);

  useEventListener('adstarted', updateTouches, player);
  useEventListener('adbreakended', updateTouches, player);
  useEventListener('playing', updateTouches, player);
  useEventListener('paused', updateTouches, player);
  useEventListener('castingstarted', () => setIsCasting(true), player);
  useEventListener('castingended', () => setIsCasting(false), player);
  useEventListener('error', ({ error }) => onError?.(error), player);
  useEventsManager(
    {
      onPlay,
      onPause,
      onSeeking,
      onSeekingOutOfDVR,
      onSeeked,
      onDurationChange,
      onAdBreakStart,
      onAdBreakEnd,
      onEnd,
    },
    player,
  );

  return (
    <View style={[styles.relativeContainer, style]}>
      {isFactorTv ? null : <StatusBar hidden />}
      <PlayerNativeComponent
        {...player?.listeners}
        {...options}
        nativeUI={nativeUI}
        source={source ?? undefined}
        {...extraOptions}
        ref={view}
        style={styles.absoluteContainer}
        engine={engine?.key}
      />
      {typeof children === 'function' ? (
        <View style={[styles.absoluteContainer, { pointerEvents: takesTouches ? 'auto' : 'none' }]}>
          {player ? children(player) : null}
        </View>
      ) : null}
    </View>
  );
}
