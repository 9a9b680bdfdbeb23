/** Names and values differ in places; the values are what travels. */
export const ACTION = Object.freeze({
  ON_VIDEO_PROGRESS: 'OnVideoProgress',
  ON_EPG_DATE_SELECT: 'onEpgDateSelect',
  ON_EPG_FILTER_TOGGLER_PRESS: 'onEpgFilterTogglerPress',
  ON_VIDEO_LOADED: 'OnVideoLoaded',
  ON_LIVE_VIDEO_PAUSED: 'OnLiveVideoPaused',
  ON_VIDEO_SEEKED: 'OnLiveVideoSeeked',
  ON_PLAYER_OVERLAY_PRESS: 'OnPlayerOverlayPress',
  ON_PLAYER_SEEK: 'onPlayerSeek',
  ON_VIDEOSTORE_FILTER_TOGGLER_PRESS: 'onVideostoreFilterTogglerPress',
  ON_DETAILS_SEASON_SELECTOR_PRESS: 'ON_DETAILS_SEASON_TOGGLER_PRESS',
  ON_DETAILS_SEASON_SELECTED: 'ON_DETAILS_SEASON_SELECTED',
} as const);

export type ActionName = (typeof ACTION)[keyof typeof ACTION];

export interface VideoProgress {
  isPaused: boolean;
  /** `playableDuration`: end of the first buffered range, 0 when there is none. */
  progressData: { currentTime: number; playableDuration: number };
  duration: number;
}

interface EpgDateSelect {
  date?: Date | number;
  /** Missing counts as true: the date picker opens or closes. */
  toggle?: boolean;
}

/** What travels with an event; events not named here carry any record. */
interface EventPayloads {
  OnVideoProgress: VideoProgress;
  onEpgDateSelect: EpgDateSelect;
  onEpgFilterTogglerPress: Record<string, never>;
}

export type PayloadOf<Name extends ActionName> = Name extends keyof EventPayloads
  ? EventPayloads[Name]
  : Record<string, unknown>;
