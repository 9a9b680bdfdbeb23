import { createRef, useEffect, useEffectEvent, useState } from 'react';
import { appState } from '@/platform/appState';
import type { SeekType } from '../core/constants';
import type { PlayerSurface } from '../core/drivers/surface';
import type { NativePlayer } from '../core/nativePlayer';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerSource } from '../core/types';
import { useEventListener } from '../hooks/useEventListener';
import { HostLifecycle } from './hostLifecycle';

interface HostedPlayerInputs {
  engine: NativePlayer | undefined;
  source: PlayerSource | null;
  canWatch: boolean;
  options: {
    autoPlay: boolean;
    startPosition: number;
    startPositionType: SeekType;
    continueInBackground: boolean;
  };
  /** For the engine alone. */
  extraOptions: Record<string, unknown>;
  setVideoPlayerRef?: (player: PlayerInstance | null) => void;
  onStop?: () => void;
  onReturn?: () => void;
}

/** One player for as long as the component is mounted, with the stream that belongs in it. */
export function useHostedPlayer({
  engine,
  source,
  canWatch,
  options,
  extraOptions,
  setVideoPlayerRef,
  onStop,
  onReturn,
}: HostedPlayerInputs) {
  // The player is made while drawing and keeps it for later, which no ref of the hook's own allows.
  const [view] = useState(() => createRef<PlayerSurface>());
  const [lifecycle] = useState(() => new HostLifecycle(view));
  const [player, setPlayer] = useState<PlayerInstance | null>(null);
  const [isCasting, setIsCasting] = useState(false);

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
  // Another advertisement session is another stream under the same address.
  const session = JSON.stringify(source?.ssai);

  // The order of these effects counts: the caller gets the player before anything is loaded, and
  // the old stream is left before the new one comes.
  useEffect(() => {
    if (typeof setVideoPlayerRef === 'function') setVideoPlayerRef(player);
  }, [setVideoPlayerRef, player]);
  useEffect(() => {
    void [source?.url, title, session];
    leaveSource();
  }, [source?.url, title, session]);
  useEffect(() => {
    void [player, canWatch, source?.url, title, session, source?.timeline, source?.posters];
    update();
  }, [player, canWatch, source?.url, title, session, source?.timeline, source?.posters]);
  useEffect(() => () => end(), []);

  const followAppState = useEffectEvent((state: string) => {
    if (state === 'background') lifecycle.enterBackground(player, isCasting);
    if (state === 'active') lifecycle.becomeActive(onReturn ?? (() => player?.play()));
  });
  useEffect(() => appState.subscribe((state) => followAppState(state)), []);
  useEventListener('castingstarted', () => setIsCasting(true), player);
  useEventListener('castingended', () => setIsCasting(false), player);

  return { player, view };
}
