import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { useStore } from '@/state/store';
import { addAnswer, addFailure, NOTHING_LOADED } from './livePrograms';

const LIVE = { list: 'live', queryScope: 'live' } as const;

/** What is on now on every channel, kept up to date while the viewer sees the page. */
export function useLivePrograms() {
  const appManager = useStore((store) => store.appManager);
  const isFocused = useIsFocused();
  const [live, setLive] = useState(NOTHING_LOADED);
  const [isRefreshing, setRefreshing] = useState(false);
  const running = useRef<Promise<void>>(undefined);

  const ask = async (isForced: boolean) => {
    try {
      const { items } = await appManager.getApi().fetchChannels(LIVE, true, false, !isForced);
      setLive((before) => addAnswer(before, items, isForced, Date.now()));
    } catch (error) {
      const failure = getErrorMessage(error);
      setLive((before) => addFailure(before, failure, Date.now()));
    }
  };
  const load = (isForced: boolean) => {
    if (running.current) return running.current;
    running.current = ask(isForced).finally(() => {
      running.current = undefined;
    });
    return running.current;
  };

  const { nextLoadAt } = live;
  const loadNext = useEffectEvent(() => void load(live.isOutdated));
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(loadNext, Math.max(0, nextLoadAt - Date.now()));
    return () => clearTimeout(timer);
  }, [isFocused, nextLoadAt]);

  const refresh = async () => {
    setRefreshing(true);
    await load(true);
    setRefreshing(false);
  };
  const failure = live.isLoaded || isRefreshing ? '' : live.failure;
  return {
    programs: live.programs,
    /** Why there is nothing. */
    failure,
    confirmedAt: live.confirmedAt,
    isLoading: !live.isLoaded && !failure,
    /** What is shown is an old answer, and a new one is on its way. */
    isUpdating: live.isOutdated && live.confirmedAt === 0 && !live.failure,
    isRefreshing,
    refresh,
  };
}
