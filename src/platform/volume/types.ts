import type { Unsubscribe } from '../listeners';

/** Volume of the device for video and music, 0 to 1. */
export interface Volume {
  getLevel(): Promise<number>;
  /** `showIndicator` lets the system draw its own volume bar. */
  setLevel(level: number, showIndicator?: boolean): Promise<void>;
  subscribe(listener: (level: number) => void): Unsubscribe;
}
