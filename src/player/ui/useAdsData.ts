/*
 * Keeps a snapshot of a player's ad state for React. Each of the listed player events makes the
 * hook read the whole state anew, and the snapshot is replaced only if a compared value differs.
 * Without a player the constant `NO_ADS` stands in, whose keys also decide what is compared.
 */
import { useEffect, useState } from 'react';
import {
  ISourceTimelineEventType,
  type ITimelineEventPlayed,
  SeekingRestriction,
} from '../core/constants';
import type { PlayerInstance } from '../core/playerInstance';
import type { AdInfo, PlayerEventName, SourceTimelineEvent } from '../core/types';

type AdEntry = SourceTimelineEvent & { played?: ITimelineEventPlayed };

export interface AdsData {
  isAdBreakActive: boolean;
  currentAd: AdInfo | null;
  canSkipAd: boolean;
  nextAdvertisement: AdEntry | undefined;
  /** The ad is played by a player of its own, not as a part of the stream. */
  isPlayingClientAd: boolean;
  isSeekingBackwardDisabled: boolean;
  isSeekingForwardDisabled: boolean;
}

const EVENTS: PlayerEventName[] = [
  'timeupdate',
  'seeked',
  'waiting',
  'adbreaksrescheduled',
  'adbreakstarted',
  'adstarted',
  'adskippable',
  'adbreakended',
];

const NO_ADS: AdsData = {
  isAdBreakActive: false,
  currentAd: null,
  canSkipAd: false,
  nextAdvertisement: undefined,
  isPlayingClientAd: false,
  isSeekingBackwardDisabled: false,
  isSeekingForwardDisabled: false,
};

function findNextAd({ adBreaks, currentTime, timeline }: PlayerInstance): AdEntry | undefined {
  // Ads in the timeline count only while the player has ad breaks. The first match in timeline
  // order wins, and an ad that starts exactly at the position is no longer the next one.
  if (adBreaks.length === 0) return undefined;
  return timeline?.find(
    ({ type, start }) => type === ISourceTimelineEventType.ADVERTISEMENT && start > currentTime,
  );
}

function readAds(player: PlayerInstance | null | undefined): AdsData {
  if (!player) return NO_ADS;
  const { currentAd, canSkipAd, seekingRestrictions } = player;
  // During an ad its own rules decide about seeking: back needs `canRestart`, forward needs
  // `canSkipAd`. Outside an ad only the content restriction can block, and only forward.
  const isAdBreakActive = currentAd !== null;
  return {
    isAdBreakActive,
    currentAd,
    canSkipAd,
    nextAdvertisement: findNextAd(player),
    isPlayingClientAd: isAdBreakActive && !currentAd.inStreamAdvertisement,
    isSeekingBackwardDisabled: isAdBreakActive && !currentAd.canRestart,
    isSeekingForwardDisabled: isAdBreakActive
      ? !canSkipAd
      : seekingRestrictions?.contentSeek === SeekingRestriction.NO_FORWARD,
  };
}

const KEYS = Object.keys(NO_ADS) as (keyof AdsData)[];
/**
 * The next ad is compared by start and played mark, so a new object for the same ad causes no
 * redraw; a change in its other fields goes unnoticed.
 */
const areSame = (one: AdsData, other: AdsData) =>
  KEYS.every((key) =>
    key === 'nextAdvertisement'
      ? one[key]?.start === other[key]?.start && one[key]?.played === other[key]?.played
      : one[key] === other[key],
  );

/** Redraws the caller only when something about the ads changed, not with every position. */
export function useAdsData(player: PlayerInstance | null | undefined): AdsData {
  const [data, setData] = useState(() => readAds(player));

  useEffect(() => {
    const refresh = () => {
      const next = readAds(player);
      setData((known) => (areSame(known, next) ? known : next));
    };
    // The state was first read from an earlier player if the prop has changed, so it is read again
    // without waiting for an event.
    refresh();
    for (const name of EVENTS) player?.addEventListener(name, refresh);
    return () => {
      for (const name of EVENTS) player?.removeEventListener(name, refresh);
    };
  }, [player]);

  return data;
}
