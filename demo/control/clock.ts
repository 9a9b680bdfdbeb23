/** The back end's own clock. It can be set, and runs on from there. */
export class Clock {
  private shift = 0;

  now(): number {
    return Date.now() + this.shift;
  }

  set(now: number): void {
    this.shift = now - Date.now();
  }

  reset(): void {
    this.shift = 0;
  }
}
