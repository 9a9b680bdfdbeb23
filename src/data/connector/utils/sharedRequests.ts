interface KnownRequest {
  answer: Promise<unknown>;
  end: number;
}

/** Lets equal requests that overlap wait for one answer. */
export class SharedRequests {
  private readonly known = new Map<string, KnownRequest>();

  /**
   * The key names the request and, where the answer depends on the user, the session's `identity`.
   * `keepFor`: how long after it came the answer still serves, in ms. A failure serves nobody else.
   */
  run<T>(key: string, start: () => Promise<T>, keepFor = 0): Promise<T> {
    const now = Date.now();
    for (const [name, { end }] of this.known) if (end <= now) this.known.delete(name);
    const known = this.known.get(key);
    if (known) return known.answer as Promise<T>;
    const answer = start();
    const request: KnownRequest = { answer, end: Number.POSITIVE_INFINITY };
    this.known.set(key, request);
    const forget = () => this.known.delete(key);
    answer.then(() => {
      if (keepFor > 0) request.end = Date.now() + keepFor;
      else forget();
    }, forget);
    return answer;
  }
}
