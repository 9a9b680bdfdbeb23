import { useEffect, useEffectEvent, useState } from 'react';
import { Device } from '@/base/device';
import type { EpgItem } from '@/models/items/collections';
import { useRecordings } from '@/state/contexts';
import { useNotifications } from '@/state/contexts/notifications';
import { useStore } from '@/state/store';
import { createRowDecorator } from './decorateRows';
import { type GuidePages, isCatchingUp } from './guidePages';

/** The timeline keeps its channels while their programmes come; an upright phone shows these only. */
const emptyRows = (rows: readonly EpgItem[]): EpgItem[] =>
  Device.isPhone ? [] : rows.map(({ channel }) => ({ channel, programs: [] }));

/** The loaded rows with their marks and locks, and without what is hidden from the viewer. */
export function useGuideRows(pages: GuidePages) {
  const { parentalLock, categories, sessionConfig } = useStore((store) => ({
    parentalLock: store.parentalLockConfig,
    categories: store.categories,
    sessionConfig: store.tolvaConfig,
  }));
  const { recordings, recordingIds, updateRecordings } = useRecordings();
  const { notifications: reminders } = useNotifications();
  const [decorate] = useState(createRowDecorator);

  const loadRecordings = useEffectEvent(() => {
    // They only add marks; whoever needs them tells of the failure.
    if (recordings.length === 0) updateRecordings().catch(() => {});
  });
  useEffect(() => loadRecordings(), []);

  const marks = { recordingIds, reminders, parentalLock, sessionConfig, categories };
  const isWaiting = isCatchingUp(pages);
  const rows = isWaiting ? pages.formerRows : pages.rows;
  const decorated = decorate(rows, marks);
  const totalCount = pages.totalCount && pages.totalCount - (rows.length - decorated.length);
  return { data: isWaiting ? emptyRows(decorated) : decorated, totalCount };
}
