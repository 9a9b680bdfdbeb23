/*
 * Pairs a reducer with its action creators, its initial state and the context that carries both
 * state and `dispatch`. A control builds an action with a creator and dispatches it; the reducer
 * answers with a new object and leaves the old one untouched, which is how React notices the
 * change. Nothing here calls the player or starts a timer: seeks, hiding and countdowns are just
 * recorded for the controls to act on. Hiding the UI and held seeks take several actions, the last
 * of which reports completion.
 */
import { createContext, type Dispatch, use } from 'react';

// The state that all controls of one player overlay share, with everything needed to read and
// change it. Nearly every control imports this module, so it imports none of them.

export const modalType = {
  settings: 'SettingModal',
  episodes: 'EpisodesModal',
  channels: 'ChannelsModal',
  related: 'RelatedModal',
} as const;
/**
 * These values are also the field names of the state, which lets the reducer reach a modal with
 * `state[action.modal]`.
 */
export type ModalType = (typeof modalType)[keyof typeof modalType];

export const SettingName = {
  AudioSubtitles: 'AudioSubtitles',
  Quality: 'Quality',
  none: 'none',
} as const;
/**
 * Shares its name with the constant, so both `SettingName.Quality` and the plain string 'Quality'
 * fit.
 */
export type SettingName = (typeof SettingName)[keyof typeof SettingName];

interface ModalState {
  isOpen: boolean;
  /** Section of the settings modal; null shows audio and subtitles. */
  setting?: SettingName | null;
}

/**
 * The record brings one entry for each value of `modalType`, so a modal added there also needs its
 * initial value in `PlayerUIState`.
 */
export interface PlayerUIStateValue extends Record<ModalType, ModalState> {
  isSeeking: boolean;
  isDragSeeking: boolean;
  /**
   * Derived from the modal entries by `changeModal`. Changing an entry by another way would leave
   * this flag out of date.
   */
  isAnyModalOpen: boolean;
  /** Null: ask the player. */
  isOnLiveEdge: boolean | null;
  /** Sum of the held seek steps that are not applied yet, in ms. */
  relativeSeekValue: number | null;
  /**
   * Turns false when hiding begins, while `uiHidden` turns true only with `hideUICompleted`. In
   * between, both are false.
   */
  uiDisplayed: boolean;
  uiHidden: boolean;
  /** `remainingTime` in seconds; -1 without a countdown. */
  bingeWatchingOverlay: { isOpen: boolean; isDismissed: boolean; remainingTime: number };
  TVseekingEnabled: boolean;
  isVolumeOpened?: boolean;
}

/**
 * The starting point of each overlay. The reducer copies it rather than changing it, since every
 * provider begins from this same object.
 */
export const PlayerUIState: PlayerUIStateValue = {
  isSeeking: false,
  isDragSeeking: false,
  isAnyModalOpen: false,
  isOnLiveEdge: true,
  SettingModal: { isOpen: false, setting: SettingName.AudioSubtitles },
  EpisodesModal: { isOpen: false },
  ChannelsModal: { isOpen: false },
  RelatedModal: { isOpen: false },
  relativeSeekValue: null,
  uiDisplayed: true,
  uiHidden: false,
  bingeWatchingOverlay: { isOpen: false, isDismissed: false, remainingTime: -1 },
  TVseekingEnabled: false,
};

/**
 * `as const` keeps each value a literal type. By that the reducer's switch tells the actions apart
 * and knows which extra fields each one has.
 */
export const actionTypes = {
  SEEKING_STARTED: 'seekingStarted',
  SEEKING_ENDED: 'seekingEnded',
  DRAG_SEEKING_STARTED: 'dragSeekingStarted',
  DRAG_SEEKING_ENDED: 'dragSeekingEnded',
  OPEN_MODAL: 'openModal',
  CLOSE_MODAL: 'closeModal',
  TOGGLE_MODAL: 'toggleModal',
  RELATIVE_SEEK: 'relativeSeek',
  RELATIVE_SEEK_COMPLETED: 'relativeSeekCompleted',
  ABSOLUTE_SEEK: 'absoluteSeek',
  VOLUME_OPEN: 'volumeOpen',
  VOLUME_CLOSE: 'volumeClose',
  SHOW_UI: 'showUI',
  HIDE_UI: 'hideUI',
  HIDE_UI_COMPLETED: 'hideUICompleted',
  TV_SEEKING_ENABLED: 'TVenableSeek',
  TV_SEEKING_DISABLED: 'TVdisableSeek',
  BINGE_WATCHING_OVERLAY_SHOW: 'bingeWatchingOverlayShow',
  BINGE_WATCHING_OVERLAY_HIDE: 'bingeWatchingOverlayHide',
  BINGE_WATCHING_OVERLAY_SET_REMAINING_TIME: 'bingeWatchingOverlaySetRemainingTime',
  SET_IS_ON_LIVE_EDGE: 'setIsOnLiveEdge',
} as const;

