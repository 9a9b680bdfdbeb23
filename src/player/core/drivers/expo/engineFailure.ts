import { SECOND } from '@/base/time/units';
import { ErrorCodes } from '../../constants';
import { EngineError } from '../../playerErrors';

const ANSWER_LIMIT = 5 * SECOND;
/** Refusals that ask for patience. */
const PATIENCE_STATUSES = [408, 429];

/** The engine's own text may name the stream's address, so it is not passed on. */
export const engineFailure = () =>
  new EngineError(ErrorCodes.MEDIA_LOAD_FAILED, 'The engine reports an error');

/** 0 without an answer. */
function askForStatus(url: string, signal: AbortSignal): Promise<number> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, ANSWER_LIMIT, 0);
    const settle = (status: number) => {
      clearTimeout(timer);
      resolve(status);
    };
    // One byte will do: a film may be one large file.
    fetch(url, { signal, headers: { Range: 'bytes=0-0' } }).then(
      ({ status }) => settle(status),
      () => settle(0),
    );
  });
}

/**
 * The engine tells that it failed, but not why. So the stream's address is asked; nothing means
 * that the server answers well and the engine is the cause.
 */
export async function explainFailure(
  url: string,
  signal: AbortSignal,
): Promise<EngineError | undefined> {
  const status = await askForStatus(url, signal);
  if (status === 0) return new EngineError(ErrorCodes.NETWORK_FAILURE, 'No answer', true);
  if (status < 400) return undefined;
  const isPassing = status >= 500 || PATIENCE_STATUSES.includes(status);
  return new EngineError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, `HTTP ${status}`, isPassing);
}
