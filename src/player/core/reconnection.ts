import { SECOND } from '@/base/time/units';
import { network } from '@/platform/network';
import { ErrorCodes } from './constants';
import type { EventHub } from './eventHub';
import { makeError, toPassingFailure } from './playerErrors';
import type { PlayerInstance } from './playerInstance';
import type { PlayerErrorRecord } from './types';

/** Between one request for data that doesn't come and the next; the last one repeats. */
const RETRY_DELAYS = [1 * SECOND, 2 * SECOND, 4 * SECOND, 8 * SECOND];
/** How long the picture may stand still for want of data before the player gives up. */
export const STANDSTILL_LIMIT = 75 * SECOND;

/** A request may stay unanswered for long before the engine calls it failed. Viewers ask sooner. */
export const SILENCE_LIMIT = 4 * SECOND;

/** Less than this is not worth a jump. */
const SMALL_DELAY = 10 * SECOND;

interface ReconnectionContext {
  player: Pick<PlayerInstance, 'currentTime' | 'isOnLiveEdge' | 'live' | 'paused'>;
  events: Pick<EventHub, 'triggerEvent'>;
  fail: (error: PlayerErrorRecord) => void;
}

/** Sets the pace at which a stream's data is asked for while it doesn't come. */
export class Reconnection {
  private readonly context: ReconnectionContext;
  private error: PlayerErrorRecord | null = null;
  /** A stream begins without a picture. */
  private isStill = true;
  /** The picture has stood for so long that the viewer has to be told, whatever the reason. */
  private isOverdue = false;
  private silence: ReturnType<typeof setTimeout> | undefined;
  private wasWaiting = false;
  /** How far the clock was ahead of a viewer of the present when the data stopped coming. */
  private presentLead: number | null = null;
  private limit: ReturnType<typeof setTimeout> | undefined;
  private pauses = 0;
  private pause: Promise<void> | null = null;
  private endPause: (() => void) | undefined;

  constructor(context: ReconnectionContext) {
    this.context = context;
    this.watchSilence();
  }

  get isStandingStill(): boolean {
    return this.isStill;
  }

  /** The viewer sees no moving picture, and missing data is why. */
  get isWaiting(): boolean {
    return this.isStill && (this.error !== null || this.isOverdue);
  }

  /** Resolves when it is time to ask again, and when the stream ends. */
  interrupt(error: PlayerErrorRecord): Promise<void> {
    const isFirst = !this.error;
    this.error = error;
    this.update();
    if (isFirst) {
      const { player, events } = this.context;
      const isPresent = player.live && !player.paused && player.isOnLiveEdge();
      this.presentLead ??= isPresent ? this.getLead() : null;
      const record = toPassingFailure(error);
      events.triggerEvent('error', { ...record, error: record });
    }
    this.pause ??= this.beginPause();
    return this.pause;
  }

  resume(): void {
    this.error = null;
    this.pauses = 0;
    // Data flows, even if there isn't enough of it yet.
    if (this.wasWaiting) this.beginLimit();
    this.update();
  }

  /** Asked while the picture moves: whether the live edge has run away from its viewer. */
  hasLostPresent(): boolean {
    if (this.error || this.presentLead === null) return false;
    const isLate = this.getLead() - this.presentLead > SMALL_DELAY;
    // The engine learns of the new edge a moment after the first data.
    if (isLate && this.context.player.isOnLiveEdge()) return false;
    this.presentLead = null;
    return isLate;
  }

  /** The viewer has chosen another place than the present. */
  leavePresent(): void {
    this.presentLead = null;
  }

  setStandingStill(isStill: boolean): void {
    if (isStill === this.isStill) return;
    this.isStill = isStill;
    this.watchSilence();
    this.update();
  }

  end(): void {
    this.endPause?.();
    this.error = null;
    this.setStandingStill(false);
  }

  private getLead(): number {
    return Date.now() - this.context.player.currentTime;
  }

  private beginPause(): Promise<void> {
    const delay = RETRY_DELAYS[this.pauses] ?? RETRY_DELAYS.at(-1);
    this.pauses += 1;
    return new Promise((resolve) => {
      const end = () => {
        clearTimeout(timer);
        unsubscribe();
        this.pause = null;
        resolve();
      };
      const timer = setTimeout(end, delay);
      const unsubscribe = network.subscribe(({ isInternetReachable }) => {
        if (isInternetReachable) end();
      });
      this.endPause = end;
    });
  }

  private watchSilence(): void {
    clearTimeout(this.silence);
    this.isOverdue = false;
    if (!this.isStill) return;
    this.silence = setTimeout(() => {
      this.isOverdue = true;
      this.update();
    }, SILENCE_LIMIT);
  }

  private beginLimit(): void {
    clearTimeout(this.limit);
    this.limit = setTimeout(() => {
      this.context.fail(this.error ?? makeError(ErrorCodes.NETWORK_FAILURE, 'No data'));
    }, STANDSTILL_LIMIT);
  }

  private update(): void {
    const { isWaiting } = this;
    if (isWaiting === this.wasWaiting) return;
    this.wasWaiting = isWaiting;
    if (isWaiting) this.beginLimit();
    else clearTimeout(this.limit);
    this.context.events.triggerEvent('troublechange');
  }
}
