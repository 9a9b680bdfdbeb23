import type { ChannelRecord, ScheduleRecord } from '../records/catalogue';
import { v2ScheduleToV1ProgramDetail } from './programDetail';
import { type ArchiveConfig, ProgramModel } from './programModel';

/**
 * The programmes of a list. A record that cannot be converted is left out, so that one broken
 * programme does not cost the viewer the whole page.
 */
export function toProgramModels(
  schedules: readonly ScheduleRecord[],
  locale: string,
  channel?: ChannelRecord,
  config?: ArchiveConfig,
): ProgramModel[] {
  return schedules.flatMap((schedule) => {
    try {
      return [new ProgramModel(v2ScheduleToV1ProgramDetail(schedule, channel), locale, config)];
    } catch {
      return [];
    }
  });
}
