import { useEffect, useState } from 'react';
import { Device } from '@/base/device';
import { volume as systemVolume } from '@/platform/volume';
import type { PlayerInstance } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { useStore } from '@/state/store';
import type { VolumeControl } from '../types';

/** Phones and tablets have one volume for all that they play; the player itself stays at full. */
function useSystemVolume(): VolumeControl {
  const [volume, setVolume] = useState(0);
  useEffect(() => {
    let isStale = false;
    const unsubscribe = systemVolume.subscribe((level) => {
      isStale = true;
      setVolume(level);
    });
    void systemVolume.getLevel().then((level) => {
      if (!isStale) setVolume(level);
    });
    return () => {
      isStale = true;
      unsubscribe();
    };
  }, []);
  return {
    volume,
    setVolume(level) {
      setVolume(level);
      void systemVolume.setLevel(level);
    },
  };
}

/** A page can't change the computer's volume, so the player has one of its own, kept for later. */
function usePlayerVolume(player: PlayerInstance | null): VolumeControl {
  const volume = useStore(({ deviceStorageState }) => deviceStorageState.playerVolume ?? 1);
  const dispatch = useStore((store) => store.deviceStorageDispatch);
  useEffect(() => adjustPlayer(player, { volume }), [player, volume]);
  return { volume, setVolume: (payload) => dispatch({ type: 'setPlayerVolume', payload }) };
}

export const useVolume: (player: PlayerInstance | null) => VolumeControl = Device.isWeb
  ? usePlayerVolume
  : useSystemVolume;
