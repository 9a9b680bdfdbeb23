/*
 * Narrows an asset to one whose `channelId`, `start` and `end` are present and not null; `type` is
 * not narrowed.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { extendGuard, nullable } from './guardKit';

export const BroadcastGuard = extendGuard(
  'Broadcast',
  AssetGuard,
  { channelId: t.string, start: t.number, end: t.number },
  { seriesId: nullable(t.string) },
);
export type Broadcast = t.TypeOf<typeof BroadcastGuard>;
