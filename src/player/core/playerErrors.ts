import { type ErrorCode, ErrorCodes } from './constants';
import type { PlayerErrorRecord } from './types';

const TEXTS: Partial<Record<ErrorCode, string>> = {
  [ErrorCodes.NO_SUPPORTED_FORMAT_FOUND]: 'This video cannot be played on this device.',
  [ErrorCodes.NETWORK_FAILURE]: 'The video could not be loaded. Please check your connection.',
  [ErrorCodes.PLAYER_SOURCE_UNAVAILABLE]: 'This video is not available at the moment.',
  [ErrorCodes.DEVICE_UNSUPPORTED]: 'This device cannot play protected videos.',
};
const OTHER_TEXT = 'Something went wrong while trying to play the video.';

/** Screens show no alert for an error with this text: the engine tries again by itself. */
export const PASSING_FAILURE = 'Unable to fetch resource';

/** `detail` is for logs: it must hold no stream address. */
export function makeError(errorCode: ErrorCode, detail: string): PlayerErrorRecord {
  const text = `${TEXTS[errorCode] ?? OTHER_TEXT} (${errorCode})`;
  return { errorCode, errorMessage: text, message: text, errorString: detail };
}

export const toPassingFailure = ({ errorCode }: PlayerErrorRecord): PlayerErrorRecord =>
  makeError(errorCode, PASSING_FAILURE);

export class EngineError extends Error {
  readonly record: PlayerErrorRecord;
  /** The network is why: the same request may work in a moment. */
  readonly isPassing: boolean;

  constructor(code: ErrorCode, detail: string, isPassing = false) {
    super(detail);
    this.name = 'EngineError';
    this.record = makeError(code, detail);
    this.isPassing = isPassing;
  }
}

export function toErrorRecord(error: unknown): PlayerErrorRecord {
  if (error instanceof EngineError) return error.record;
  return makeError(ErrorCodes.PLAYER_FAILURE, error instanceof Error ? error.name : 'Unknown');
}