const type = actionTypes;

export const seekingStarted = () => ({ type: type.SEEKING_STARTED });
export const seekingEnded = () => ({ type: type.SEEKING_ENDED });
export const dragSeekingStarted = () => ({ type: type.DRAG_SEEKING_STARTED });
export const dragSeekingEnded = () => ({ type: type.DRAG_SEEKING_ENDED });
export const openModal = (modal: ModalType) => ({ type: type.OPEN_MODAL, modal });
export const closeModal = (modal: ModalType) => ({ type: type.CLOSE_MODAL, modal });
/**
 * Without a section, null goes into the state and wipes the one held before, also when the toggle
 * closes the modal.
 */
export const toggleModal = (modal: ModalType, setting: SettingName | null = null) => ({
  type: type.TOGGLE_MODAL,
  modal,
  setting,
});
export const relativeSeek = (relativeSeekAmount: number) => ({
  type: type.RELATIVE_SEEK,
  relativeSeekAmount,
});
export const relativeSeekCompleted = () => ({ type: type.RELATIVE_SEEK_COMPLETED });
export const absoluteSeek = (dvrPoint: 'start' | 'end') => ({ type: type.ABSOLUTE_SEEK, dvrPoint });
export const volumeOpen = () => ({ type: type.VOLUME_OPEN });
export const volumeClose = () => ({ type: type.VOLUME_CLOSE });
export const showUI = () => ({ type: type.SHOW_UI });
export const hideUI = () => ({ type: type.HIDE_UI });
export const hideUICompleted = () => ({ type: type.HIDE_UI_COMPLETED });
export const enableSeekOnTV = () => ({ type: type.TV_SEEKING_ENABLED });
export const disableSeekOnTV = () => ({ type: type.TV_SEEKING_DISABLED });
export const bingeWatchingOverlayShow = (remainingTime: number) => ({
  type: type.BINGE_WATCHING_OVERLAY_SHOW,
  remainingTime,
});
/**
 * The argument ends up as `isDismissed`, which tells an offer that the viewer turned down from one
 * that was taken away.
 */
export const bingeWatchingOverlayHide = (isFromUserAction: boolean) => ({
  type: type.BINGE_WATCHING_OVERLAY_HIDE,
  isFromUserAction,
});
export const bingeWatchingOverlaySetRemainingTime = (remainingTime: number) => ({
  type: type.BINGE_WATCHING_OVERLAY_SET_REMAINING_TIME,
  remainingTime,
});
export const setIsOnLiveEdge = (isOnLiveEdge: boolean | null) => ({
  type: type.SET_IS_ON_LIVE_EDGE,
  isOnLiveEdge,
});

/**
 * Built from the creators' return types, so a new creator has to be listed here before its action
 * can be dispatched or handled.
 */
export type PlayerUIAction = ReturnType<
  | typeof seekingStarted
  | typeof seekingEnded
  | typeof dragSeekingStarted
  | typeof dragSeekingEnded
  | typeof openModal
  | typeof closeModal
  | typeof toggleModal
  | typeof relativeSeek
  | typeof relativeSeekCompleted
  | typeof absoluteSeek
  | typeof volumeOpen
  | typeof volumeClose
  | typeof showUI
  | typeof hideUI
  | typeof hideUICompleted
  | typeof enableSeekOnTV
  | typeof disableSeekOnTV
  | typeof bingeWatchingOverlayShow
  | typeof bingeWatchingOverlayHide
  | typeof bingeWatchingOverlaySetRemainingTime
  | typeof setIsOnLiveEdge
>;

/**
 * Merges the change into one modal, then works out `isAnyModalOpen` from the merged result, not
 * from the old state. With settings and episodes open, closing the settings still gives true;
 * closing the episodes as well gives false. Fields that the change leaves out survive, so opening
 * or closing keeps the `setting` that was there.
 */
