import { useEffect, useRef } from 'react';
import { allowScreenOff, Device, keepScreenOn } from '@/base/device';
import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';
import { useStoreApi } from '@/state/store';
import { restrictByPlan } from '../rules/adSkipping';
import type { PreparedStream } from './preparedStream';

/** Bits a second. */
const MAX_BITRATE = { saving: 1_600_000, normal: 2_400_000 };

const capBitrate = (player: PlayerInstance, isSaving: boolean) => {
  player.trackRestrictions = { maxBitrate: isSaving ? MAX_BITRATE.saving : MAX_BITRATE.normal };
};

/** What each new player is told before it loads: how much data it may take, and which ads it may skip. */
export function useEngineSettings() {
  const store = useStoreApi();
  /** As the last player had it, until it is read again. */
  const isSaving = useRef(false);

  return async function configure(player: PlayerInstance, { plan }: PreparedStream) {
    player.seekingRestrictions = restrictByPlan(plan, player.seekingRestrictions);
    capBitrate(player, isSaving.current);
    if (Device.isWeb) return;
    const { appManager } = store.getState();
    const stored = await appManager.getDataSaverValueFromStorage().catch(() => undefined);
    isSaving.current = stored?.data?.enableSaver ?? false;
    capBitrate(player, isSaving.current);
  };
}

const EVENTS: PlayerEventName[] = ['play', 'pause', 'ended', 'error'];

export function useScreenKeptOn(player: PlayerInstance | null): void {
  const { isPlaying } = usePlayerSnapshot(player, EVENTS, (one) => ({
    isPlaying: one?.paused === false,
  }));
  useEffect(() => {
    if (!isPlaying) return;
    keepScreenOn();
    return allowScreenOff;
  }, [isPlaying]);
}
