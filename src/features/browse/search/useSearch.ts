import { useEffect, useState } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import {
  makeSearchQuery,
  type SearchResult,
  type SearchScope,
} from '@/data/connector/fetchers/searchFetch';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { useRecordings } from '@/state/contexts';
import { logEvent, useStore } from '@/state/store';

const TYPING_PAUSE = 150;

interface Outcome {
  /** The search that ended last; empty without one. */
  search: string;
  /** Of the last search that succeeded: they stay while the next one runs, and when it fails. */
  results?: SearchResult;
  failure?: string;
}

const NOTHING: Outcome = { search: '' };

/** Asks for what the viewer has typed, once they pause. Only the newest search counts. */
export function useSearch(text: string, scope: SearchScope) {
  const appManager = useStore((store) => store.appManager);
  const [outcome, setOutcome] = useState(NOTHING);
  const [attempt, setAttempt] = useState(0);
  // Recordings are among the results. The viewer may delete one from its details.
  const recorded = useRecordings((value) => (value.isLoaded ? value.recordingIds : undefined));
  const [lastRecorded, setLastRecorded] = useState(recorded);
  if (recorded !== lastRecorded) {
    setLastRecorded(recorded);
    if (lastRecorded) setAttempt((count) => count + 1);
  }
  const query = text.trim();
  const isLongEnough = query.length >= APP_CONSTANTS.MINIMUM_SEARCH_QUERY_LENGTH;
  const search = isLongEnough ? `${attempt} ${scope} ${query}` : '';
  if (!search && outcome !== NOTHING) setOutcome(NOTHING);

  useEffect(() => {
    if (!search) return undefined;
    let isCurrent = true;
    const ask = async () => {
      logEvent({ type: 'navigation', subtype: 'searchInit', content1: query, content2: scope });
      try {
        const results = await appManager
          .getApi()
          .fetchSearch({ query: makeSearchQuery(query, scope), scope });
        if (!isCurrent) return;
        logEvent({ type: 'navigation', subtype: 'searchOk', content1: 'OK' });
        setOutcome({ search, results });
      } catch (error) {
        const failure = getErrorMessage(error);
        logEvent({ type: 'navigation', subtype: 'searchNok', content1: failure });
        if (isCurrent) setOutcome(({ results }) => ({ search, results, failure }));
      }
    };
    const timer = setTimeout(ask, TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [appManager, search, query, scope]);

  const isLoading = search !== outcome.search;
  return {
    /** Nothing as long as the text is too short. */
    results: outcome.results,
    failure: isLoading ? undefined : outcome.failure,
    isLoading,
    isSearching: isLongEnough,
    retry: () => setAttempt((count) => count + 1),
  };
}
