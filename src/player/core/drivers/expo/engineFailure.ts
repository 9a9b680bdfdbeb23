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
async function askForStatus(url: string, life: AbortSignal): Promise<number> {
  const request = new AbortController();
  const end = () => request.abort();
  const timer = setTimeout(end, ANSWER_LIMIT);
  life.addEventListener('abort', end);
  try {
    // A film may be one large file, so one byte is asked for. A server that sends all of it is cut
    // short: phones would take it into their memory, read or not.
    const { signal } = request;
    return (await fetch(url, { signal, headers: { Range: 'bytes=0-0' } })).status;
  } catch {
    return 0;
  } finally {
    clearTimeout(timer);
    life.removeEventListener('abort', end);
    end();
  }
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
