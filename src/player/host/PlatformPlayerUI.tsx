import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StatusBar, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { appState } from '@/platform/appState';
import { SeekType } from '../core/constants';
import type { NativePlayer } from '../core/nativePlayer';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerErrorRecord, PlayerSource } from '../core/types';
import { useEventListener } from '../hooks/useEventListener';
import { type PlayerCallbacks, useEventsManager } from '../hooks/useEventsManager';
import { PlayerNativeComponent } from './PlayerNativeComponent';
import { useHostedPlayer } from './useHostedPlayer';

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
  /** Plays on after the app was in the background; missing: the player does. */
  onReturn?: () => void;
  /** Anything else goes to the engine and to the native view. */
  [option: string]: unknown;
}

/** While an ad with buttons of its own plays, touches go to those. */
function useTakesTouches(player: PlayerInstance | null): boolean {
  const [takesTouches, setTakesTouches] = useState(true);
  const update = () => {
    setTakesTouches(!player || player.paused || !player.currentAd?.embeddedUi);
  };
  const followAppState = useEffectEvent(update);
  useEffect(() => appState.subscribe(() => followAppState()), []);
  useEventListener('adstarted', update, player);
  useEventListener('adbreakended', update, player);
  useEventListener('playing', update, player);
  useEventListener('paused', update, player);
  return takesTouches;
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
  onReturn,
  ...extraOptions
}: PlatformPlayerUIProps) {
  // `children` may read the player, which changes without React knowing: it is asked each time.
  'use no memo';
  const options = { autoPlay, startPosition, startPositionType, continueInBackground };
  const { player, view } = useHostedPlayer({
    engine,
    source,
    canWatch,
    options,
    extraOptions,
    setVideoPlayerRef,
    onStop,
    onReturn,
  });
  const takesTouches = useTakesTouches(player);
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
