/*
 * Reads a request body into text and, as a separate step, makes a value of it. Text that is not
 * JSON is handed on as it is.
 */
import type { IncomingMessage } from 'node:http';
import { badRequest } from './answer.ts';

const MAX_BODY_BYTES = 1_000_000;

/** The body as text; empty when there is none. */
export async function readBody(request: IncomingMessage): Promise<string> {
  const { 'content-length': length, 'transfer-encoding': encoding } = request.headers;
  if (encoding === undefined && (length === undefined || length === '0')) return '';
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Counted while reading, since a chunked body announces no length.
    if (size > MAX_BODY_BYTES) throw badRequest(`The body is longer than ${MAX_BODY_BYTES} bytes`);
    chunks.push(chunk);
  }
  // Decoded only once joined, because a character of several bytes may be split between two
  // chunks.
  return Buffer.concat(chunks).toString('utf8');
}

/** Parsed JSON, else the text, else null. */
export function parseBody(text: string): unknown {
  if (text === '') return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
