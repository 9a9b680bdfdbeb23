import { useState } from 'react';
import { Device } from '@/base/device';
import { MIME_TYPE, type PlayerSource } from '@/player/core';
import { useLookUp } from '@/shared/form';
import { useStoreApi } from '@/state/store';
import { type AdPlan, fetchAds, NO_ADS } from '../rules/adSkipping';
import { getProgramTimes } from '../rules/playerHelpers';
import type { PlayerSession } from '../session/types';

/** What the engine gets for one programme on one stream. */
export interface PreparedStream {
  key: string;
  session: PlayerSession;
  source: PlayerSource;
  plan: AdPlan;
}

/** Browsers' engine finds the format out by itself; so does any engine where the address is unclear. */
export function getMediaType(url: string): string | undefined {
  const isDash = url.includes('.mpd');
  const isHls = url.includes('.m3u8');
  if (Device.isWeb || isDash === isHls) return undefined;
  return isDash ? MIME_TYPE.DASH : MIME_TYPE.HLS;
}

function createSource({ item, stream }: PlayerSession, { events }: AdPlan): PlayerSource {
  const { start = 0, end = 0 } = getProgramTimes(item) ?? {};
  return {
    url: stream.streamUrl,
    mimeType: getMediaType(stream.streamUrl),
    posters: null,
    timeline: events,
    metadata: { programStart: start, programEnd: end, timeline: events },
  };
}

/**
 * The newest stream whose advertisements are known. Only streams that forbid seeking have to wait for
 * them. When the next programme takes over a live stream, it gets advertisements of its own.
 */
export function usePreparedStream(session: PlayerSession): PreparedStream | undefined {
  const store = useStoreApi();
  const [prepared, setPrepared] = useState<PreparedStream>();
  const key = `${session.number} ${session.item.getId()}`;
  const { item, stream } = session;
  const { seekingForbidden } = stream.streamData;

  const { answer } = useLookUp([key], () =>
    fetchAds(item, stream.streamData, store.getState().appManager.getApi()),
  );
  const plan = seekingForbidden ? answer : NO_ADS;
  if (plan && prepared?.key !== key) {
    setPrepared({ key, session, plan, source: createSource(session, plan) });
  }
  return prepared;
}
