import { secondsToMilliseconds } from '@/base/time/units';
import type { BehavioralEvent, LogConfig } from '@/models/records/notices';
import { NO_NETWORK_STATUSTEXT } from '../../request/constants';
import type { HttpAnswer } from '../../request/fetchWithTimeout';

/** Events kept while nothing can be sent; the oldest go first. */
export const MAX_QUEUED_EVENTS = 500;

export type SendLogs = (url: string, body: string) => Promise<HttpAnswer>;

/** Collects behavioural events and sends them in batches. */
export class BLogsFetch {
  config: Partial<LogConfig> = {};
  private readonly sendLogs: SendLogs;
  private queue: BehavioralEvent[] = [];
  private timer: ReturnType<typeof setInterval> | undefined;
  private sending = false;

  constructor(sendLogs: SendLogs) {
    this.sendLogs = sendLogs;
  }

  setConfig(config: LogConfig): void {
    this.config = config;
  }

  /** Replaces the address and the period of an earlier call. Without either the events wait. */
  startLogging(url: string | undefined, intervalInSeconds: number | undefined): void {
    this.stopLogging();
    if (!url || !intervalInSeconds || !(intervalInSeconds > 0)) return;
    this.timer = setInterval(
      () => void this.sendBatch(url),
      secondsToMilliseconds(intervalInSeconds),
    );
  }

  stopLogging(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  logEvent(event: BehavioralEvent): void {
    this.queue.push(event);
    if (this.queue.length > MAX_QUEUED_EVENTS) this.queue.shift();
  }

  private async sendBatch(url: string): Promise<void> {
    if (this.sending || !this.queue.length) return;
    const events = this.queue;
    this.queue = [];
    this.sending = true;
    try {
      const answer = await this.sendLogs(url, JSON.stringify({ ...this.config, events }));
      // Whatever the service answers, it has the batch; without a network it has not.
      if (answer.statusText === NO_NETWORK_STATUSTEXT) this.putBack(events);
    } catch {
      // The token could not be renewed; the session has reported that.
      this.putBack(events);
    } finally {
      this.sending = false;
    }
  }

  private putBack(events: BehavioralEvent[]): void {
    this.queue = [...events, ...this.queue].slice(-MAX_QUEUED_EVENTS);
  }
}
