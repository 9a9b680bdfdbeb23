import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MINUTE } from '@/base/time/units';
import { sleep } from '@/data/connector/request/retry';
import { explainFailure } from '@/models/failures/explainFailure';
import { ITEM_TYPES } from '@/models/items';
import { useStore } from '@/state/store';
import { createRows, getNextChange, type LoadedRow } from './pageRows';

/** As many as the first screen shows, slides included. */
const FIRST_ROWS = 6;
const HEAD_START = 300;
/** From a failure to the next try that nobody asked for. */
const RETRY_REST = MINUTE;

/** The rows of a CMS page. Each is filled as soon as its own items are there, and kept up to date. */
export function usePageRows(reference: string | null | undefined) {
  const appManager = useStore((store) => store.appManager);
  const login = useStore((store) => store.userData?.login);
  const isFocused = useIsFocused();
  /** Nothing before the page itself is known. */
  const [rows, setRows] = useState<readonly LoadedRow[]>();
  const [failure, setFailure] = useState('');
  const [isRefreshing, setRefreshing] = useState(false);
  const latestLoad = useRef(0);

  const download = async ({ source, index }: LoadedRow) => {
    const isAnswered = await source.downloadCarouselData(index);
    setRows((current) =>
      current?.map((row) =>
        row.source === source
          ? {
              ...row,
              isWaiting: false,
              hasFailed: !isAnswered,
              data: source.getCarouselData() ?? row.data,
              loadedAt: isAnswered ? Date.now() : row.loadedAt,
              retryAt: isAnswered ? 0 : Date.now() + RETRY_REST,
            }
          : row,
      ),
    );
    return isAnswered;
  };

  const load = async () => {
    latestLoad.current += 1;
    const load = latestLoad.current;
    setFailure('');
    // A page that has nothing to show begins again from its placeholders.
    const known = rows?.some(({ data }) => data) ? rows : undefined;
    setRows(known);
    const page = reference ? await appManager.fetchPageData(reference) : undefined;
    if (load !== latestLoad.current) return;
    if (!page) {
      setFailure(await explainFailure());
      return;
    }
    const next = createRows(page.items, known);
    setRows(next);
    const first = next.slice(0, FIRST_ROWS).map(download);
    // What the viewer sees first has the line for itself, but waits for no slow one of its kind.
    await Promise.race([Promise.all(first), sleep(HEAD_START)]);
    const answers = await Promise.all([...first, ...next.slice(FIRST_ROWS).map(download)]);
    const hasFailed = next.length > 0 && !answers.includes(true);
    if (!hasFailed || load !== latestLoad.current) return;
    const message = await explainFailure(next.find(({ source }) => source.error)?.source.error);
    if (load === latestLoad.current) setFailure(message);
  };

  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };

  const loadFirst = useEffectEvent(() => void load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user or page means other rows
  useEffect(() => loadFirst(), [login, reference]);

  const updateShown = useEffectEvent(() => {
    const outdated = rows?.filter(
      ({ isWaiting, hasFailed, data }) => !isWaiting && (hasFailed || data?.updateOnPageFocus),
    );
    outdated?.map(download);
  });
  useEffect(() => {
    if (isFocused) updateShown();
  }, [isFocused]);

  const updatePrograms = useEffectEvent(() => {
    rows?.filter(({ data }) => data?.dataType === ITEM_TYPES.TV).map(download);
  });
  const nextChange = getNextChange(rows ?? []);
  useEffect(() => {
    if (!isFocused || nextChange === undefined) return;
    const timer = setTimeout(updatePrograms, Math.max(0, nextChange - Date.now()));
    return () => clearTimeout(timer);
  }, [isFocused, nextChange]);

  return { rows, failure, isRefreshing, refresh, retry: load };
}
