import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { explainFailure } from '@/models/failures/explainFailure';
import { useRecordings } from '@/state/contexts';
import { useStore } from '@/state/store';
import { loadRails, type RecordingRail } from './recordingRails';

/** The rails as they are now: they load whenever the page is shown, and when recordings change. */
export function useRecordingRails(reference: string | null | undefined) {
  const appManager = useStore((store) => store.appManager);
  const isFocused = useIsFocused();
  // The first list of all recordings is no change, and comes about when the rails do.
  const recordings = useRecordings((value) => (value.isLoaded ? value.recordings : undefined));
  /** Nothing before the first answer. */
  const [rails, setRails] = useState<readonly RecordingRail[]>();
  const [failure, setFailure] = useState('');
  const [isRefreshing, setRefreshing] = useState(false);
  const latestLoad = useRef(0);
  const shownFor = useRef(recordings);

  const load = async () => {
    latestLoad.current += 1;
    const load = latestLoad.current;
    const result = await loadRails(appManager, reference, rails ?? []);
    const message = result.hasFailed ? await explainFailure(result.error) : '';
    if (load !== latestLoad.current) return;
    if (!result.hasFailed || result.rails.length > 0) setRails(result.rails);
    setFailure(message);
  };
  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };

  const loadShown = useEffectEvent(() => void load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page has other rails
  useEffect(() => {
    if (isFocused) loadShown();
  }, [isFocused, reference]);
  useEffect(() => {
    const isFirst = shownFor.current === undefined;
    const isNews = shownFor.current !== recordings;
    shownFor.current = recordings;
    if (isNews && !isFirst && isFocused) loadShown();
  }, [isFocused, recordings]);

  return { rails, failure, isRefreshing, refresh };
}
