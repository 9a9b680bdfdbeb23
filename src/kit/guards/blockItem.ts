/*
 * Describes one entry of an asset's `blocked` list; fields may be missing at every level, so `{}`
 * passes, but `resolvement: null` does not.
 */
import * as t from 'io-ts';
import { BLOCKING_REASON_GUARD } from './enumGuards';
import { createGuard, nullable } from './guardKit';

/** Why an asset can't be watched, and what would help. */
export const BlockItemGuard = createGuard('BlockItem', null, {
  reason: nullable(BLOCKING_REASON_GUARD),
  message: nullable(t.string),
  resolvement: createGuard('Resolvement', null, {
    action: nullable(t.string),
    data: createGuard('ResolvementData', null, { subscriptionIds: t.UnknownArray }),
  }),
});
export type BlockItem = t.TypeOf<typeof BlockItemGuard>;
