/*
 * Maps a method and path to a handler. The constructor sorts the routes into a map of fixed ones
 * and a list of patterns with braces; find() asks the map first, then tries the patterns in the
 * order they were added. So a fixed route wins over a pattern that would also match, and the
 * earlier of two matching patterns wins.
 */
import { badRequest } from './answer.ts';

export type PathValues = Readonly<Record<string, string>>;

interface Pattern<Handler> {
  method: string;
  parts: string[];
  handler: Handler;
}

export interface Found<Handler> {
  handler: Handler;
  values: PathValues;
}

/** Finds the handler of "GET /vod/movies/{id}" and hands over what stood in the braces. */
export class Routes<Handler> {
  private readonly exact = new Map<string, Handler>();
  private readonly patterns: Pattern<Handler>[] = [];

  constructor(...tables: Readonly<Record<string, Handler>>[]) {
    for (const table of tables) {
      for (const [route, handler] of Object.entries(table)) this.add(route, handler);
    }
  }

  private add(route: string, handler: Handler): void {
    if (!route.includes('{')) {
      this.exact.set(route, handler);
      return;
    }
    const [method = '', path = ''] = route.split(' ');
    this.patterns.push({ method, parts: path.split('/'), handler });
  }

  find(method: string, path: string): Found<Handler> | undefined {
    const exact = this.exact.get(`${method} ${path}`);
    if (exact) return { handler: exact, values: {} };
    const parts = path.split('/');
    for (const pattern of this.patterns) {
      const values = pattern.method === method ? match(pattern.parts, parts) : undefined;
      if (values) return { handler: pattern.handler, values };
    }
    return undefined;
  }
}

function match(pattern: string[], parts: string[]): PathValues | undefined {
  // A placeholder fills exactly one part: "/vod/movies/7" fits "/vod/movies/{id}" with id "7",
  // while "/vod/movies/7/x" has one part too many.
  if (pattern.length !== parts.length) return undefined;
  const values: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    const part = parts[index] ?? '';
    if (expected.startsWith('{')) {
      if (part === '') return undefined;
      // Decoding after the split keeps an encoded slash inside its part: "a%2Fb" yields "a/b".
      values[expected.slice(1, -1)] = decode(part);
    } else if (expected !== part) return undefined;
  }
  return values;
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    throw badRequest('The path is not percent-encoded');
  }
}
