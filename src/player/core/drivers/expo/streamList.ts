import { MINUTE, SECOND } from '@/base/time/units';
import type { HlsDescription } from '../hls/description';

/** Two clocks that run apart by more than this: the phone has slept, or its time was set. */
const CLOCK_TOLERANCE = 2 * SECOND;

/**
 * How far a stream reaches while it gets longer: to the end of its list, plus the time that has
 * passed since. Engines don't tell; what they call the distance to the present is that to the
 * device's clock, which may be wrong.
 */
export class StreamList {
  /** Where stream time is 0, also when the list has moved on. */
  readonly zeroInstant: number | undefined;
  private description: HlsDescription;
  private readAt = performance.now();
  private clockThen = Date.now();
  /** Stream time at which the present list begins. */
  private start = 0;
  private readonly hasGrown: boolean;

  constructor(description: HlsDescription) {
    this.hasGrown = description.growing;
    this.description = description;
    this.zeroInstant = description.zeroInstant;
  }

  get live() {
    return this.description.live;
  }

  get growing() {
    return this.description.growing;
  }

  /** What can be played, up to where engines begin by themselves. */
  get seekable() {
    const { windowLength, reserve } = this.description;
    const passed = this.elapsed;
    const start = this.start + (this.live ? passed : 0);
    return { start, end: Math.max(start, this.start + windowLength + passed - reserve) };
  }

  /** The whole length, once a stream that grew is complete. Android's engine tells it late. */
  get finalLength(): number | undefined {
    return this.hasGrown && !this.growing ? this.description.windowLength : undefined;
  }

  /** Since the list was read. */
  get elapsed(): number {
    return Math.round(performance.now() - this.readAt);
  }

  /** Whether the list should be read again. One without a wall clock couldn't be put in its place. */
  get isDoubtful(): boolean {
    if (this.live && this.zeroInstant === undefined) return false;
    const drift = Math.abs(Date.now() - this.clockThen - this.elapsed);
    return (this.live && drift > CLOCK_TOLERANCE) || (this.growing && this.elapsed > MINUTE);
  }

  renew(description: HlsDescription): void {
    if (this.zeroInstant !== undefined && description.zeroInstant !== undefined) {
      this.start = description.zeroInstant - this.zeroInstant;
    }
    this.description = description;
    this.readAt = performance.now();
    this.clockThen = Date.now();
  }
}
