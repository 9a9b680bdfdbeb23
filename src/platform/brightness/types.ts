export interface Brightness {
  /**
   * As the platform reports it: mostly 0 to 1, above 1 on devices with a finer scale. Nothing where
   * it isn't known.
   */
  getSystemLevel(): Promise<number | undefined>;
  /** Brightness of the app's window, 0 to 1. */
  setAppLevel(level: number): Promise<void>;
  /** Remembers the level that `restore` goes back to. */
  save(level: number): void;
  restore(): Promise<void>;
}
