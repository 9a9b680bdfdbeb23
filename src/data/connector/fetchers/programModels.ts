import { v2ScheduleToV1ProgramDetail } from '@/models/items/programDetail';
import { ProgramModel } from '@/models/items/programModel';
import type { ChannelRecord, ScheduleRecord } from '../types/records';
import type { TolvaConfig } from '../types/tolvaConfig';

/**
 * The programmes of a list. A record that cannot be converted is left out, so that one broken
 * programme does not cost the viewer the whole page.
 */
export function toProgramModels(
  schedules: readonly ScheduleRecord[],
  locale: string,
  channel?: ChannelRecord,
  config?: TolvaConfig,
): ProgramModel[] {
  return schedules.flatMap((schedule) => {
    try {
      return [new ProgramModel(v2ScheduleToV1ProgramDetail(schedule, channel), locale, config)];
    } catch {
      return [];
    }
  });
}
