import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import type { EngineReport } from '../../engineDriver';
import { toPassingFailure } from '../../playerErrors';
import {
  isFatal,
  isMissingPlaylist,
  isPassing,
  isVoid,
  isWorthRepeating,
  toEngineError,
} from './shakaErrors';

/** How often a request without an answer is repeated: longer than the player waits for a picture. */
const PATIENCE = { maxAttempts: 16, baseDelay: 1000, backoffFactor: 1.2, fuzzFactor: 0.2 };

/** Watches over the data of one stream: tells when it stops coming, comes again, or never will. */
export class StreamSupply {
  readonly settings = {
    manifest: { retryParameters: PATIENCE },
    streaming: {
      retryParameters: PATIENCE,
      // The engine wants a function that takes the error.
      failureCallback: (_error: unknown) => {
        this.hasGivenUp = true;
      },
    },
  };
  private readonly player: shaka.Player;
  private readonly report: EngineReport;
  private isInterrupted = false;
  /** The engine asks for no more data until it is told to. */
  private hasGivenUp = false;

  constructor(player: shaka.Player, report: EngineReport) {
    this.player = player;
    this.report = report;
    player.getNetworkingEngine()?.addEventListener('retry', (event) => {
      const { error } = event as Event & { error: unknown };
      // While nothing comes, the engine goes through the other qualities. It would never ask again for
      // a playlist that it was refused then.
      const isRepeated =
        isWorthRepeating(error) || (this.isInterrupted && isMissingPlaylist(error));
      if (!isRepeated) event.preventDefault();
      // The engine itself would tell of a void address only after some more attempts.
      if (isRepeated || isVoid(error)) this.handleError(error);
    });
    player.addEventListener('error', (event) => {
      this.handleError((event as Event & { detail: unknown }).detail);
    });
    player.addEventListener('segmentappended', () => {
      if (!this.isInterrupted) return;
      this.isInterrupted = false;
      report({ type: 'resumed' });
    });
  }

  retry(): void {
    // Only then: it would also bring qualities back that the engine has found missing.
    if (!this.hasGivenUp) return;
    this.hasGivenUp = false;
    this.player.retryStreaming();
  }

  private handleError(cause: unknown): void {
    const { record } = toEngineError(cause);
    if (isPassing(cause)) {
      this.isInterrupted = true;
      this.report({ type: 'interrupted', error: record });
      return;
    }
    const fatal = isFatal(cause);
    const error = fatal ? record : toPassingFailure(record);
    this.report({ type: 'error', error, fatal });
  }
}
