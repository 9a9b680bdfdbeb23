import type { IncomingMessage } from 'node:http';
import { promisify } from 'node:util';
import { constants, gzip } from 'node:zlib';

const compress = promisify(gzip);

/** Below this a compressed answer saves no packet. */
const LEAST_BYTES = 1400;
const TEXTS = /^(application\/json|text\/)/;
/** Texts shrink to a tenth; the last percents would take several times as long. */
const OPTIONS = { level: constants.Z_BEST_SPEED };

/** The answer as the client can take it, smaller where that is worth it. */
export async function compressFor(
  request: IncomingMessage,
  contentType: string,
  bytes: Uint8Array,
): Promise<{ bytes: Uint8Array; headers: Record<string, string> }> {
  if (bytes.length < LEAST_BYTES || !TEXTS.test(contentType)) return { bytes, headers: {} };
  const headers = { vary: 'Accept-Encoding' };
  if (!/\bgzip\b/.test(request.headers['accept-encoding'] ?? '')) return { bytes, headers };
  return {
    bytes: await compress(bytes, OPTIONS),
    headers: { ...headers, 'content-encoding': 'gzip' },
  };
}
