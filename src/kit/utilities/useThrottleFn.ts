import { useEffect, useLayoutEffect, useRef, useState } from 'react';

/**
 * `run` calls the function of the latest drawing at most once in `wait` milliseconds: at once, and
 * once more at the end of the wait when it was asked again meanwhile, so the last state is seen.
 */
export function useThrottleFn<Args extends unknown[]>(
  action: (...args: Args) => void,
  { wait }: { wait: number },
): { run: (...args: Args) => void } {
  const latest = useRef({ action, wait });
  useLayoutEffect(() => {
    latest.current = { action, wait };
  });

  const [throttle] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let waiting: Args | undefined;
    const call = (args: Args) => {
      waiting = undefined;
      timer = setTimeout(() => {
        timer = undefined;
        if (waiting) call(waiting);
      }, latest.current.wait);
      latest.current.action(...args);
    };
    return {
      run: (...args: Args) => {
        if (timer === undefined) call(args);
        else waiting = args;
      },
      stop: () => {
        clearTimeout(timer);
        timer = undefined;
        waiting = undefined;
      },
    };
  });

  useEffect(() => throttle.stop, [throttle]);
  return throttle;
}
