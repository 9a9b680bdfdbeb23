import { useEffect, useState } from 'react';

const UPDATE_INTERVAL = 1000;

/** The present moment, renewed at a fixed interval: for what moves on while the player stands. */
export function useAutoUpdate(isRunning = true, interval = UPDATE_INTERVAL): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), interval);
    return () => clearInterval(timer);
  }, [isRunning, interval]);

  return now;
}
