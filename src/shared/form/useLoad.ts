import { useEffect, useEffectEvent, useState } from 'react';
import { useRequest } from './useRequest';

/** What a page needs before it can show anything; loaded when the page opens, and on demand. */
export function useLoad<Result>(request: () => Promise<Result>) {
  const [result, setResult] = useState<Result>();
  const { message, setMessage, isBusy, send } = useRequest();

  const load = () =>
    send(async () => {
      setResult(await request());
      setMessage('');
    });
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  return { result, message, isBusy, load };
}
