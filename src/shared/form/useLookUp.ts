import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';
import { queryClient } from '@/state/queryClient';

/**
 * Asks the back end for something to show, and anew whenever `subject` changes: what the question
 * depends on. An answer about an earlier subject, or after the page has gone, is dropped; none is kept
 * or shared.
 */
export function useLookUp<Answer>(
  subject: readonly (string | number | boolean | undefined)[],
  ask: () => Promise<Answer>,
  isNeeded = true,
) {
  const owner = useId();
  const { data, error, isFetching, refetch } = useQuery(
    {
      queryKey: [owner, ...subject],
      // The library takes no `undefined` for an answer.
      queryFn: async () => (await ask()) ?? null,
      enabled: isNeeded,
      gcTime: 0,
      // Models are compared by identity.
      structuralSharing: false,
    },
    queryClient,
  );
  return { answer: data ?? undefined, error, isBusy: isFetching, askAgain: () => void refetch() };
}
