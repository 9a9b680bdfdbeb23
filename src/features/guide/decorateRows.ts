import type { ArchiveConfig } from '@/models/items';
import type { EpgItem } from '@/models/items/collections';
import type { EpgCategory } from '@/models/records/home';
import {
  extendEpgItems,
  type RecordingIds,
  type ReminderSchedules,
  replaceEpgNames,
} from '@/models/rules/epgHelpers';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';

/** What the marks, locks and gaps of a row come from. */
export interface RowMarks {
  recordingIds: RecordingIds;
  reminders: ReminderSchedules | undefined;
  parentalLock: ParentalLockConfig;
  sessionConfig: ArchiveConfig | undefined;
  categories: readonly EpgCategory[];
}

const isSame = (a: RowMarks, b: RowMarks): boolean =>
  (Object.keys(a) as (keyof RowMarks)[]).every((name) => a[name] === b[name]);

/**
 * Gives the rows as they are drawn, without those that have nothing to show. A row is decorated once
 * for the same marks, so that a further page costs no more than its own rows.
 */
export function createRowDecorator() {
  let known = new WeakMap<EpgItem, EpgItem>();
  let knownMarks: RowMarks | undefined;

  const decorate = (row: EpgItem, marks: RowMarks): EpgItem => {
    const { recordingIds, reminders, parentalLock, sessionConfig, categories } = marks;
    const [decorated = row] = extendEpgItems(
      replaceEpgNames([row]),
      recordingIds,
      reminders,
      parentalLock,
      sessionConfig,
      categories,
    );
    known.set(row, decorated);
    return decorated;
  };

  return (rows: readonly EpgItem[], marks: RowMarks): EpgItem[] => {
    if (!knownMarks || !isSame(knownMarks, marks)) known = new WeakMap();
    knownMarks = marks;
    return rows
      .map((row) => known.get(row) ?? decorate(row, marks))
      .filter(({ programs }) => programs.length > 0);
  };
}