function changeModal(state: PlayerUIStateValue, modal: ModalType, change: ModalState) {
  const next = { ...state, [modal]: { ...state[modal], ...change } };
  return { ...next, isAnyModalOpen: Object.values(modalType).some((one) => next[one].isOpen) };
}

/**
 * Has to stay pure, since React may call it twice for one action in Strict Mode. The switch has a
 * case for each member of the union and no default, so with strict null checks TypeScript rejects
 * a new action that has no case.
 */
export function PlayerUIReducer(
  state: PlayerUIStateValue,
  action: PlayerUIAction,
): PlayerUIStateValue {
  switch (action.type) {
    case type.SEEKING_STARTED:
      return { ...state, isSeeking: true };
    case type.SEEKING_ENDED:
      return { ...state, isSeeking: false };
    case type.DRAG_SEEKING_STARTED:
      return { ...state, isDragSeeking: true };
    case type.DRAG_SEEKING_ENDED:
      return { ...state, isDragSeeking: false };
    case type.OPEN_MODAL:
      return changeModal(state, action.modal, { isOpen: true });
    case type.CLOSE_MODAL:
      return changeModal(state, action.modal, { isOpen: false });
    // Other open modals are left as they are: toggling one does not close the rest.
    case type.TOGGLE_MODAL: {
      const isOpen = !state[action.modal].isOpen;
      return changeModal(state, action.modal, { isOpen, setting: action.setting });
    }
    // Adds to what is already held, with null counting as 0. Steps of 10 and -10 leave 0, which is
    // not null, so the seek still counts as pending until it is completed.
    case type.RELATIVE_SEEK:
      return {
        ...state,
        relativeSeekValue: (state.relativeSeekValue ?? 0) + action.relativeSeekAmount,
      };
    case type.RELATIVE_SEEK_COMPLETED:
      return { ...state, relativeSeekValue: null };
    // Returns the same object, so the shared state does not change with this action and `dvrPoint`
    // is not kept in it.
    case type.ABSOLUTE_SEEK:
      return state;
    case type.VOLUME_OPEN:
      return { ...state, isVolumeOpened: true };
    case type.VOLUME_CLOSE:
      return { ...state, isVolumeOpened: false };
    // Sets both flags, so the UI is back whether hiding had just begun or was already complete.
    case type.SHOW_UI:
      return { ...state, uiDisplayed: true, uiHidden: false };
    case type.HIDE_UI:
      return { ...state, uiDisplayed: false };
    case type.HIDE_UI_COMPLETED:
      return { ...state, uiHidden: true };
    case type.TV_SEEKING_ENABLED:
      return { ...state, TVseekingEnabled: true };
    case type.TV_SEEKING_DISABLED:
      return { ...state, TVseekingEnabled: false };
    // Keeps `isDismissed` as the last hide left it.
    case type.BINGE_WATCHING_OVERLAY_SHOW:
      return {
        ...state,
        bingeWatchingOverlay: {
          ...state.bingeWatchingOverlay,
          isOpen: true,
          remainingTime: action.remainingTime,
        },
      };
    case type.BINGE_WATCHING_OVERLAY_HIDE:
      // Without the number gone, the next offer with the same one would start no countdown.
      return {
        ...state,
        bingeWatchingOverlay: {
          isOpen: false,
          isDismissed: action.isFromUserAction,
          remainingTime: -1,
        },
      };
    // Changes the number alone, without opening or closing the overlay.
    case type.BINGE_WATCHING_OVERLAY_SET_REMAINING_TIME:
      return {
        ...state,
        bingeWatchingOverlay: {
          ...state.bingeWatchingOverlay,
          remainingTime: action.remainingTime,
        },
      };
    case type.SET_IS_ON_LIVE_EDGE:
      return { ...state, isOnLiveEdge: action.isOnLiveEdge };
  }
}

export interface PlayerUIContextValue {
  state: PlayerUIStateValue;
  dispatch: Dispatch<PlayerUIAction>;
}

/**
 * The null default tells a control that no provider is above it, so readers have to check before
 * they use `state`.
 */
export const PlayerUIContext = createContext<PlayerUIContextValue | null>(null);

/** Null outside a `PlayerUIContainer`. */
export const usePlayerUIContext = (): PlayerUIContextValue | null => use(PlayerUIContext);
