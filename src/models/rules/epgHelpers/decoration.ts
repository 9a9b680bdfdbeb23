import { ICONS } from '@/base/constants/icons';
import type { EpgItem } from '../../items/collections';
import type { ArchiveConfig, ProgramModel } from '../../items/programModel';
import type { EpgCategory } from '../../records/home';
import {
  getHiddenChannelIds,
  getParentalRatingByModel,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
  type ParentalLockConfig,
} from '../parentalControlRules';

/** Programme ids of single recordings, and one list of programme ids for each series recording. */
export type RecordingIds = readonly (number | readonly number[])[];

/** Reminders by schedule id. */
export type ReminderSchedules = Readonly<Record<string, unknown>>;

type MarkName = 'archive' | 'alarm' | 'record_series' | 'player_record_on' | 'lock';

const NO_MARKS: readonly MarkName[] = [];

// The grid asks at every drawing, while the recordings change rarely: one index for each list.
const recordingMarks = new WeakMap<RecordingIds, Map<number, MarkName[]>>();

function getRecordingMarks(recordingIds: RecordingIds): Map<number, MarkName[]> {
  const known = recordingMarks.get(recordingIds);
  if (known) return known;
  const marks = new Map<number, MarkName[]>();
  const add = (programId: number, mark: MarkName) => {
    const names = marks.get(programId);
    if (names) names.push(mark);
    else marks.set(programId, [mark]);
  };
  for (const entry of recordingIds) {
    if (typeof entry === 'number') add(entry, 'player_record_on');
    else for (const programId of new Set(entry)) add(programId, 'record_series');
  }
  recordingMarks.set(recordingIds, marks);
  return marks;
}

/**
 * The guide's rows as they are drawn: programmes with their icons and locks, without those that the
 * viewer is not to see. Works on copies, because the guide's cache shares and stores the originals.
 */
export function extendEpgItems<Row extends EpgItem>(
  rows: readonly Row[],
  recordingIds: RecordingIds,
  reminders: ReminderSchedules | undefined,
  lockConfig: ParentalLockConfig,
  sessionConfig: ArchiveConfig | undefined,
  categories?: readonly EpgCategory[],
): Row[] {
  const now = Date.now();
  const recorded = getRecordingMarks(recordingIds);
  const hiddenChannels = getHiddenChannelIds(categories, lockConfig);

  const decorate = (program: ProgramModel, channelHasArchive: boolean): ProgramModel => {
    const isLocked = isContentLocked(program.isAdult(), lockConfig);
    const isAgeBlocked = isContentBlocked(getParentalRatingByModel(program), lockConfig);
    const copy = program.copyWith({ isLocked, isAgeBlocked }, sessionConfig);
    const marks: MarkName[] = [];
    if (channelHasArchive && copy.getScheduleStatus(now) === 'archive') marks.push('archive');
    if (reminders?.[program.getId()]) marks.push('alarm');
    marks.push(...(recorded.get(program.getProgramId()) ?? NO_MARKS));
    if (isLocked || isAgeBlocked) marks.push('lock');
    copy.data.iconsAsString = marks;
    copy.data.icons = marks.map((mark) => ICONS[mark]);
    return copy;
  };

  return rows.map((row) => ({
    ...row,
    programs: row.programs
      .filter(
        (program) =>
          !isContentHidden(program.isAdult(), lockConfig) &&
          !hiddenChannels.has(program.getChannelId()),
      )
      .map((program) => decorate(program, row.channel.hasArchive)),
  }));
}
