import type { Words } from '../data/types.ts';

/** What goes back over the wire. An object body is sent as JSON, `undefined` sends nothing. */
export interface Answer {
  status: number;
  headers?: Record<string, string>;
  body?: object | string | Uint8Array;
}

/**
 * A request that the back end turns down. The text for the viewer comes from the table of texts by
 * the code, unless the place that refuses has one of its own.
 */
export class Refused extends Error {
  readonly code: string;
  readonly words: Words | undefined;
  readonly status: number;

  constructor(code: string, message: string, options: { words?: Words; status?: number } = {}) {
    super(message);
    this.code = code;
    this.words = options.words;
    this.status = options.status ?? 200;
  }
}

export function badRequest(message: string): Refused {
  return new Refused('BAD_REQUEST', message);
}

export function notFound(what: string): Refused {
  return new Refused('NOT_FOUND', `There is no ${what}`);
}

export function ok(body: object, headers?: Record<string, string>): Answer {
  return headers ? { status: 200, headers, body } : { status: 200, body };
}
