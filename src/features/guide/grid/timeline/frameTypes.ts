import type { ReactNode, Ref } from 'react';
import type { EpgTimelineTheme } from '../themes';

export interface Offset {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface TimelineFrameHandle {
  scrollTo(offset: Offset, animated?: boolean): void;
  /** Takes the keyboard, where there is one. */
  focus(): void;
}

/** What holds the timeline together: logos, axis and cells move with one finger, in one frame. */
export interface TimelineFrameProps {
  ref?: Ref<TimelineFrameHandle>;
  initialOffset: Offset;
  theme: EpgTimelineTheme;
  /** Size of all cells together. */
  contentSize: Size;
  /** Moves with the time alone. */
  axis: ReactNode;
  /** Moves with the channels alone. */
  sidebar: ReactNode;
  children: ReactNode;
  onMove: (offset: Offset) => void;
  /** Size of the window on the cells. */
  onResize: (size: Size) => void;
}
