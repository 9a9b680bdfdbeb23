/*
 * Runs the deletion of chosen recordings from the question to the outcome. Confirming splits the
 * choice into whole series and single recordings, sends them off, refreshes the shared store and
 * compares what failed with what is listed afterwards. If nothing remains, the question closes and
 * editing ends; otherwise the selection shrinks to the remainder and a message names it. While
 * `progress` is set, a deletion is running, which blocks a second start and closing on blur.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { isNoNetwork } from '@/models/failures/failureKinds';
import { toFailure } from '@/models/failures/failureRecord';
import { TITLE_FORMATS } from '@/models/items/titles';
import { RecordingsContext } from '@/state/contexts';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { useStore } from '@/state/store';
import { type GetRealId, getRecordingsOf, type RecordingListItem } from '../list/recordingRows';
import { getRowTitle } from '../list/recordingTexts';
import {
  type Deletable,
  type DeletionResult,
  deleteRecordings,
  findListed,
} from './deleteRecordings';
import type { Selection } from './useSelection';

const NAMED_FAILURES = 3;

/**
 * Names the first three titles and counts the others: with five left, three lines of titles are
 * followed by "+ 2".
 */
function describe({ left, error }: DeletionResult): string {
  const names = left.slice(0, NAMED_FAILURES).map(({ title }) => title);
  const further = left.length - names.length;
  return `${getErrorMessage(error)}\n\n${names.join('\n')}${further > 0 ? `\n+ ${further}` : ''}`;
}

/** Deletes what is chosen. Choosing ends only when nothing of it is left. */
export function useDeletion(
  items: readonly RecordingListItem[],
  selection: Selection,
  getRealId: GetRealId,
) {
  const appManager = useStore((store) => store.appManager);
  const parentalLock = useStore((store) => store.parentalLockConfig);
  const recordingsStore = use(RecordingsContext);
  const { setError } = useAppErrorHandler();
  const [isAsking, setAsking] = useState(false);
  const [progress, setProgress] = useState<{ done: number; total: number }>();
  const [message, setMessage] = useState('');

  const close = () => {
    setAsking(false);
    setMessage('');
  };

  // A browser's back button changes the tab below the question.
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // An effect event reads the `progress` of the latest render, so the listener below need not be
  // registered again at each step. A running deletion keeps its question open, to report in it.
  const leaveTab = useEffectEvent(() => {
    if (!progress) close();
  });
  // `addListener` returns its own unsubscribe function, which the effect hands on as its cleanup.
  useEffect(() => navigation.addListener('blur', () => leaveTab()), [navigation]);

  async function confirm() {
    if (progress) return;
    // Compares real ids, as the selection stores them, so an item without chosen recordings yields
    // an empty list.
    const getChosen = (item: RecordingListItem): Deletable[] =>
      getRecordingsOf(item)
        .map((recording) => ({
          id: getRealId(recording),
          title: getRowTitle(recording, parentalLock, TITLE_FORMATS.TITLE_NUMBERING),
        }))
        .filter(({ id }) => selection.chosen.has(id));
    const series = items.flatMap((item) =>
      item.modelType === 'recordingSeries' && selection.isWholeSeries(item)
        ? [{ seriesId: item.getSeriesId(), episodes: getChosen(item) }]
        : [],
    );
    // Whole series are skipped, as their episodes already travel with `series`; otherwise they
    // would be requested twice.
    const single = items.flatMap((item) => (selection.isWholeSeries(item) ? [] : getChosen(item)));

    const total = selection.count;
    setMessage('');
    setProgress({ done: 0, total });
    const { tv } = appManager.getApi().corvaneConnector;
    const result = await deleteRecordings(tv, series, single, (done) =>
      setProgress({ done, total }),
    );
    const update = recordingsStore.getState().updateRecordings();
    // It would wait a good while for a network, and the viewer with it.
    if (!isNoNetwork(toFailure(result.error))) await update;
    setProgress(undefined);
    // Read from the store again, because `items` still belongs to the render in which the viewer
    // confirmed.
    const { recordings, plannedRecordings } = recordingsStore.getState();
    const listed = [...recordings, ...plannedRecordings].flatMap(getRecordingsOf);
    const left = findListed(result.left, listed.map(getRealId));
    if (left.length === 0) {
      close();
      selection.stopEditing();
      return;
    }
    // Takes the ids as listed now, which may differ from those sent, so that the remaining rows
    // stay ticked for another try.
    selection.keep(left.map(({ id }) => id));
    setMessage(describe({ ...result, left }));
    setError({ error: result.error, screenId: 'recordings', isToldByPage: true });
  }
  // A deletion that outlasts a change of tab keeps `isAsking` set; the focus check hides the
  // question until the viewer returns.
  return {
    isAsking: isAsking && isFocused,
    ask: () => setAsking(true),
    close,
    confirm,
    progress,
    message,
  };
}
