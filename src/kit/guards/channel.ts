/*
 * Narrows an asset to one with a `number`; `programs` and `label` stand among the required fields,
 * yet `nullable` lets them be missing.
 */
import * as t from 'io-ts';
import { AssetGuard } from './asset';
import { BroadcastGuard } from './broadcast';
import { extendGuard, nullable } from './guardKit';

export const ChannelGuard = extendGuard(
  'Channel',
  AssetGuard,
  { number: t.number, programs: nullable(t.array(BroadcastGuard)), label: nullable(t.string) },
  {},
);
export type Channel = t.TypeOf<typeof ChannelGuard>;
