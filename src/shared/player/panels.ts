import { type ComponentType, createContext } from 'react';
import type { ItemModel } from '@/models/items';
import type { PlayerInstance } from '@/player/core';
import type { UserData } from '@/state/manager';

/** What can lie over the picture; one at a time. */
export const playerModalsEnum = {
  settings: 'settings',
  miniEpg: 'miniEpg',
  detail: 'detail',
  subtitles: 'subtitles',
  audiotracks: 'audiotracks',
  language: 'language',
  recording: 'recording',
  bingeWatching: 'bingeWatching',
} as const;
export type PlayerModalType = keyof typeof playerModalsEnum;

/** What a panel of another feature gets. It is mounted while it is open. */
export interface PlayerPanelProps {
  /** What plays. */
  item: ItemModel;
  /** The programme on air on the channel that plays; the played item where there is none. */
  liveItem: ItemModel;
  playerInstance: PlayerInstance | null;
  onClose: () => void;
  /** Asks for the played programme again, after its recording has changed. The stream goes on. */
  refreshDetailItem: () => Promise<void>;
}

/** An icon beside the seek bar that opens the panel. */
interface PanelIcon {
  /** The test id is this key followed by "_button". */
  key: string;
  name: string;
}

export interface PlayerPanel {
  component: ComponentType<PlayerPanelProps>;
  /** Nothing: this item, or this viewer, gets no icon. */
  getIcon?: (played: {
    item: ItemModel;
    liveItem: ItemModel;
    userData: UserData | undefined;
  }) => PanelIcon | undefined;
}

export type PlayerPanels = { readonly [Type in PlayerModalType]?: PlayerPanel };

/** Panels that other features give to the player; `src/navigation/featurePages.ts` puts them together. */
export const PlayerPanelsContext = createContext<PlayerPanels>({});
