/** Changes within this time are written together. */
export const WRITE_DELAY = 500;

/**
 * One writer for all caches: writes run one after the other, so a wipe always has the last word over
 * the writes that began before it.
 */
export class WriteQueue {
  private readonly waiting = new Map<string, () => Promise<void>>();
  private timer: ReturnType<typeof setTimeout> | undefined;
  private last: Promise<void> = Promise.resolve();

  /** Joins all changes of one cache until the next writing. */
  schedule(id: string, write: () => Promise<void>): void {
    this.waiting.set(id, write);
    this.timer ??= setTimeout(() => this.flush(), WRITE_DELAY);
  }

  /** Writes at once what is waiting and completes when the store is at rest. */
  flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    const writes = [...this.waiting.values()];
    this.waiting.clear();
    for (const write of writes) this.run(write);
    return this.last;
  }

  /** Drops the waiting write of the cache, then removes what was written. */
  clear(id: string, remove: () => Promise<void>): Promise<void> {
    this.waiting.delete(id);
    return this.run(remove);
  }

  private run(task: () => Promise<void>): Promise<void> {
    const result = this.last.then(task);
    // The next task starts whatever became of this one.
    this.last = result.catch(() => undefined);
    return result;
  }
}
