import { type ErrorCode, ErrorCodes } from '../../constants';
import { EngineError } from '../../playerErrors';

/** The members of the engine's errors that are read here. */
interface ShakaError {
  category: number;
  code: number;
  severity: number;
  data: unknown[];
}

const CRITICAL = 2;
const CATEGORY = { NETWORK: 1, MANIFEST: 4, DRM: 6 };
const CODE = {
  BAD_HTTP_STATUS: 1001,
  HTTP_ERROR: 1002,
  TIMEOUT: 1003,
  UNABLE_TO_GUESS_MANIFEST_TYPE: 4000,
  CONTENT_UNSUPPORTED_BY_BROWSER: 4032,
  LOAD_INTERRUPTED: 7000,
};

const NOT_FOUND = 404;
/** Of the engine's kinds of requests. */
const PLAYLIST_REQUEST = 0;

/** With these the stream's address has become void for this viewer. */
const VOID_STATUSES = [401, 403, 410];

function isShakaError(error: unknown): error is ShakaError {
  return typeof error === 'object' && error !== null && 'category' in error && 'code' in error;
}

function codeOf({ category, code }: ShakaError): ErrorCode {
  if (code === CODE.BAD_HTTP_STATUS) return ErrorCodes.PLAYER_SOURCE_UNAVAILABLE;
  if (code === CODE.CONTENT_UNSUPPORTED_BY_BROWSER || code === CODE.UNABLE_TO_GUESS_MANIFEST_TYPE) {
    return ErrorCodes.NO_SUPPORTED_FORMAT_FOUND;
  }
  if (category === CATEGORY.NETWORK) return ErrorCodes.NETWORK_FAILURE;
  if (category === CATEGORY.MANIFEST) return ErrorCodes.MEDIA_LOAD_FAILED;
  return category === CATEGORY.DRM ? ErrorCodes.DEVICE_UNSUPPORTED : ErrorCodes.PLAYER_FAILURE;
}

const statusOf = (error: unknown): number =>
  isShakaError(error) && error.code === CODE.BAD_HTTP_STATUS ? Number(error.data[1]) : 0;

export const isVoid = (error: unknown): boolean => VOID_STATUSES.includes(statusOf(error));

/** Whether the same request may well work in a moment. */
export const isWorthRepeating = (error: unknown): boolean =>
  isShakaError(error) &&
  (error.code === CODE.HTTP_ERROR || error.code === CODE.TIMEOUT || statusOf(error) >= 500);

export const isMissingPlaylist = (error: unknown): boolean =>
  isShakaError(error) && statusOf(error) === NOT_FOUND && error.data[4] === PLAYLIST_REQUEST;

/** Whether a stream that plays may get over it. */
export const isPassing = (error: unknown): boolean =>
  isShakaError(error) && error.category === CATEGORY.NETWORK && !isVoid(error);

/** Of the engine's details only the numbers are kept: the rest may hold stream addresses. */
export function toEngineError(error: unknown): EngineError {
  if (!isShakaError(error)) {
    return new EngineError(
      ErrorCodes.PLAYER_FAILURE,
      error instanceof Error ? error.name : 'Unknown',
    );
  }
  const status = statusOf(error);
  const detail = `Engine error ${error.code}${status ? ` (HTTP ${status})` : ''}`;
  return new EngineError(codeOf(error), detail, isWorthRepeating(error));
}

export const isFatal = (error: unknown): boolean =>
  !isShakaError(error) || error.severity === CRITICAL || isVoid(error);
