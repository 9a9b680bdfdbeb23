import { useRef, useState } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { toFailure } from '@/models/failures/failureRecord';
import { requireNetwork } from '@/models/failures/requireNetwork';

interface SendOptions {
  /** Success leads away from the page: it stays busy until it has gone. */
  leavesPage?: boolean;
  /** In place of telling the failure in `message`. */
  onFailure?: (error: unknown) => void;
}

/**
 * Sends what a form holds. While one request is under way, another press does nothing; what fails
 * is told in `message`.
 */
export function useRequest() {
  const [message, setText] = useState('');
  const [isOutdated, setOutdated] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  function setMessage(text: string) {
    setText(text);
    setOutdated(false);
  }
  // The middleware's own words come first.
  const tell = (error: unknown) =>
    setMessage(toFailure(error).localizedMessage || getErrorMessage(error));

  async function send(
    request: () => Promise<void>,
    { leavesPage = false, onFailure = tell }: SendOptions = {},
  ) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    let hasLeft = false;
    try {
      await requireNetwork();
      await request();
      hasLeft = leavesPage;
    } catch (error) {
      onFailure(error);
    }
    if (hasLeft) return;
    isRunning.current = false;
    setBusy(false);
  }
  return {
    message,
    setMessage,
    /** The viewer has typed since: the message is about something else. */
    isOutdated,
    /** Around what takes the changes of a field. */
    outdating:
      <Value>(take: (value: Value) => void) =>
      (value: Value) => {
        take(value);
        setOutdated(true);
      },
    isBusy,
    send,
  };
}
