/*
 * Describes a named stretch between two numbers, whose type must be one of the known events;
 * nothing checks that start comes before end.
 */
import * as t from 'io-ts';
import { TIMELINE_EVENT_TYPE_GUARD } from './enumGuards';
import { createGuard } from './guardKit';

/** A marked stretch of an edition. */
export const TimelineEventGuard = createGuard('Timeline', {
  start: t.number,
  end: t.number,
  type: TIMELINE_EVENT_TYPE_GUARD,
  name: t.string,
});
export type TimelineEvent = t.TypeOf<typeof TimelineEventGuard>;
