import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ItemModel } from '@/models/items';
import type { AdSkippingResponse, StreamService } from '@/models/records/television';
import type { PlayerInstance } from '@/player/core';
import type { SeekReport } from '@/player/timeline/bar/useSeekBar';
import type { PlayerModalType, PlayerPanelProps } from '@/shared/player';

// What the parts of the overlay get. The playing position is in none of it: a part that shows it
// reads it by `usePlayerTimes`, one that depends on it by `usePlayerSnapshot` or `seekState.ts`, so
// that time updates redraw only what they change.

/** Whatever reads the player. It is null until the first stream has an engine. */
interface PlayerPart {
  playerInstance: PlayerInstance | null;
  /** Missing in front of the first stream. */
  streamType?: StreamService;
}

/** `header/PlayerHeader.tsx`. In front of playback it gets title, style and `onBack` alone. */
export interface PlayerHeaderProps extends Partial<PlayerPart> {
  title: string;
  channelLogoUrl?: string;
  item?: ItemModel;
  /** The arrow on the screen. */
  onBack: () => void;
  /** The back key of the device; `onBack` where it is missing. */
  onSystemBack?: () => void;
  onInfoPress?: () => void;
  onTvGuidePress?: () => void;
  onLanguagePress?: () => void;
  onLiveTvPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface VolumeControl {
  /** 0 to 1. */
  volume: number;
  setVolume: (volume: number) => void;
}

/** `controls/PlayerControls.tsx` */
export interface PlayerControlsProps extends PlayerPart, VolumeControl {
  isPaused: boolean;
  onPlay: () => void;
  onPause: () => void;
  /** Missing: there is no such programme. */
  onNextPress?: () => void;
  onPreviousPress?: () => void;
  hasArchive: boolean;
  /** Takes the place of play and pause. Never set after a failure, so that play is there then. */
  showActivityIndicator: boolean;
  isModalBinge: boolean;
  onSeekBackward: () => void;
  onSeekForward: () => void;
  showAlertForSeekingForbiden: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface FooterIcon {
  key: string;
  name: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** `footer/PlayerFooter.tsx` */
export interface PlayerFooterProps extends PlayerPart {
  item: ItemModel;
  leftIcons: readonly FooterIcon[];
  /** Drawn on the web only. */
  rightIcons: readonly FooterIcon[];
  /** A touch begins anywhere on the bar's row. */
  onSeekerDragStart: () => void;
  /** The touch is over, wherever it was and whether or not it moved anything. */
  onSeekerTouchEnd: () => void;
  /** A drag ends; comes before the player moves. */
  onSeekerDragEnd: (report: SeekReport) => void;
  /** The label on the left, and the one on the right. */
  onCurrentTimePress: () => void;
  onDurationPress: () => void;
  /** Shown in place of the position while the stream changes. */
  progressReplace: SeekReport | false;
  adSkipPolicy?: AdSkippingResponse['adSkipPolicy'];
  style?: StyleProp<ViewStyle>;
}

export interface FullScreenControl {
  isFullScreen: boolean;
  toggleFullScreen: () => void;
}

/**
 * `input/PlayerInput.tsx`: fills the player, lies around the overlay, and turns touches, mouse and
 * keys into these. Beside it `useVolume(playerInstance): VolumeControl`, `useBrightness()` and
 * `useFullScreen(): FullScreenControl`, each in a file of its name; the overlay calls the first and
 * the last.
 */
export interface PlayerInputProps extends VolumeControl, FullScreenControl {
  playerInstance: PlayerInstance | null;
  /** An open panel takes the touches and the keys. */
  disable: boolean;
  /** Whether the controls are to be seen. */
  isShown: boolean;
  /** Shows the controls and keeps them for a while. */
  showUI: () => void;
  toggleUI: () => void;
  /** Keeps the controls for a while if they are there. */
  markActivity: () => void;
  /** Plays or pauses, as the button does. */
  onPlayPausePress: () => void;
  onSeekBackward: () => void;
  onSeekForward: () => void;
  onInfoPress: () => void;
  /** -1: the channel before; +1: the next one. Missing where there are no channels. */
  onHorizontalGesture?: (step: -1 | 1) => void;
  children: ReactNode;
}

/**
 * What every panel over the picture gets. `panels/PlayerModal.tsx` draws the open one: its own table
 * names those of the player, `PlayerPanelsContext` those of other features.
 */
export interface PlayerModalProps extends PlayerPanelProps {
  /** None is open: nothing is drawn. */
  type: PlayerModalType | null;
  /** Closes the player: the panel has led to a page. */
  onNavigate: () => void;
  /** Plays another item in place of this one. */
  onItemChange: (item: ItemModel) => void;
  setModalType: (type: PlayerModalType | null) => void;
  /** The item that follows. */
  nextBingeItem?: ItemModel;
  /** Starts it. */
  playNextBingeItem: () => void;
  /** The up-next panel is open, but the controls have its place. */
  isBingeHidden: boolean;
  /** A channel made of on-demand content. */
  isLiveVOD: boolean;
}
