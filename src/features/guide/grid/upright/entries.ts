import type { ProgramModel } from '@/models/items';
import type { EpgItem } from '@/models/items/collections';
import type { ChannelRecord } from '@/models/records/catalogue';
import { getAirTime, getProgramsInSpan, type TimeSpan } from '../geometry';

/** A row of an upright page. */
export interface ListEntry {
  channel: ChannelRecord;
  program: ProgramModel;
  airTime: TimeSpan;
}

/** What runs in a span of time, channel by channel. */
export const listPrograms = (rows: readonly EpgItem[], span: TimeSpan): ListEntry[] =>
  rows.flatMap(({ channel, programs }) => {
    const { first, last } = getProgramsInSpan(programs, span);
    return programs.slice(first, last).map((program, position) => ({
      channel,
      program,
      airTime: getAirTime(programs, first + position),
    }));
  });
