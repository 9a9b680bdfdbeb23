/*
 * Gathers what the controls need to know about ads into one flat record. On the listed events
 * readAds builds a new record from the player, and areSame decides whether it replaces the one
 * held. Without a player the record is the constant NO_ADS.
 */
import {
  ISourceTimelineEventType,
  type ITimelineEventPlayed,
  SeekingRestriction,
} from '../core/constants';
import type { PlayerInstance } from '../core/playerInstance';
import type { AdInfo, PlayerEventName, SourceTimelineEvent } from '../core/types';
import { areSameFields, usePlayerSnapshot } from './usePlayerSnapshot';

type AdEntry = SourceTimelineEvent & { played?: ITimelineEventPlayed };

export interface AdsData {
  isAdBreakActive: boolean;
  currentAd: AdInfo | null;
  canSkipAd: boolean;
  nextAdvertisement: AdEntry | undefined;
  /** The ad is played by a player of its own, not as a part of the stream. */
  isPlayingClientAd: boolean;
  isSeekingBackwardDisabled: boolean;
  /**
   * During an ad this is the opposite of canSkipAd; outside one only a NO_FORWARD restriction on
   * the content sets it.
   */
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
  if (adBreaks.length === 0) return undefined;
  // Takes the first match in list order, so it is the nearest ad only in a timeline sorted by
  // start. An ad that starts exactly at currentTime no longer counts as next.
  const ad = timeline?.find(
    ({ type, start }) => type === ISourceTimelineEventType.ADVERTISEMENT && start > currentTime,
  );
  // A copy, since the entry changes in place: the record held must keep its old `played` for
  // areSameAds to see a difference.
  return ad && { ...ad };
}

function readAds(player: PlayerInstance | null | undefined): AdsData {
  if (!player) return NO_ADS;
  const { currentAd, canSkipAd, seekingRestrictions } = player;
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

/** The ad itself is the ad manager's, which changes it while it plays. */
const areSameAds = (one: AdEntry | undefined, other: AdEntry | undefined) =>
  one?.start === other?.start && one?.played === other?.played;

/**
 * The next ad is a new copy at each read, so comparing it by identity would always differ. It is
 * blanked on both sides and compared by start and played instead.
 */
const areSame = (one: AdsData, other: AdsData) =>
  areSameAds(one.nextAdvertisement, other.nextAdvertisement) &&
  areSameFields({ ...one, nextAdvertisement: null }, { ...other, nextAdvertisement: null });

/** Redraws the caller only when something about the ads changed, not with every position. */
export const useAdsData = (player: PlayerInstance | null | undefined): AdsData =>
  usePlayerSnapshot(player, EVENTS, readAds, areSame);
