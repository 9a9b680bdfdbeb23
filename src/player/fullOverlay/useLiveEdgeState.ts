import type { PlayerInstance } from '../core/playerInstance';
import { useEventListener } from '../hooks/useEventListener';
import { setIsOnLiveEdge, usePlayerUIContext } from '../overlayState/overlayState';

/** Tells the overlay whether the viewer watches the present; paused, that is for the player to say. */
export function useLiveEdgeState(player: PlayerInstance): void {
  const { state, dispatch } = usePlayerUIContext() ?? {};
  const follow = () => {
    const isOnLiveEdge = player.live && player.playing ? player.isOnLiveEdge() : null;
    if (isOnLiveEdge !== state?.isOnLiveEdge) dispatch?.(setIsOnLiveEdge(isOnLiveEdge));
  };
  useEventListener('pause', follow, player);
  useEventListener('seeked', follow, player);
  useEventListener('play', follow, player);
  useEventListener('playing', follow, player);
  useEventListener('waiting', follow, player);
}
