/** How many pictures are drawn at once: a page of tiles must not take every core. */
const AT_ONCE = 4;

interface Job<T> {
  result: Promise<T | undefined>;
  start: () => void;
  /** One entry for each request that waits; undefined never gives up. */
  waiting: (AbortSignal | undefined)[];
}

/**
 * Runs work a few at a time. Requests for the same key share one run, and work that nobody waits
 * for any more by the time its turn comes is left out.
 */
export function createRenderQueue<T>() {
  const jobs = new Map<string, Job<T>>();
  const line: Job<T>[] = [];
  let running = 0;

  const next = () => {
    while (running < AT_ONCE && line.length) {
      running += 1;
      line.shift()?.start();
    }
  };

  return function enqueue(key: string, work: () => Promise<T>, signal?: AbortSignal) {
    const known = jobs.get(key);
    if (known) {
      known.waiting.push(signal);
      return known.result;
    }
    const { promise, resolve: start } = Promise.withResolvers<void>();
    const job: Job<T> = { start, waiting: [signal], result: Promise.resolve(undefined) };
    job.result = promise
      .then(() => (job.waiting.every((waiting) => waiting?.aborted) ? undefined : work()))
      .finally(() => {
        running -= 1;
        jobs.delete(key);
        next();
      });
    jobs.set(key, job);
    line.push(job);
    next();
    return job.result;
  };
}
