import type { ItemModel } from '@/models/items';
import type { StreamService, StreamUrlResult } from '@/models/records/television';
import type { SeekType } from '@/player/core';
import type { PlayRequest } from '@/shared/player';

export interface ItemStreamData {
  streamUrl: string;
  streamType: StreamService;
  streamData: StreamUrlResult;
  /** Milliseconds, on the scale of `startPositionType`. */
  startTime: number;
  startPositionType: SeekType;
  /** How far back the stream reaches, in milliseconds. */
  maxTimeshift: number;
}

/**
 * One opened stream and what is played with it. Progress reports, dialogs and loading belong to a
 * session, so nothing of an old stream is ever taken for the new one.
 */
export interface PlayerSession {
  /** Grows with each request for a stream. */
  readonly number: number;
  readonly playerData: PlayRequest;
  /** The next programme of a live channel takes this place while the stream goes on. */
  readonly item: ItemModel;
  readonly stream: ItemStreamData;
}
