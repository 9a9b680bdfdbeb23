import type { ReactNode, Ref } from 'react';
import type { ProgramModel } from '@/models/items';
import type { EpgItem } from '@/models/items/collections';
import type { ChannelRecord } from '@/models/records/catalogue';
import type { EpgPortraitTheme, EpgTimelineTheme } from './themes';

/** The upright list moved to another page: one of a channel, or one of an hour. */
export interface GridPageEvent {
  /** Position of the new page in the tab bar. */
  tabIndex: number;
  channel?: ChannelRecord;
  time?: Date;
}

/** A page of channels that could not be loaded. */
interface GridFailure {
  message: string;
  /** Asks the failed page again. */
  onRetry: () => void;
}

export interface EpgGridHandle {
  /** Drops the focus on a cell; the keyboard's place stays where it was. */
  removeFocus(): void;
}

export interface EpgGridProps {
  ref?: Ref<EpgGridHandle>;
  /** The theme of tablets and the web; phones take the other two, upright and sideways. */
  tabletTheme: EpgTimelineTheme;
  portraitTheme: EpgPortraitTheme;
  landscapeTheme: EpgTimelineTheme;
  currentTimeLabelText: string;
  /** Stands in place of a locked title, for screen readers too. */
  lockedContentTitle: string;
  timeTabLabel: string;
  channelTabLabel: string;
  /** Decorated rows; a new list only when something in it changed. */
  data: readonly EpgItem[];
  /** Fills the free space while a page is on its way; nothing is drawn when it gives nothing. */
  loadingIndicator: () => ReactNode;
  onPressCell: (item: ProgramModel) => void;
  onPageChange: (event: GridPageEvent) => void;
  selectedDate: Date;
  /** Choosing a day, also the same one again, gives a new number: the grid then returns to now. */
  dateSelection: number;
  /** The list has no further page. */
  isFetchingDone: boolean;
  isLoading: boolean;
  failure?: GridFailure;
  /** The viewer comes to the end of the rows held, or they do not fill the view: so many are missing. */
  onVerticalEndReached: (missing: number) => void;
  /** Channels of the whole list, so that rows on their way have a place. */
  totalCount?: number;
}
