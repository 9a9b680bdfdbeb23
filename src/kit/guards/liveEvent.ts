/*
 * Describes a live event as an asset that must also carry its channel, start, end, number and
 * label; programs may be null or absent.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { BroadcastGuard } from './broadcast';
import { extendGuard, nullable } from './guardKit';

export const LiveEventGuard = extendGuard(
  'LiveEvent',
  AssetGuard,
  {
    channelId: t.string,
    startsAt: t.number,
    endsAt: t.number,
    programs: nullable(t.array(BroadcastGuard)),
    number: t.number,
    label: t.string,
  },
  {},
);
export type LiveEvent = t.TypeOf<typeof LiveEventGuard>;
