/** Engines don't report the end of a seek, so their place is looked at. */
const CHECK_INTERVAL = 100;
/** iPhones may name the old place for a moment. */
const PATIENCE = 10;

/** Nothing: the engine is still busy. */
type Look = () => { isThere: boolean } | undefined;

export class SeekWatch {
  private timer: ReturnType<typeof setInterval> | undefined;

  get isOn(): boolean {
    return this.timer !== undefined;
  }

  start(look: Look, onEnd: () => void): void {
    this.stop();
    let looks = 0;
    this.timer = setInterval(() => {
      const seen = look();
      if (!seen) return;
      looks += 1;
      if (!seen.isThere && looks < PATIENCE) return;
      this.stop();
      onEnd();
    }, CHECK_INTERVAL);
  }

  stop(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }
}
