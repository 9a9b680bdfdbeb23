/** Lets equal requests that overlap wait for one answer. Nothing is kept once it has come. */
export class SharedRequests {
  private readonly pending = new Map<string, Promise<unknown>>();

  /** The key names the request and, where the answer depends on the user, the session's `identity`. */
  run<T>(key: string, start: () => Promise<T>): Promise<T> {
    const running = this.pending.get(key) as Promise<T> | undefined;
    if (running) return running;
    const request = start().finally(() => this.pending.delete(key));
    this.pending.set(key, request);
    return request;
  }
}
