import type { Asset } from '@/kit/guards/asset';
import type { Broadcast } from '@/kit/guards/broadcast';
import type { Channel } from '@/kit/guards/channel';
import type { Episode } from '@/kit/guards/episode';

export interface PlayerSeason {
  name: string;
  episodes: Episode[];
  /** Holds the episode that plays. */
  isCurrent: boolean;
}

/** The series around what plays; empty for anything else. */
export interface PlayerSeriesData {
  series?: Asset;
  seasons?: PlayerSeason[];
  currentEpisode?: Asset;
  /** To be offered at the end. */
  nextEpisode?: Episode;
}

export interface PlayerChannel {
  channel: Channel;
  isCurrentlyPlaying: boolean;
  /** What was on air when the list was made. */
  currentProgram?: Broadcast;
  allowsRestart: boolean;
}

/** The channels beside the one that plays, by number; none while anything else plays. */
export interface PlayerEpgData {
  channels: PlayerChannel[];
}
