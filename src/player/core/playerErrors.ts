import { translateOr } from '@/base/translations';
import { type ErrorCode, ErrorCodes } from './constants';
import type { PlayerErrorRecord } from './types';

/** The key of each text, and what stands in where the back end has none. */
const TEXTS: Partial<Record<ErrorCode, [key: string, fallback: string]>> = {
  [ErrorCodes.NO_SUPPORTED_FORMAT_FOUND]: [
    'PLAYER.UNSUPPORTED_MSG',
    'This video cannot be played on this device.',
  ],
  [ErrorCodes.NETWORK_FAILURE]: [
    'PLAYER.NETWORK_MSG',
    'The video could not be loaded. Please check your connection.',
  ],
  [ErrorCodes.PLAYER_SOURCE_UNAVAILABLE]: [
    'PLAYER.UNAVAILABLE_MSG',
    'This video is not available at the moment.',
  ],
  [ErrorCodes.DEVICE_UNSUPPORTED]: [
    'PLAYER.PROTECTED_MSG',
    'This device cannot play protected videos.',
  ],
};
const OTHER_TEXT: [string, string] = [
  'PLAYER.FAILURE_MSG',
  'Something went wrong while trying to play the video.',
];

/** Screens show no alert for an error with this text: the engine tries again by itself. */
export const PASSING_FAILURE = 'Unable to fetch resource';

/** `detail` is for logs: it must hold no stream address. */
export function makeError(errorCode: ErrorCode, detail: string): PlayerErrorRecord {
  const text = `${translateOr(...(TEXTS[errorCode] ?? OTHER_TEXT))} (${errorCode})`;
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
