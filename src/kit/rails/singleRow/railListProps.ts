import type { ReactNode } from 'react';
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';
import { isWebBased } from '../../runtime/buildValues';
import type { RailItem } from './railItem';
import type { RailEntry } from './useSingleRowItem';

export interface RailListProps {
  items: readonly RailItem[];
  renderItem: (entry: RailEntry) => ReactNode;
  contentStyle: StyleProp<ViewStyle>;
  /** Of the tiles' pictures, between which the arrows stand. */
  pictureHeight?: number;
  /** Each takes the same width. */
  hasEqualTiles?: boolean;
  flatListProps?: Partial<FlatListProps<RailItem>>;
}

/** Room for the ring around a tile, which the list would cut off. */
export const FOCUS_RING = 6;

export const LIST_STYLE: object | undefined = isWebBased
  ? {
      paddingTop: FOCUS_RING,
      marginTop: -FOCUS_RING,
      // Browsers would take a swipe past the end for "back".
      overscrollBehaviorX: 'contain',
    }
  : undefined;
