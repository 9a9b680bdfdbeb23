import { useRef, useState } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { type FailureRecord, toFailure } from '@/models/failures/failureRecord';
import { requireNetwork } from '@/models/failures/requireNetwork';

/** The middleware's own words come first; a lost connection has none and gets ours. */
function describe(failure: FailureRecord): string {
  return failure.localizedMessage || getErrorMessage(failure);
}

/**
 * Sends what a form holds. While one request is under way, another press does nothing; what fails
 * is told in `message`.
 */
export function useRequest() {
  const [message, setMessage] = useState('');
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  async function send(request: () => Promise<void>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await requireNetwork();
      await request();
    } catch (error) {
      setMessage(describe(toFailure(error)));
    }
    isRunning.current = false;
    setBusy(false);
  }
  return { message, setMessage, isBusy, send };
}
