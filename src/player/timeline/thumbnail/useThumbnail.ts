import { useEffect, useEffectEvent, useState } from 'react';
import { SECOND } from '@/base/time/units';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerThumbnail } from '../../core/types';
import { useEventListener } from '../../hooks/useEventListener';
import { getBarGeometry, getTarget } from '../bar/geometry';
import { ThumbnailLoader } from './thumbnailLoader';

/** Until then all of the network is the stream's: it fills its buffer. */
const REST_AFTER_START = 3 * SECOND;

interface ThumbnailInputs {
  /** Percent of the bar; not a number while nothing is being sought. */
  progress: number;
  isVisible: boolean;
  playerInstance: PlayerInstance;
  duration: number;
}

function getPosition(player: PlayerInstance, progress: number, duration: number): number {
  const inputs = { playerInstance: player, programRange: null, isSyntheticChannel: false };
  return getTarget(getBarGeometry(inputs), progress, duration);
}

export const isOnBar = (progress: number) => progress >= 0 && progress <= 100;

/** The latest picture loaded for a place on the bar; none where the stream has none. */
export function useThumbnail({
  progress,
  isVisible,
  playerInstance,
  duration,
}: ThumbnailInputs): PlayerThumbnail | null {
  const [mountedAt] = useState(Date.now);
  const [thumbnail, setThumbnail] = useState<PlayerThumbnail | null>(null);
  const [loader] = useState(() => new ThumbnailLoader(setThumbnail));

  useEffect(() => {
    loader.start();
    return () => loader.cancel();
  }, [loader]);

  const request = useEffectEvent((percent: number) => {
    if (!isVisible && loader.record.preloadedUrl) return;
    loader.request(playerInstance, getPosition(playerInstance, percent, duration));
  });
  // At rest the first picture is fetched ahead, so that a drag shows one at once.
  const [isAtRest, setIsAtRest] = useState(false);
  useEventListener(
    'timeupdate',
    isAtRest ? undefined : () => setIsAtRest(Date.now() - mountedAt > REST_AFTER_START),
    playerInstance,
  );
  const wished = isOnBar(progress) ? progress : isAtRest ? 0 : null;
  useEffect(() => {
    if (wished !== null) request(wished);
  }, [wished]);

  return thumbnail;
}
