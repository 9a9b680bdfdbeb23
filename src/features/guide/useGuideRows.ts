import { useEffect, useEffectEvent, useState } from 'react';
import { useNotifications } from '@/state/contexts/notifications';
import { useRecordings } from '@/state/contexts/recordings';
import { useStore } from '@/state/store';
import { createRowDecorator } from './decorateRows';
import { type GuidePages, isCatchingUp } from './guidePages';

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

  const data = isCatchingUp(pages)
    ? []
    : decorate(pages.rows, { recordingIds, reminders, parentalLock, sessionConfig, categories });
  const hiddenCount = pages.rows.length - data.length;
  const totalCount = pages.totalCount && pages.totalCount - (isCatchingUp(pages) ? 0 : hiddenCount);
  return { data, totalCount };
}
